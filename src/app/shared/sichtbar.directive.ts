import { DestroyRef, Directive, ElementRef, inject, output } from '@angular/core';

/** Tells once that an element has come into view: what is far down a long list can wait. */
@Directive({ selector: '[appSichtbar]' })
export class SichtbarDirective {
  readonly appSichtbar = output();

  constructor() {
    const observer = new IntersectionObserver((entries) => {
      if (entries.some(({ isIntersecting }) => isIntersecting)) {
        observer.disconnect();
        this.appSichtbar.emit();
      }
    });
    observer.observe(inject<ElementRef<HTMLElement>>(ElementRef).nativeElement);
    inject(DestroyRef).onDestroy(() => observer.disconnect());
  }
}
