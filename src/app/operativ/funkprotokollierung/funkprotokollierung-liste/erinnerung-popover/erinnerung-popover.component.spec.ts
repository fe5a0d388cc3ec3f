/*
 * Checks that the reminder is counted from the creation of the popover and not from the tap. The
 * component is created at 23:50 and tapped at 23:52; 30 minutes then lead to 00:20 of the next
 * day, where counting from the tap would give 00:22.
 */
import { TestBed } from '@angular/core/testing';
import { PopoverController } from '@ionic/angular/popover-controller';
import { ErinnerungPopoverComponent } from './erinnerung-popover.component';

it('counts the reminder from the moment the question came up, across midnight', () => {
  // Only Date is faked, so other timers run on as usual. The 250 ms must come back in the result,
  // which shows that nothing is rounded.
  vi.useFakeTimers({ now: new Date(2027, 0, 1, 23, 50, 0, 250), toFake: ['Date'] });
  const dismiss = vi.fn();
  TestBed.configureTestingModule({ providers: [{ provide: PopoverController, useValue: { dismiss } }] });
  const popover = TestBed.createComponent(ErinnerungPopoverComponent).componentInstance;
  popover.fall = { fall_id: 'A' };
  vi.setSystemTime(new Date(2027, 0, 1, 23, 52));
  popover.erinnerungSetzen(30);
  vi.useRealTimers();

  expect(dismiss).toHaveBeenCalledWith({
    erinnerung_in_minuten: 30,
    erinnerung_zeitpunkt_utc: new Date(2027, 0, 2, 0, 20, 0, 250),
    fall_id: 'A',
  });
});
