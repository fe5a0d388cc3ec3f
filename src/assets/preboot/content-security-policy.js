/*
 * Scripts only from the app itself. Themes are style sheets kept as data addresses, pictures are blobs. A tenant may have
 * a server of its own, so any https address can be called; the http addresses are the local stages.
 *
 * Set from here, because a policy written into the page keeps the browser from fetching the app's script ahead: that
 * costs a third of a second at the first start on a slow network.
 */
{
  const policy = document.createElement('meta');
  policy.httpEquiv = 'Content-Security-Policy';
  policy.content = [
    "default-src 'self'",
    "script-src 'self' 'wasm-unsafe-eval'",
    "style-src 'self' 'unsafe-inline' data: https: http://localhost:*",
    "img-src 'self' data: blob:",
    "font-src 'self' data:",
    "connect-src 'self' data: blob: https: wss: http://localhost:* ws://localhost:* http://*.local:* ws://*.local:*",
    "worker-src 'self' blob:",
    "object-src 'none'",
    "base-uri 'self'",
    "form-action 'self'",
  ].join('; ');
  document.head.append(policy);
}
