import { execSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, type Locator, type Page, chromium } from '@playwright/test';
import { connectTo, enterCredentials, openApp, signIn, signOut } from '../e2e/steps';
import { type Sandbox, startSandbox } from '../sandbox/server';
import { findChromium } from './chromium';
import { serveApp } from './serve';

/** Measures the app beside an empty one of the same toolkit, in one run. It informs; it fails nothing. */
const runs = 9;
const times = 50;
let serviceUrl: string;

interface Built {
  folder: string;
  port: number;
  /** What a visitor can use first. */
  usable(page: Page): Locator;
}
const app: Built = { folder: 'dist/web', port: 8092, usable: page => page.getByRole('button').first() };
const emptyApp: Built = { folder: 'dist/empty', port: 8093, usable: page => page.getByText('Ready') };

const ms = (value: number) => `${Math.round(value)} ms`;
const mb = (bytes: number) => `${(bytes / 1024 / 1024).toFixed(1)} MB`;
const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

async function timed(act: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await act();
  return performance.now() - start;
}

/** A phone of its own, that has never seen the app. */
async function openPhone(browser: Browser, { port }: Built): Promise<Page> {
  const baseURL = `http://localhost:${port}`;
  const context = await browser.newContext({ baseURL, viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  await connectTo(page, serviceUrl);
  return page;
}

async function memoryOf(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize;
}

const javaScriptOf = ({ folder }: Built): number =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('.js'))
    .reduce((sum, file) => sum + statSync(join(folder, file)).size, 0);

/** In turns, so that whatever else the machine does slows both. */
async function startBoth(browser: Browser) {
  const both = [app, emptyApp].map(built => ({ built, taken: [] as number[], memory: [] as number[] }));
  for (let run = 0; run < runs; run++) {
    for (const { built, taken, memory } of both) {
      const page = await openPhone(browser, built);
      taken.push(
        await timed(async () => {
          await page.goto('/', { waitUntil: 'commit' });
          await built.usable(page).waitFor();
        }),
      );
      memory.push(await memoryOf(page));
      await page.context().close();
    }
  }
  return both.map(({ built, taken, memory }) => ({
    'first usable screen': ms(median(taken)),
    JavaScript: mb(javaScriptOf(built)),
    memory: mb(median(memory)),
  }));
}

/** The device is known from the first sign-in, so the second one measures no passcode. */
async function signInAgain(page: Page, userName: string): Promise<number> {
  await openApp(page);
  await signIn(page, userName);
  await signOut(page);
  return timed(async () => {
    await enterCredentials(page, userName);
    await page.getByText('Policy number').first().waitFor();
  });
}

async function openAndClose(page: Page) {
  const once = async () => {
    await page
      .getByRole('button', { name: /Agent information/ })
      .first()
      .click();
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('button', { name: 'Logout' }).waitFor();
  };
  await once();
  const before = await memoryOf(page);
  const taken = await timed(async () => {
    for (let time = 0; time < times; time++) await once();
  });
  return { each: taken / times, kept: (await memoryOf(page)) - before };
}

/** Nobody is signed in then, and the service is not asked. */
async function openSavedCard(page: Page, { calls }: Sandbox) {
  await page.getByRole('button', { name: 'ID cards' }).click();
  await page.getByRole('button', { name: 'Save for offline viewing' }).first().click();
  await page.getByRole('button', { name: 'Remove from offline viewing' }).waitFor();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await signOut(page);
  const before = calls.length;
  const taken = await timed(async () => {
    await page.getByRole('button', { name: 'go to page 3' }).click();
    await page.getByRole('button', { name: 'Subaru' }).click();
    await page.getByRole('img', { name: 'ID card' }).waitFor();
  });
  return { taken, asked: calls.slice(before).filter(({ path }) => !path.startsWith('/api/device/')).length };
}

/** Turns the wheel from the first policy towards the last, and watches the frames. */
async function scroll(page: Page) {
  await page.evaluate(`
    frames = [];
    requestAnimationFrame(function watch(at) {
      frames.push(at);
      requestAnimationFrame(watch);
    });
  `);
  await page.mouse.move(195, 600);
  for (let turn = 0; turn < 100; turn++) await page.mouse.wheel(0, 400);
  const frames = await page.evaluate<number[]>('frames');
  const gaps = frames.slice(1).map((at, index) => at - frames[index]);
  return { usual: median([...gaps]), longest: Math.max(...gaps) };
}

async function main() {
  console.log('Building the app and the empty one');
  execSync(`npx expo export --platform web --output-dir ${app.folder}`, { stdio: 'ignore' });
  execSync(`npx expo export --platform web --output-dir ../../${emptyApp.folder} tools/empty_app`, { stdio: 'ignore' });
  const service = await startSandbox({ port: 0 });
  serviceUrl = service.url;
  const servers = [app, emptyApp].map(({ folder, port }) => serveApp(folder, port));
  const browser = await chromium.launch({ executablePath: findChromium() });

  console.log('Starting both');
  const [ours, empty] = await startBoth(browser);
  console.table({ 'Vostrell Mobile': ours, 'empty app': empty });

  console.log('Using the app');
  const few = await signInAgain(await openPhone(browser, app), 'kateforster');
  const withMany = await openPhone(browser, app);
  const many = await signInAgain(withMany, 'walterhartman');
  const { usual, longest } = await scroll(withMany);
  const withAgents = await openPhone(browser, app);
  await signInAgain(withAgents, 'margaretallen');
  const { each, kept } = await openAndClose(withAgents);
  const card = await openSavedCard(withAgents, service);
  console.table({
    'from sign-in to 5 policies': ms(few),
    'from sign-in to 200 policies': ms(many),
    'scrolling 200 policies': `a frame every ${ms(usual)}, the longest took ${ms(longest)}`,
    'opening a saved ID card': `${ms(card.taken)}, ${card.asked} calls`,
    [`opening and closing a page, ${times} times`]: `${ms(each)} each, ${mb(kept)} kept`,
  });

  await browser.close();
  await service.close();
  servers.forEach(server => server.close());
}

void main();
