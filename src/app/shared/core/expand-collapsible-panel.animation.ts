import { AnimationCallbackEvent, Directive } from '@angular/core';

/**
 * Unfolds the elements of the class "collapsiblePanelWrapper" inside an element that enters the view, one shortly
 * after the other, and folds them before it leaves.
 */
@Directive({
  selector: '[expandCollapsiblePanel]',
  host: {
    '(animate.enter)': 'play($event, false)',
    '(animate.leave)': 'play($event, true)',
  },
})
export class ExpandCollapsiblePanelAnimation {
  protected async play({ target, animationComplete }: AnimationCallbackEvent, leaving: boolean): Promise<void> {
    const still = matchMedia('(prefers-reduced-motion: reduce)').matches;
    const panels = still ? [] : [...target.querySelectorAll<HTMLElement>('.collapsiblePanelWrapper')];
    const animations = panels.map((panel, index) => {
      const folded = { height: '0', overflow: 'hidden' };
      const open = { height: `${panel.scrollHeight}px`, overflow: 'hidden' };
      return panel.animate(leaving ? [open, folded] : [folded, open], {
        duration: 100,
        delay: index * 20,
        easing: 'ease-in-out',
        fill: leaving ? 'both' : 'backwards',
      }).finished;
    });
    await Promise.allSettled(animations);
    animationComplete();
  }
}
