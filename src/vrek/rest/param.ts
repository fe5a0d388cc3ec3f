/** A path parameter, as `encodeParam` of the configuration gets it. */
export interface Param {
  name: string;
  value: unknown;
  in: string;
  style: string;
  explode: boolean;
  dataType: string;
  dataFormat?: string;
}
