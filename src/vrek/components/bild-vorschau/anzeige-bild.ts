/** A picture as the screens show it: loaded from the server, or just taken and uploaded. */
export interface AnzeigeBild {
  bildId: string;
  /** Data URL. */
  data: string;
  type: string;
}

/** The type of a picture is the ending of its id. */
export function anzeigeBild(bildId: string, base64: string): AnzeigeBild {
  const type = `image/${bildId.split('.')[1] || 'jpeg'}`;
  return { bildId, data: `data:${type};base64,${base64}`, type };
}
