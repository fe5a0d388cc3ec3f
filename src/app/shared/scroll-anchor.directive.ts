import { afterNextRender, DestroyRef, Directive, ElementRef, inject } from '@angular/core';

/**
 * Keeps what the user looks at in its place when something comes or goes above it. Of the browsers WebKit does not, and a
 * tap would hit the neighbour; the others leave it to this directive. At its top a list shows what is new.
 * For the child of an `ion-content`, or an element that scrolls by itself.
 */
@Directive({ selector: '[appScrollAnchor]' })
export class ScrollAnchorDirective {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private scroller = this.host;
  /** What is in view, and how far down the list it stands. */
  private inView: [Element, number][] = [];

  constructor() {
    const gone = new AbortController();
    inject(DestroyRef).onDestroy(() => gone.abort());
    afterNextRender(() => this.start(gone.signal));
  }

  private async start(signal: AbortSignal): Promise<void> {
    const content = this.host.parentElement;
    if (content?.matches('ion-content')) {
      this.scroller = await (content as HTMLIonContentElement).getScrollElement();
    }
    if (signal.aborted) {
      return;
    }
    this.scroller.style.setProperty('overflow-anchor', 'none');
    this.scroller.addEventListener('scroll', () => this.follow(), { passive: true, signal });
    // Before the first scrolling there is nothing to keep, and nothing to measure.
    const hold = () => this.inView.length && this.follow();
    const changes = new MutationObserver(hold);
    changes.observe(this.host, { childList: true, characterData: true, subtree: true });
    const sizes = new ResizeObserver(hold);
    sizes.observe(this.host);
    signal.addEventListener('abort', () => [changes, sizes].forEach((observer) => observer.disconnect()));
  }

  private between(top: number, bottom: number, parent: Element): [Element, number][] {
    return [...parent.children].flatMap((child) => {
      const box = child.getBoundingClientRect();
      if (!box.height || (box.top < top && box.bottom > top && child.childElementCount)) {
        return this.between(top, bottom, child);
      }
      const scrolls = getComputedStyle(child).position !== 'sticky';
      return box.bottom > top && box.top < bottom && scrolls ? [[child, this.position(box)] as [Element, number]] : [];
    });
  }

  private position({ top }: DOMRect): number {
    return top - this.scroller.getBoundingClientRect().top + this.scroller.scrollTop;
  }

  private follow(): void {
    const { top, bottom } = this.scroller.getBoundingClientRect();
    // While another screen covers this one, what was in view stays so.
    if (top === bottom) {
      return;
    }
    const moves = this.inView
      .map(([element, before]) => ({ box: element.getBoundingClientRect(), before }))
      .filter(({ box }) => box.height)
      .map(({ box, before }) => this.position(box) - before);
    // The least counts: an entry that grows or changes its place moves others, but not the list.
    const move = moves.reduce((least, each) => (Math.abs(each) < Math.abs(least) ? each : least), Infinity);
    if (moves.length && Math.round(move)) {
      this.scroller.scrollTop += Math.round(move);
    }
    this.inView = this.scroller.scrollTop > 0 ? this.between(top, bottom, this.host) : [];
  }
}
