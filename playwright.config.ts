import { spawnSync } from 'node:child_process';
import { defineConfig } from '@playwright/test';

// The system's own browser; the first of the two is lighter. Without either, Playwright's own.
const found = spawnSync('which', ['chromium-headless-shell', 'chromium'], { encoding: 'utf8' });
const executablePath = process.env.CHROMIUM || found.stdout?.split('\n')[0] || undefined;

export default defineConfig({
  testDir: 'tests',
  // Tests of the phone version lie beside these; jest runs them.
  testMatch: '**/*.spec.ts',
  // Playwright empties this folder when it starts. Each build has a folder of its own, so that two people can test
  // at once.
  outputDir: `test-results/${process.env.DIST ?? 'dist'}`,
  fullyParallel: true,
  workers: '75%',
  // One hiccup of a shared machine among hundreds of tests holds no change back; it is reported as flaky.
  retries: process.env.CI ? 2 : 0,
  reporter: 'line',
  // Only a test that fails waits so long: on a slow machine the others still pass.
  timeout: 90_000,
  expect: { timeout: 20_000 },
  use: {
    browserName: 'chromium',
    launchOptions: {
      executablePath,
      args: [
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
      ],
    },
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    trace: 'on-first-retry',
  },
});
