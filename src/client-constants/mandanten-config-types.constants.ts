/**
 * Config keys of the tenant itself; unlike some other areas' keys, they share no prefix.
 */
export const MandantenConfigTypes = {
  MANDANT_INFO: 'mandant-id',
  ABRECHNUNG_MANDANT_OPTIONS: 'abrechnung',
  AZURE_AD_MANDANT_OPTIONS: 'azuread',
  CRYPTO_MANDANT_OPTIONS: 'crypto',
  CUSTOM_URL_MANDANT_OPTIONS: 'custom-url',
  MANDANT_STAMM_OPTIONS: 'stamm',
} as const;
