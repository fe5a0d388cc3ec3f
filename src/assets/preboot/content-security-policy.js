/*
 * Scripts only from the app itself. Themes are style sheets kept as data addresses, pictures are blobs. A tenant may have
 * a server of its own, so any https address can be called. Only builds for a local stage name plain http addresses, in
 * angular.json.
 *
 * Set from here, because a policy written into the page keeps the browser from fetching the app's script ahead: that
 * costs a third of a second at the first start on a slow network.
 */
{
  const http = typeof PLAIN_HTTP === 'undefined' ? '' : PLAIN_HTTP;
  const policy = document.createElement('meta');
  policy.httpEquiv = 'Content-Security-Policy';
  policy.content = [
    "default-src 'self'",
    "script-src 'self' 'wasm-unsafe-eval'",
    `style-src 'self' 'unsafe-inline' data: https: ${http}`,
    "img-src 'self' data: blob:",
    "font-src 'self' data:",
    `connect-src 'self' data: blob: https: wss: ${http}`,
    "worker-src 'self' blob:",
    "object-src 'none'",
    "base-uri 'self'",
    "form-action 'self'",
  ].join('; ');
  document.head.append(policy);
}
