/*
 * Tests where a tap on a display area leads: to an external address, to an alert or to the
 * triggers of the area. Router and alert are replaced by mocks, while the store is real but stays
 * unfilled.
 */
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { AlertController } from '@ionic/angular/alert-controller';
import { StoreModule } from '@ngrx/store';
import { MandantFeature, reducers as mandantReducers } from '@lumra-app/mandant/reducer';
import { globalFeatureName, reducers as appReducers } from 'app/operativ/app-state/app.state.reducer';
import { DisplaysteuerungBereichsauswahlPage } from './displaysteuerung-bereichsauswahl.page';
import { DisplaysteuerungBereichsauswahlFeature, reducers } from './displaysteuerung-bereichsauswahl.reducer';

describe('choice of a display area', () => {
  const navigate = vi.fn();
  const present = vi.fn();
  const bereich = { bereich_id: 'A', titel: 'Radar' };
  let page: DisplaysteuerungBereichsauswahlPage;

  beforeEach(() => {
    // Also empties the spy on window.open, which no case restores; otherwise the calls of earlier
    // cases would be counted again.
    vi.clearAllMocks();
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, appReducers),
        StoreModule.forFeature(MandantFeature, mandantReducers),
        StoreModule.forFeature(DisplaysteuerungBereichsauswahlFeature, reducers),
      ],
      providers: [
        { provide: Router, useValue: { navigate } },
        { provide: AlertController, useValue: { create: async () => ({ present }) } },
      ],
    });
    // The page gets its services through inject(), which works only in an injection context.
    // Created this way, it needs no template.
    page = TestBed.runInInjectionContext(() => new DisplaysteuerungBereichsauswahlPage());
  });

  it.each([
    ['https://radar.example/a?b', 'https://radar.example/a?b'],
    [' http://radar.example ', 'http://radar.example'],
    ['radar.example:8080/a', 'https://radar.example:8080/a'],
    ['javascript:alert(1)', null],
    [' java\nscript:alert(1)', null],
    ['data:text/html,<script>alert(1)</script>', null],
    ['', null],
    [null, null],
  ])('with the address %o opens %o', async (externe_url, expected) => {
    // Stands in for the opened window. Its opener begins as this window, so the check below shows
    // whether the page has cut the link.
    const opened = { opener: window };
    const open = vi.spyOn(window, 'open').mockReturnValue(opened as unknown as Window);

    await page.triggerAnzeigen({ ...bereich, ist_externe_url: true, externe_url });

    expect(open.mock.calls).toEqual(expected ? [[expected, '_system', 'location=yes']] : []);
    expect(opened.opener).toBe(expected ? null : window);
    expect(present).toHaveBeenCalledTimes(expected ? 0 : 1);
    expect(navigate).not.toHaveBeenCalled();
  });

  // The flag alone decides: the area has an external address here, but it is not used.
  it('leads to the triggers of every other area', async () => {
    await page.triggerAnzeigen({ ...bereich, ist_externe_url: false, externe_url: 'https://radar.example' });
    expect(navigate).toHaveBeenCalledWith(['/displaysteuerung/triggerauswahl', 'A']);
  });
});
