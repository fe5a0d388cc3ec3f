/** As the value of a request's Authorization header: send this request without the access token. */
export const TokenDisable = 'x-disable-token';
