/*
 * Takes the project's checks one after another, each as a command run through npx. For a step with
 * tests, countOf reads the JSON report that the command has just written; for any other, the exit
 * code alone decides. main adds up the counts, names the failed steps and sets the exit code.
 */
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync } from 'node:fs';

/** Every check of the project. Runs them all, also after a failure, and closes with one line of numbers. */
interface Check {
  name: string;
  command: string;
  /** Reads the numbers of a step that runs tests; any other step counts as one. */
  count?(): Count;
}
interface Count {
  passed: number;
  failed: number;
}

const results = 'test-results';
const readJson = (file: string) => JSON.parse(readFileSync(`${results}/${file}`, 'utf8'));

const checks: readonly Check[] = [
  { name: 'types', command: 'tsc --noEmit' },
  { name: 'lint', command: 'eslint . --max-warnings 0' },
  { name: 'format', command: 'prettier --check . --log-level warn' },
  {
    name: 'unit tests',
    command: `jest --ci --json --outputFile=${results}/unit.json`,
    // A suite that breaks outside its tests has no failed test to show, so it is added: 2 failed
    // tests and 1 broken suite make 3 failures.
    count() {
      const { numPassedTests: passed, numFailedTests, numRuntimeErrorTestSuites } = readJson('unit.json');
      return { passed, failed: numFailedTests + numRuntimeErrorTestSuites };
    },
  },
  { name: 'bundle for browsers', command: 'expo export --platform web --output-dir dist/web' },
  { name: 'bundles for phones', command: 'expo export --platform ios --platform android --output-dir dist/phones' },
  {
    name: 'walks in a browser',
    command: 'playwright test --config e2e/playwright.config.ts --reporter=line,json',
    // A flaky test failed at first and passed on a retry; it counts as passed.
    count() {
      const { expected, flaky, unexpected } = readJson('walks.json').stats;
      return { passed: expected + flaky, failed: unexpected };
    },
  },
];

function run({ command }: Check): Promise<boolean> {
  // Tells Playwright's JSON reporter where to write the report that the last check reads.
  const env = { ...process.env, PLAYWRIGHT_JSON_OUTPUT_NAME: `${process.cwd()}/${results}/walks.json` };
  return new Promise(resolve => {
    spawn(`npx ${command}`, { shell: true, stdio: ['ignore', 'inherit', 'inherit'], env }).on('exit', code =>
      resolve(code === 0),
    );
  });
}

/** The numbers of one step; a step that failed without a failed test counts as a failure too. */
async function countOf(check: Check): Promise<Count> {
  const succeeded = await run(check);
  if (!check.count) return { passed: Number(succeeded), failed: Number(!succeeded) };
  try {
    const count = check.count();
    // With 40 passed tests, none failed and a bad exit code, the result is 40 passed and 1 failed.
    return succeeded || count.failed > 0 ? count : { ...count, failed: 1 };
  } catch {
    // A report that is missing or can't be read makes the step one failure, and the run goes on.
    return { passed: 0, failed: 1 };
  }
}

async function main() {
  const total: Count = { passed: 0, failed: 0 };
  const failures: string[] = [];
  for (const [index, check] of checks.entries()) {
    console.log(`\n[${index + 1}/${checks.length}] ${check.name}`);
    // Repeated for each step, in case an earlier one removed the folder.
    mkdirSync(results, { recursive: true });
    const { passed, failed } = await countOf(check);
    total.passed += passed;
    total.failed += failed;
    if (failed > 0) failures.push(check.name);
  }
  if (failures.length > 0) console.log(`\nFailed: ${failures.join(', ')}`);
  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  // Setting the code instead of calling exit lets pending output finish.
  process.exitCode = failures.length > 0 ? 1 : 0;
}

void main();
