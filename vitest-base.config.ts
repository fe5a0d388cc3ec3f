import { defineConfig } from 'vitest/config';

// Where the users are, so that a time read as a local one shows.
process.env['TZ'] = 'Europe/Berlin';

export default defineConfig({
  test: {
    // Each worker loads the browser environment once, and not again for each file: that took half of the time.
    pool: 'vmThreads',
    // Limits for what hangs, not for what is slow: a machine may have one core, and other work.
    testTimeout: 300_000,
    hookTimeout: 300_000,
    expect: { poll: { timeout: 30_000 } },
  },
});
