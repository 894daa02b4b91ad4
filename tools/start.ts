/*
 * Starts the sandbox service and Expo's web server, waits until the app can be reached, and then
 * prints its address and the sample customers.
 */
import { spawn } from 'node:child_process';
import { sampleCustomers } from '../sandbox/data/customers';
import { startSandbox } from '../sandbox/server';
import { passcode } from '../sandbox/state/passcodes';

const appPort = 8081;

/** The insurer's service and the app, each restarted by its own tools when its files change. */
async function main() {
  await startSandbox({ port: 8090, log: console.log });
  const app = spawn('node_modules/.bin/expo', ['start', '--web', '--port', String(appPort)], { stdio: 'inherit' });
  // The code is null when a signal ended Expo, as after the kill below; that counts as a normal
  // end.
  app.on('exit', code => process.exit(code ?? 0));
  process.on('SIGTERM', () => app.kill());
  await answers(`http://localhost:${appPort}`);
  console.log(`\nVostrell Mobile runs at http://localhost:${appPort} (best at the size of a phone).`);
  console.log(`Sign in as one of these customers; the passcode is always ${passcode}.\n`);
  console.table(sampleCustomers);
}

async function answers(url: string) {
  for (;;) {
    // Any HTTP status counts as an answer, because fetch rejects only when the request itself
    // fails.
    const isThere = await fetch(url).then(
      () => true,
      () => false,
    );
    if (isThere) return;
    await new Promise(resolve => setTimeout(resolve, 500));
  }
}

void main();
