import { DestroyRef, ElementRef, inject, signal } from '@angular/core';

/** The pages that the user has left, or is leaving, and that wait in the stack below. */
const verlassene = signal<readonly Element[]>([]);

for (const type of ['ionViewWillEnter', 'ionViewWillLeave']) {
  // These events do not bubble.
  document.addEventListener(type, ({ target }) => merken(target as Element, type === 'ionViewWillLeave'), true);
}

function merken(seite: Element, istVerlassen: boolean): void {
  verlassene.update((seiten) => [
    ...seiten.filter((each) => each !== seite && each.isConnected),
    ...(istVerlassen ? [seite] : []),
  ]);
}

/** Tells whether the user is on the page of this component: what they began elsewhere must not lead them away. */
export function aufDerSeite(): () => boolean {
  const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const destroyRef = inject(DestroyRef);
  return () => !verlassene().some((seite) => seite.contains(element)) && !destroyRef.destroyed;
}
