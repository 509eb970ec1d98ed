import { type Browser, chromium } from 'playwright-core';

/** A browser with a camera and a microphone of its own making, which by itself plays sound without being touched. */
export const launch = (
  executablePath = process.env.CHROMIUM,
  autoplay: 'no-user-gesture-required' | 'user-gesture-required' = 'no-user-gesture-required',
): Promise<Browser> =>
  chromium.launch({
    executablePath,
    args: [
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      `--autoplay-policy=${autoplay}`,
    ],
  });
