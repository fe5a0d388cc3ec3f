import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { packedBrowser } from './e2e/browser.ts';

const executablePath = await packedBrowser();

// Each run has a folder of its own, since a run begins by emptying it. The workers of a run read this file as well.
const run = (process.env['JOURNEYS_RUN'] ??= String(process.pid));
process.env['PLAYWRIGHT_LAST_RUN_OUTPUT_FILE'] ??= 'test-results/last-run.json';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.journey.ts',
  outputDir: `test-results/${run}`,
  globalSetup: './e2e/app.ts',
  // Limits for what hangs, not for what is slow: a machine may have one core, and other work.
  timeout: 300_000,
  expect: { timeout: 30_000 },
  fullyParallel: true,
  workers: Math.ceil(availableParallelism() / 2),
  forbidOnly: !!process.env['CI'],
  reporter: process.env['CI'] ? 'line' : 'list',
  use: {
    locale: 'de-DE',
    timezoneId: 'Europe/Berlin',
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    // Nobody looks on: animations and a recording take more of the processor than everything else together.
    contextOptions: { reducedMotion: 'reduce' },
    screenshot: 'only-on-failure',
    actionTimeout: 60_000,
    ...(!executablePath && { channel: 'chrome' }),
    launchOptions: {
      executablePath,
      args: ['--disable-gpu', '--disable-background-networking', '--disable-component-update'],
    },
  },
});
