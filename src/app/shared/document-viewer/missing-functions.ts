/** The PDF library's build for older browsers needs two functions more, which Safari has had since 17.4. */
export function supplyMissingFunctions(): void {
  const promises = Promise as { withResolvers?: () => object };
  promises.withResolvers ??= () => {
    const ends = {};
    const promise = new Promise((resolve, reject) => Object.assign(ends, { resolve, reject }));
    return { promise, ...ends };
  };
  AbortSignal.any ??= (signals) => {
    const any = new AbortController();
    for (const signal of signals) {
      const abort = () => any.abort(signal.reason);
      signal.addEventListener('abort', abort, { signal: any.signal });
      if (signal.aborted) {
        abort();
      }
    }
    return any.signal;
  };
}
