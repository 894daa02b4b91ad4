/*
 * Builds the app and two empty ones, serves them locally and drives them in Chromium, then prints
 * two tables: launches and script sizes side by side, and times, frames and memory while the app
 * is in use. main sets the order: the builds, the sandbox service, whose address goes into
 * serviceUrl, and then the browser. The helpers for the second table work on a page that is signed
 * in already, and several share one page, so each has to leave it where the next one starts. Some
 * figures come from Node's clock, others from scripts that run in the page.
 */
import { execSync } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { join, relative } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, type BrowserContext, type Page, chromium } from '@playwright/test';
import { answer, press } from '../e2e/entries';
import { describeAutoIncident, openAutoClaim, reportAsCustomer } from '../e2e/flows/auto_claim';
import { startClaim } from '../e2e/flows/claims';
import { openPolicy } from '../e2e/flows/policy_details';
import { connectTo, enterCredentials, openApp, openCollection, passWalkthrough, signIn, signOut } from '../e2e/steps';
import { type Sandbox, startSandbox } from '../sandbox/server';
import { findChromium } from './chromium';
import { serveApp } from './serve';

/** Measures the app beside an empty one of the same toolkit, in one run. It informs; it fails nothing. */
const runs = 9;
/**
 * Visits in one round of openAndClose: the divisor for the time of a visit, and part of the label
 * in the table.
 */
const times = 50;
/**
 * Set by main when the sandbox runs. openPhone reads it, so no phone can be opened before that.
 */
let serviceUrl: string;

/** An app, built for browsers and served. */
async function serveBuilt(source: string, name: string) {
  const folder = join(process.cwd(), 'dist', name);
  // The output folder is written as seen from the source folder: for tools/empty_app/bare it is
  // ../../../dist/empty. A failed export throws and ends the run.
  execSync(`npx expo export --platform web --output-dir "${relative(source, folder)}" ${source}`, { stdio: 'ignore' });
  // Port 0 lets the system pick a free port, which is known only once the server listens; hence
  // the wait before address() is read.
  const server = serveApp(folder, 0);
  await once(server, 'listening');
  return { folder, server, baseURL: `http://localhost:${(server.address() as AddressInfo).port}` };
}
type Built = Awaited<ReturnType<typeof serveBuilt>>;

const ms = (value: number) => `${Math.round(value)} ms`;
const mb = (bytes: number) => `${(bytes / 1024 / 1024).toFixed(1)} MB`;
/**
 * Sorts the list in place, so a caller that wants to keep its order passes a copy. Of nine values
 * it takes the fifth, of an even number the upper one of the middle two.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

/**
 * Uses Node's clock, so the trips between this process and the browser are part of the figure. An
 * error of the act passes through, without a time.
 */
async function timed(act: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await act();
  return performance.now() - start;
}

/** A phone of its own, that has never seen the app. */
const newPhone = (browser: Browser, { baseURL }: Built) =>
  browser.newContext({ baseURL, viewport: { width: 390, height: 844 }, hasTouch: true });

async function openPhone(browser: Browser, built: Built): Promise<Page> {
  const page = await (await newPhone(browser, built)).newPage();
  await connectTo(page, serviceUrl);
  return page;
}

async function memoryOf(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  // Collects garbage first, so the reading holds what is still in use. Otherwise the difference
  // between two readings would depend on when the engine last cleaned up.
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize;
}

/** By the page's own clock: when the frame with the text is drawn, and the scripts that were fetched until then. */
async function launch(phone: BrowserContext, text: string) {
  const page = await phone.newPage();
  // Registered before goto, so the observer is there when the document begins to load. An
  // animation callback runs before its frame is painted; the timeout inside it moves the reading
  // behind the painting. firstScreen is left undeclared to become a global, which the evaluate
  // below can read.
  await page.addInitScript(`
    firstScreen = new Promise(resolve => {
      const observer = new MutationObserver(() => {
        if (!document.getElementById('root')?.textContent.includes(${JSON.stringify(text)})) return;
        observer.disconnect();
        const scripts = performance.getEntriesByType('resource').map(({ name }) => new URL(name).pathname);
        requestAnimationFrame(() => setTimeout(() => resolve({ taken: performance.now(), scripts })));
      });
      observer.observe(document, { childList: true, subtree: true });
    });
  `);
  // Returns as soon as the navigation is committed; the promise in the page decides when the
  // screen is there, and evaluate waits for it.
  await page.goto('/', { waitUntil: 'commit' });
  return { page, ...(await page.evaluate<{ taken: number; scripts: string[] }>('firstScreen')) };
}

/** A first launch, and the next one on the same phone. */
async function startTwice(browser: Browser, built: Built, isEmpty: boolean) {
  // Both launches share one browser context, so what the first one stored is there for the second.
  // The walkthrough is passed in between, outside the measured times, because the next launch
  // waits for 'Log in'.
  const phone = await newPhone(browser, built);
  const first = await launch(phone, isEmpty ? 'Ready' : 'Agree');
  if (!isEmpty) await passWalkthrough(first.page);
  await first.page.close();
  const next = await launch(phone, isEmpty ? 'Ready' : 'Log in');
  await phone.close();
  // The paths of the fetched scripts are also their places in the build folder. They are
  // compressed here because serveApp sends files as they are.
  const scripts = first.scripts.filter(path => path.endsWith('.js'));
  const size = scripts.reduce((sum, path) => sum + gzipSync(readFileSync(join(built.folder, path))).length, 0);
  return { first: first.taken, returning: next.taken, size };
}

/** In turns, so that whatever else the machine does slows them all. The first is ours. */
async function startAll(browser: Browser, apps: Record<string, Built>) {
  const all = Object.entries(apps).map(([name, built]) => ({
    name,
    built,
    starts: [] as Awaited<ReturnType<typeof startTwice>>[],
  }));
  for (let run = 0; run < runs; run++) {
    // Every app but the first entry counts as empty and is awaited by its text 'Ready', so ours
    // has to stay first in the record.
    for (const { built, starts } of all) starts.push(await startTwice(browser, built, built !== all[0].built));
  }
  const rows = all.map(({ name, starts }) => {
    // Compares medians, and our own row shows just its time. With 900 ms for ours and 300 ms for
    // an empty app, that app's row reads '300 ms (we take 3.0 times that)'.
    const beside = (which: 'first' | 'returning') => {
      const [ours, own] = [all[0].starts, starts].map(of => median(of.map(start => start[which])));
      return starts === all[0].starts ? ms(own) : `${ms(own)} (we take ${(ours / own).toFixed(1)} times that)`;
    };
    const size = `${Math.round(starts[0].size / 1024)} KB`;
    return [name, { 'first launch': beside('first'), 'next launch': beside('returning'), 'gzip until then': size }];
  });
  return Object.fromEntries(rows);
}

/** The device is known from the first sign-in, so the second one measures no passcode. */
async function signInAgain(page: Page, userName: string): Promise<number> {
  await openApp(page);
  await signIn(page, userName);
  await signOut(page);
  // Entering the credentials is part of the time, which ends when the first policy number is
  // visible.
  return timed(async () => {
    await enterCredentials(page, userName);
    await page.getByText('Policy number').first().waitFor();
  });
}

/**
 * Starts on the list of policies, and each visit ends when the Logout button is back, so that the
 * next one can begin.
 */
async function openAndClose(page: Page) {
  const visit = async () => {
    await openPolicy(page);
    await page.getByRole('button', { name: 'Coverages' }).waitFor();
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('button', { name: 'Logout' }).waitFor();
  };
  // A first visit outside the measurement, so that what is loaded once doesn't count as memory
  // kept by the visits.
  await visit();
  const before = await memoryOf(page);
  const taken = await timed(async () => {
    for (let time = 0; time < times; time++) await visit();
  });
  // The time is an average, not a median. The memory is the growth over the whole round in bytes,
  // and can be negative.
  return { each: taken / times, kept: (await memoryOf(page)) - before };
}

/** From the answer to a call until the frame that shows the text, by the page's own clock. */
async function afterAnswer(page: Page, call: RegExp, text: string, open: () => Promise<unknown>) {
  // Clearing the timings keeps an earlier answer to the same call from being found. The pattern is
  // written into the script as a regular expression literal, the text as a JSON string. The last
  // line, undefined, matters: without it evaluate would get the promise as its result and wait for
  // it, though it can't resolve before open() has run.
  await page.evaluate(`
    performance.clearResourceTimings();
    shown = new Promise(resolve => {
      const observer = new MutationObserver(() => {
        const answer = performance.getEntriesByType('resource').find(({ name }) => ${call}.test(name));
        if (!answer || !document.body.textContent.includes(${JSON.stringify(text)})) return;
        observer.disconnect();
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - answer.responseEnd)));
      });
      observer.observe(document, { childList: true, subtree: true });
    });
    undefined;
  `);
  // Comes after the observer is in place, so a fast answer isn't missed. Going back afterwards
  // returns the page to where the next step expects it.
  await open();
  const taken = await page.evaluate<number>('shown');
  await page.goBack();
  return taken;
}

/** From a key until the frame that shows it, on the fullest page of the auto claim. */
async function typeInClaim(page: Page) {
  await openCollection(page, 'Claims');
  await startClaim(page);
  await openAutoClaim(page);
  await describeAutoIncident(page);
  await reportAsCustomer(page);
  await answer(page, 'Which vehicle was involved', 'Borrowed');
  await answer(page, 'Was the vehicle parked?', 'No');
  await answer(page, 'Was the vehicle damaged?', 'Yes');
  // Listens in the capture phase, so a handler further down can't keep the key from being counted.
  // The event's timeStamp and performance.now() run on the same clock, so their difference is the
  // wait from the key until after the next frame.
  await page.evaluate(`
    keys = [];
    addEventListener('keydown', ({ timeStamp }) =>
      requestAnimationFrame(() => setTimeout(() => keys.push(performance.now() - timeStamp))), true);
  `);
  // The pause of 100 ms gives the page time to draw one key before the next arrives.
  await page.getByRole('textbox', { name: 'Model' }).pressSequentially('Grand Cherokee Laredo', { delay: 100 });
  const keys = await page.evaluate<number[]>('keys');
  return { usual: median([...keys]), longest: Math.max(...keys) };
}

/** Nobody is signed in then, and the service is not asked. */
async function openSavedCard(page: Page, { calls }: Sandbox) {
  await page.getByRole('button', { name: 'ID cards' }).click();
  await page.getByRole('button', { name: 'Save for offline viewing' }).first().click();
  await page.getByRole('button', { name: 'Remove from offline viewing' }).waitFor();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await signOut(page);
  // The sandbox's list of calls keeps growing, so its length now marks where the measured part
  // begins. Calls under /api/device/ aren't counted as asking the service.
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
  // The callback asks for the next frame each time, so the list grows for as long as the page
  // draws.
  await page.evaluate(`
    frames = [];
    requestAnimationFrame(function watch(at) {
      frames.push(at);
      requestAnimationFrame(watch);
    });
  `);
  // Wheel events go to whatever is under the pointer, so it is first put in the middle of the 390
  // wide screen.
  await page.mouse.move(195, 600);
  for (let turn = 0; turn < 100; turn++) await page.mouse.wheel(0, 400);
  const frames = await page.evaluate<number[]>('frames');
  // After slice(1) the same index points to the frame before: the times 0, 17 and 50 give gaps of
  // 17 and 33.
  const gaps = frames.slice(1).map((at, index) => at - frames[index]);
  return { usual: median([...gaps]), longest: Math.max(...gaps) };
}

async function main() {
  console.log('Building the app and the empty ones');
  const app = await serveBuilt('.', 'web');
  const apps = {
    'Vostrell Mobile': app,
    'empty app with the navigator': await serveBuilt('tools/empty_app/with_navigator', 'with_navigator'),
    'empty app': await serveBuilt('tools/empty_app/bare', 'empty'),
  };
  const service = await startSandbox({ port: 0 });
  serviceUrl = service.url;
  const browser = await chromium.launch({ executablePath: findChromium() });

  console.log('Starting them');
  console.table(await startAll(browser, apps));

  console.log('Using the app');
  const few = await signInAgain(await openPhone(browser, app), 'kateforster');
  const withMany = await openPhone(browser, app);
  const many = await signInAgain(withMany, 'walterhartman');
  const { usual, longest } = await scroll(withMany);
  const withCards = await openPhone(browser, app);
  await signInAgain(withCards, 'margaretallen');
  const card = await openSavedCard(withCards, service);
  // This page serves all the remaining steps: policy details, the repeated visits, the payment
  // page and then the claim.
  const busy = await openPhone(browser, app);
  await signInAgain(busy, 'junewells');
  const details = await afterAnswer(busy, /policies\/AU/, 'Discounts', () => openPolicy(busy));
  const { each, kept } = await openAndClose(busy);
  const again = await openAndClose(busy); // of the first visits, most of what stays is the engine's compiled code
  await openCollection(busy, 'Bills');
  const payment = await afterAnswer(busy, /payment-methods/, 'Full term', () => press(busy, 'Make a payment'));
  const key = await typeInClaim(busy);
  console.table({
    'from sign-in to 5 policies': ms(few),
    'from sign-in to 200 policies': ms(many),
    'scrolling 200 policies': `a frame every ${ms(usual)}, the longest took ${ms(longest)}`,
    'opening a saved ID card': `${ms(card.taken)}, ${card.asked} calls`,
    "from the answer to a policy's details": ms(details),
    'from the answer to the payment page': ms(payment),
    'a key on the fullest page of a claim': `${ms(key.usual)}, the longest took ${ms(key.longest)}`,
    [`visiting a policy's details ${times} times`]: `${ms(each)} each, ${mb(kept)} kept; the next ${times}: ${mb(again.kept)}`,
  });

  // Servers that still listen would keep the process from ending.
  await browser.close();
  await service.close();
  Object.values(apps).forEach(({ server }) => server.close());
}

void main();
