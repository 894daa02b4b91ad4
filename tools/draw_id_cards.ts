import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { printedCards } from '../sandbox/data/id_cards';
import { findChromium } from './chromium';

const colors = { Auto: '#003b5c', Pet: '#36573b' };

const drawn = ({ policyType, title, policyNumber, insured, lines }: (typeof printedCards)['outback']) => `
  <style>
    body { margin: 0; width: 600px; height: 378px; font: 20px/1.5 sans-serif; color: #222; background: #fff }
    header { padding: 14px 24px; color: #fff; background: ${colors[policyType as keyof typeof colors]}; font-size: 22px }
    main { padding: 14px 24px } h1 { margin: 0; font-size: 32px } small { color: #555; display: block; margin-top: 10px; font-size: 16px }
  </style>
  <header><b>Vostrell Insurance</b> &nbsp; ${policyType} ID card</header>
  <main>
    <h1>${title}</h1>
    <small>Insured</small>${insured}
    <small>Policy number</small>${policyNumber}
    <small>${lines.join(' &nbsp;·&nbsp; ')}</small>
    <small>Claims and roadside help: 1-800-555-0123</small>
  </main>`;

/** Draws the pictures of the sample ID cards anew: npx tsx tools/draw_id_cards.ts */
async function draw() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage({ viewport: { width: 600, height: 378 } });
  for (const [name, card] of Object.entries(printedCards)) {
    await page.setContent(drawn(card));
    await page.screenshot({ path: join(__dirname, '../sandbox/data/id_cards', `${name}.png`) });
  }
  await browser.close();
}

void draw();
