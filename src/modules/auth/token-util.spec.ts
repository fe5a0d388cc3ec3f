/*
 * Pins down how TokenUtil reads an expiry and which malformed tokens it refuses. Tokens are put
 * together by hand with a dummy header and signature, since the payload alone is decoded.
 */
import { TokenUtil } from './token-util';

describe('TokenUtil', () => {
  const token = (payload: string) => `kopf.${payload}.signatur`;
  const encoded = (payload: object) => token(Buffer.from(JSON.stringify(payload)).toString('base64url'));

  it.each([
    ['no token', null, null],
    ['an expiry', encoded({ exp: 1_700_000_000, name: 'Jörg ÿ>?' }), new Date('2023-11-14T22:13:20Z')],
    ['the expiry 0', encoded({ exp: 0 }), new Date(0)],
    ['no expiry', encoded({}), null],
  ])('reads %s', (_, text, expected) => {
    expect(new TokenUtil().getTokenExpirationDate(text)).toEqual(expected);
  });

  // `e30` is base64url for `{}`. Five characters leave a remainder of 1 when divided by 4, and
  // `e3` decodes to a lone `{`, so JSON.parse throws.
  it.each([
    ['two parts', 'kopf.e30', /must have three parts/],
    ['four parts', 'kopf.e30.signatur.mehr', /must have three parts/],
    ['an empty payload', token(''), 'Cannot decode the token.'],
    ['a payload of impossible length', token('e30xx'), 'Illegal base64url string!'],
    ['a payload that is no record', token('e3'), SyntaxError],
  ])('refuses a token with %s', (_, text, error) => {
    expect(() => new TokenUtil().getTokenExpirationDate(text)).toThrow(error);
  });
});
