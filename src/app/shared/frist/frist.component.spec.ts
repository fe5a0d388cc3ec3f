/*
 * Checks the deadline display against a frozen clock: first which text, time and minutes the
 * computed value gives for a deadline, then that the rendered element changes as time passes.
 * Deadlines are built in local time and handed over as UTC strings, so the expected times are
 * local again.
 */
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { FristComponent } from './frist.component';

describe('FristComponent', () => {
  beforeEach(() => {
    // The 20 seconds matter: both sides are cut to whole minutes, so 17:15 is 12 minutes away and
    // 17:03:00, already past, still counts as 0.
    vi.useFakeTimers({ now: new Date(2026, 4, 14, 17, 3, 20) });
    TestBed.configureTestingModule({ providers: [provideTranslateService({ lang: 'de' })] });
  });

  afterEach(() => vi.useRealTimers());

  it.each([
    ['soon', new Date(2026, 4, 14, 17, 15), { text: 'frist.bald', zeit: '17:15', minuten: 12 }],
    ['now', new Date(2026, 4, 14, 17, 3), { text: 'frist.bald', minuten: 0 }],
    ['too late', new Date(2026, 4, 14, 16, 55), { text: 'frist.vorbei', vorbei: true, zeit: '16:55' }],
    ['another day', new Date(2026, 4, 15, 9, 0), { text: 'frist.bis', zeit: '15.05., 09:00' }],
  ])('tells %s', (_, bis, frist) => {
    const fixture = TestBed.createComponent(FristComponent);
    fixture.componentRef.setInput('bis', bis.toISOString());
    expect(fixture.componentInstance['frist']()).toMatchObject(frist);
  });

  it('turns red by itself once the time has passed', async () => {
    const fixture = TestBed.createComponent(FristComponent);
    fixture.componentRef.setInput('bis', new Date(2026, 4, 14, 17, 4).toISOString());
    fixture.detectChanges();
    expect(fixture.nativeElement.querySelector('.late')).toBeNull();

    // One minute would not do: at 17:04:20 the difference to 17:04 is 0, which is not late. At
    // 17:05:20 it is -1.
    vi.advanceTimersByTime(2 * 60_000);
    fixture.detectChanges();
    expect(fixture.nativeElement.querySelector('.late')).not.toBeNull();
  });
});
