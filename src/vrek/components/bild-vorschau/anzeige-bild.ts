/** A picture as the screens show it: loaded from the server, or just taken and uploaded. */
export interface AnzeigeBild {
  bildId: string;
  /** Data URL. */
  data: string;
  type: string;
}

/** The ending of a picture's id names its type. */
export function bildTyp(bildId: string): string {
  return `image/${bildId.split('.')[1] || 'jpeg'}`;
}
