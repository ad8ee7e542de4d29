/*
 * Runs all checks side by side, or with arguments only the tests they name. Each stage turns its
 * outcome into true or false, while `counts` and `doubtful` collect the results from the JSON
 * reports for the summary at the end. Packages are installed first, because the tools are started
 * from `node_modules`. Tests that need a build wait for it.
 */
import {readFileSync, rmSync} from 'node:fs';
import path from 'node:path';
import {buildPhone, compileForPhone, phoneFolder} from './lib/buildPhone.mjs';
import {buildWeb} from './lib/buildWeb.mjs';
import {checkBundleSize} from './lib/checkBundleSize.mjs';
import {checkEmailPage} from './lib/checkEmailPage.mjs';
import {findChromium} from './lib/chromium.mjs';
import {install} from './lib/install.mjs';
import {root, run, tool} from './lib/run.mjs';
import {say, seconds} from './lib/say.mjs';

const results = path.join(root, '.cache', 'results');
const counts = {passed: 0, failed: 0};

/** Tests that failed once and passed in the second run. They count as passed. */
const doubtful = [];

/**
 * `read` translates the report of one tool into the three common values. They are taken out before
 * anything is added, so an unreadable file leaves the counts alone.
 */
const readReport = (file, read) => {
  try {
    const {passed, failed, passedLate} = read(JSON.parse(readFileSync(file, 'utf8')));
    counts.passed += passed;
    counts.failed += failed;
    doubtful.push(...passedLate);
  } catch {
    // There is no report, as the check stopped early. Its output says why.
  }
};

/** If it fails, the others go on, so that one run shows all errors. */
async function stage(name, work) {
  const startedAt = Date.now();
  // Work that resolves with nothing, such as a build, counts as code 0. A rejection becomes code 1
  // with its message as output.
  const {code, output} = await work().then(
    (outcome = {}) => ({code: 0, ...outcome}),
    error => ({code: 1, output: error.message}),
  );
  if (code === 0) {
    say(`${name}: passed (${seconds(startedAt)})`);
    return true;
  }
  // A failed type check has no report to count, so zero is raised to one. If a report has already
  // added 3 failures, it stays 3.
  counts.failed ||= 1;
  console.error(`${output}\n✗ ${name} failed after ${seconds(startedAt)}`);
  return false;
}

/** Checks the types of the browser app, then those of the Android app. */
async function types() {
  const inBrowser = await run(tool('tsc'), ['--noEmit']);
  return inBrowser.code === 0 ? run(tool('tsc'), ['--noEmit', '-p', 'tsconfig.phone.json']) : inBrowser;
}

async function lint() {
  const style = await run(tool('biome'), ['check', '.']);
  return style.code === 0 ? run(process.execPath, ['scripts/checkImports.mjs']) : style;
}

async function vitest(name, args = [], env) {
  const file = path.join(results, `${name}.json`);
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile=${file}`];
  // `run` resolves for a failing exit code too, so the report is also read when tests have failed.
  const outcome = await run(tool('vitest'), ['run', ...reporters, ...args], {env});
  readReport(file, ({numPassedTests, numFailedTests, testResults}) => ({
    passed: numPassedTests,
    failed: numFailedTests,
    passedLate: testResults.flatMap(({name, assertionResults}) =>
      assertionResults
        .filter(({status, failureMessages}) => status === 'passed' && failureMessages.length)
        .map(({fullName}) => `${path.relative(root, name)}: ${fullName}`),
    ),
  }));
  return outcome;
}

const units = () => vitest('units');

/** The tests that run the app's Android script in Node, on a simulated phone. */
const PHONE_CONFIG = 'tests/phone/vitest.config.mts';
const phone = async () => vitest('phone', ['--config', PHONE_CONFIG], {CHROMIUM: await findChromium()});

/**
 * Suites can contain suites. One with two specs and a nested suite with one spec gives three
 * entries.
 */
const journeysIn = ({specs = [], suites = []}) => [...specs, ...suites.flatMap(journeysIn)];

async function journeys() {
  const file = path.join(results, 'journeys.json');
  const outcome = await run(tool('playwright'), ['test', '--reporter=list,json'], {
    env: {CHROMIUM: await findChromium(), PLAYWRIGHT_JSON_OUTPUT_FILE: file},
  });
  readReport(file, report => ({
    passed: report.stats.expected + report.stats.flaky,
    failed: report.stats.unexpected,
    passedLate: journeysIn(report)
      .filter(({tests}) => tests.some(({status}) => status === 'flaky'))
      .map(({file, title}) => `tests/${file}: ${title}`),
  }));
  return outcome;
}

async function android() {
  const isBuilt = await stage('Android build', async () => {
    await buildPhone();
    await Promise.all([compileForPhone(), checkEmailPage(phoneFolder)]);
  });
  return isBuilt && stage('Android tests', phone);
}

async function browser() {
  // The Android stages start after this build has ended, even if it failed. The `isBuilt` in the
  // result then still makes the whole false.
  const isBuilt = await stage('Browser build', buildWeb);
  const rest = [android()];
  if (isBuilt)
    rest.push(
      stage('Bundle size', async () => checkBundleSize()),
      stage('Browser tests', journeys),
    );
  return (await Promise.all(rest)).every(Boolean) && isBuilt;
}

/** Builds the app first if its sources have changed. */
async function some(asked) {
  const isFor = ending => asked.some(argument => argument.includes(ending));
  // Ends the process with the tool's exit code, so nothing after the call of `some` in the main
  // part runs.
  const shown = async (command, args) =>
    process.exit((await run(tool(command), args, {isShown: true, env: {CHROMIUM: await findChromium()}})).code);
  if (isFor('.test.ts')) return shown('vitest', ['run', ...asked]);
  if (isFor('tests/phone')) {
    await buildPhone();
    return shown('vitest', ['run', '--config', PHONE_CONFIG, ...asked]);
  }
  await buildWeb();
  // A bundle that is too large only causes a warning here, and the asked tests still run. In the
  // full run it is a failed stage.
  try {
    checkBundleSize();
  } catch (error) {
    say(`Warning, CI will fail: ${error.message}`);
  }
  return shown('playwright', ['test', ...asked]);
}

const startedAt = Date.now();
try {
  await install();
  const asked = process.argv.slice(2);
  if (asked.length) await some(asked);
  // Reports of an earlier run would otherwise be counted again when a tool stops before it writes
  // its own.
  rmSync(results, {recursive: true, force: true});
  say('Running all checks: types, lint rules, unit tests, bundle size, browser tests and Android tests');
  const stages = [stage('Types', types), stage('Lint rules and imports', lint), stage('Unit tests', units), browser()];
  const isFine = (await Promise.all(stages)).every(Boolean);
  process.exitCode = isFine ? 0 : 1;
  say(`${isFine ? 'All checks passed' : 'Some checks failed'} (${seconds(startedAt)})`);
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
for (const name of doubtful) say(`Flaky, passed only in the second run: ${name}`);
console.log(`${counts.passed} passed, ${counts.failed} failed`);
// Without an argument, this keeps the `process.exitCode` that was set above.
process.exit();
