import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { shieldOutline } from '../vostrell_mobile/common/elements/shield_outline';
import { VLColors } from '../vostrell_ui/theme/colors';
import { findChromium } from './chromium';

/** How much of the height the shield takes; Android cuts its icons and its splash screen to a circle. */
const pictures = {
  icon: { share: 0.62, background: VLColors.vostrellBlue },
  adaptive_icon: { share: 0.44, background: 'transparent' },
  splash: { share: 0.6, background: 'transparent' },
};

/** Draws the icons and the splash screen anew from the logo: npx tsx tools/draw_icons.ts */
async function draw() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage({ viewport: { width: 1024, height: 1024 } });
  for (const [name, { share, background }] of Object.entries(pictures)) {
    await page.setContent(`
      <body style="margin: 0; height: 100vh; display: grid; place-items: center; background: ${background}">
        <svg viewBox="0 0 50 60" height="${1024 * share}"><path fill="white" fill-rule="evenodd" d="${shieldOutline}" /></svg>
      </body>`);
    await page.screenshot({ path: join(__dirname, '../assets', `${name}.png`), omitBackground: true });
  }
  await browser.close();
}

void draw();
