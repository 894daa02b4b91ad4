/*
 * Draws each sample ID card as a small web page in Chromium and saves a screenshot of it as a PNG.
 * A card's key in printedCards becomes the file name, its value fills the template, and one
 * browser page shows the cards in turn.
 */
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { printedCards } from '../sandbox/data/id_cards';
import { findChromium } from './chromium';

/**
 * The header's background by policy type. A new type needs an entry here, or its header gets no
 * valid color.
 */
const colors = { Auto: '#003b5c', Pet: '#36573b' };

const drawn = ({ policyType, title, policyNumber, insured, lines }: (typeof printedCards)['outback']) => `
  <style>
    body { margin: 0; font: 19px/1.4 sans-serif; color: #222; background: #fff }
    header { padding: 12px 18px; color: #fff; background: ${colors[policyType as keyof typeof colors]} }
    main { padding: 12px 18px } h1 { margin: 0; font-size: 26px } small { color: #555; display: block; margin-top: 8px; font-size: 15px }
  </style>
  <header><b>Vostrell Insurance</b> &nbsp; ${policyType} ID card</header>
  <main>
    <h1>${title}</h1>
    <small>Insured</small>${insured}
    <small>Policy number</small>${policyNumber}
    <small>${lines.join('<br>')}</small>
    <small>Claims and roadside help: 1-800-555-0123</small>
  </main>`;

/** Letters keep their size on a phone. */
const phoneWide = { width: 390, height: 340 };

/** Draws the pictures of the sample ID cards anew: npx tsx tools/draw_id_cards.ts */
async function draw() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  // The scale of 2 turns the layout of 390 by 340 into a picture of 780 by 680 pixels.
  const page = await browser.newPage({ viewport: phoneWide, deviceScaleFactor: 2 });
  for (const [name, card] of Object.entries(printedCards)) {
    await page.setContent(drawn(card));
    await page.screenshot({ path: join(__dirname, '../sandbox/data/id_cards', `${name}.png`) });
  }
  await browser.close();
}

void draw();
