import { ignoreSecondTaps } from './double-tap';

it('drops the second half of a double tap when the first has changed the screen or sent a command', () => {
  document.body.innerHTML =
    '<div class="ion-page"><button></button></div><div class="ion-page"><button></button><footer class="commands"><button></button></footer></div>';
  const [vorher, nachher, befehl] = document.querySelectorAll('button');
  const clicked = vi.fn();
  document.body.addEventListener('click', clicked);
  ignoreSecondTaps();

  const isHeard = (button: HTMLElement, timeStamp: number, clientX = 100) => {
    clicked.mockClear();
    const down = new PointerEvent('pointerdown', { bubbles: true, clientX });
    Object.defineProperty(down, 'timeStamp', { value: timeStamp });
    button.dispatchEvent(down);
    button.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true, detail: 1 }));
    return clicked.mock.calls.length > 0;
  };
  expect(isHeard(vorher, 1000)).toBe(true);
  expect(isHeard(vorher, 1100)).toBe(true);
  expect(isHeard(nachher, 1300)).toBe(false);
  expect(isHeard(nachher, 1500)).toBe(false);
  expect(isHeard(nachher, 2000)).toBe(true);
  expect(isHeard(vorher, 2200, 200)).toBe(true);
  expect(isHeard(befehl, 3000)).toBe(true);
  expect(isHeard(befehl, 3100)).toBe(false);
});
