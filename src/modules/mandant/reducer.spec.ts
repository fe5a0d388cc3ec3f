/*
 * Runs the reducer over lists of actions and looks at the result, mostly through
 * `getInterceptorInfos`. The cases guard what must not leak from one tenant to the next, nor from
 * the server's answer into the store.
 */
import { AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/api';
import { MandantSetzenAction } from './actions';
import { getInterceptorInfos, initialPageState, mandantReducer, MandantState } from './reducer';

const ost = { mandant_id: 'ost', beschreibung: 'SV Ostwind' };
const see = { mandant_id: 'see', beschreibung: 'Seeblick Arena' };
const eigenerServer = { 'custom-url': { api_url: 'https://ost.example' } };

describe('mandantReducer', () => {
  // Folds the actions from left to right, so their order in the call is the order in which the
  // store would see them.
  const reduce = (...actions: Parameters<typeof mandantReducer>[1][]): MandantState =>
    actions.reduce(mandantReducer, initialPageState);
  const infos = (mandant: MandantState) => getInterceptorInfos({ Mandant: { mandant } });

  // The tenant comes first, because the reducer books a configuration under the tenant it finds in
  // the state.
  const mitEigenemServer = [
    new MandantSetzenAction(ost),
    new op.GetMandantClientConfigErfolgreichAction(eigenerServer),
  ];

  it('sends a tenant to its own server, but never the next tenant', () => {
    expect(infos(reduce(...mitEigenemServer)).mandantCustomUrlOptions?.api_url).toBe('https://ost.example');

    // The configuration of "ost" is still in the state here; only the selector holds it back.
    const gewechselt = reduce(...mitEigenemServer, new MandantSetzenAction(see));
    expect(infos(gewechselt)).toEqual({ mandant: see, mandantCustomUrlOptions: null });
  });

  it('does not keep the access data of the mail server', () => {
    const config = { ...eigenerServer, 'kom-smtp': { kennwort: 'geheim' } };
    const state = reduce(new MandantSetzenAction(ost), new op.GetMandantClientConfigErfolgreichAction(config));
    expect(JSON.stringify(state)).not.toContain('geheim');
  });

  it('keeps the configuration when it cannot be loaded anew: requests to another server would be worse', () => {
    const state = reduce(...mitEigenemServer, new op.GetMandantClientConfigFehlerAction(new Error('offline')));
    expect(state).toMatchObject({ mandantClientConfig: eigenerServer, mandantClientConfigFehler: true });
    // `toBe` asks for the very same object, so nothing of the tenant can be left over.
    expect(reduce(...mitEigenemServer, new AppResetAction())).toBe(initialPageState);
  });
});
