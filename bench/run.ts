/*
 * Runs benchmarks from the command line and prints a table for each, with the app's values beside
 * their baselines and targets. One name runs in this process, which then exits. Several names, or
 * none for the whole set, make the script start itself once per name, so each child takes the path
 * for one name and reports back through its exit status. The functions that build rows start what
 * they need, wait for the numbers and only format them.
 */
import {spawnSync} from 'node:child_process';
import path from 'node:path';
import {withTimeout} from '@/core/withTimeout';
import {startServer} from '@/server/start';
import {builderGestures} from './builder';
import {benchCalendar} from './calendar';
import {benchEmails} from './emails';
import {benchHostedPage} from './hostedPage';
import {loadForNode} from './loadForNode';
import {inTurns, type Measure, measured} from './measured';
import {movement} from './movement';
import {benchProject, MENU_PAUSE_IN_MS} from './project';
import {benchProjects, HANDSHAKE_PAUSE_IN_MS} from './projects';
import {pushedScreen} from './pushedScreen';
import {firstKeystroke, startUp} from './startUp';
import {benchTemplates} from './templates';

/**
 * The target is text for the reader. Nothing compares it with the ratio, so a missed target
 * doesn't make a run fail.
 */
type Row = {measure: string; app: string; baseline?: string; ratio?: string; target: string};

/**
 * The folder is resolved against the working directory, so the command has to start where
 * `dist-web` is. Whoever calls this must close the server.
 */
const serve = (webFolder: string) => startServer({dataFolder: 'memory', webFolder: path.resolve(webFolder)});

/**
 * The ratio comes from the exact numbers, not from the printed ones: 149.6 against 100.4 shows
 * 150, 100 and 1.49, although 150 / 100 is 1.50.
 */
const row = (measure: string, app: number, baseline: number, unit: string, target: string): Row => ({
  measure,
  app: `${app.toFixed(0)} ${unit}`,
  baseline: `${baseline.toFixed(0)} ${unit}`,
  ratio: (app / baseline).toFixed(2),
  target,
});

async function startUpRows(): Promise<Row[]> {
  const [app, floor] = await Promise.all([serve('dist-web'), serve('.cache/floor')]);
  // Both pages get the same measure, so a ratio compares like with like.
  const against = (measure: Measure) => inTurns({ours: {url: app.url, measure}, floor: {url: floor.url, measure}});
  const start = await against(startUp);
  const keystroke = await against(firstKeystroke);
  // The servers may close only after both measures, as the second one loads the pages again.
  await Promise.all([app.close(), floor.close()]);
  return [
    row(
      'scripts loaded before the first button works',
      start.ours.sentInKB,
      start.floor.sentInKB,
      'KB',
      '240 KB, goal 140',
    ),
    row('first paint', start.ours.firstPaintInMs, start.floor.firstPaintInMs, 'ms', '0.5'),
    row('first button works', start.ours.respondsInMs, start.floor.respondsInMs, 'ms', '1.4'),
    row('main thread blocked', start.ours.blockedInMs, start.floor.blockedInMs, 'ms', '1.5'),
    row('heap after loading', start.ours.heapInMB, start.floor.heapInMB, 'MB', '1.5'),
    row('first letter typed into the login form', keystroke.ours.typedInMs, keystroke.floor.typedInMs, 'ms', '1.4'),
  ];
}

/**
 * Has no ratio, because a baseline of 0 late frames is possible and dividing by it would give
 * Infinity or NaN.
 */
const lateRow = (measure: string, app: number, baseline: number): Row => ({
  measure,
  app: `${app}`,
  baseline: `${baseline}`,
  target: 'the baseline',
});

/**
 * One server is enough for both test pages. The pressed button has a fixed limit and therefore no
 * baseline.
 */
async function screenRows(): Promise<Row[]> {
  const app = await serve('dist-web');
  const {pushedInMs, bareInMs} = await measured(app.url, pushedScreen, {testPage: 'navigation'});
  const {pressed, bare, sheet, alert} = await measured(app.url, movement, {testPage: 'gallery'});
  await app.close();
  return [
    row('pushing a screen', pushedInMs, bareInMs, 'ms', '1.4'),
    lateRow('late frames while a sheet opens', sheet, bare),
    lateRow('late frames while an alert opens', alert, bare),
    {measure: 'touched button looks pressed', app: `${pressed.toFixed(0)} ms`, target: '100 ms'},
  ];
}

/**
 * The growth of the heap is already a quotient, so its row is built by hand: `row` would print
 * 1.13 as "1".
 */
async function projectRows(): Promise<Row[]> {
  const {ours, bare, growth} = await benchProjects(path.resolve('dist-web'));
  return [
    row('first project after the response', ours.firstRowInMs, bare.firstRowInMs, 'ms', '1.5'),
    row(
      `restart to the first project, without the pause of ${HANDSHAKE_PAUSE_IN_MS} ms`,
      ours.restartInMs,
      bare.restartInMs,
      'ms',
      '1.5',
    ),
    row('frames per second while the list scrolls', ours.framesPerSecond, bare.framesPerSecond, '', 'at least 0.9'),
    row('longest frame while the list scrolls', ours.longestFrameInMs, bare.longestFrameInMs, 'ms', '1.5'),
    {
      measure: 'growth of the heap over 1,000 rows',
      app: growth.ours.toFixed(2),
      baseline: growth.bare.toFixed(2),
      target: '1.2',
    },
  ];
}

/**
 * More frames per second are better, so that target is a lower limit: 54 against 60 gives 0.90.
 * For the longest frame a lower ratio is better.
 */
async function calendarRows(): Promise<Row[]> {
  const {ours, bare} = await benchCalendar(path.resolve('dist-web'));
  return [
    row('frames per second while 24 months scroll', ours.framesPerSecond, bare.framesPerSecond, '', 'at least 0.9'),
    row('longest frame while the months scroll', ours.longestFrameInMs, bare.longestFrameInMs, 'ms', '1.5'),
  ];
}

/**
 * The opening time of the bare screen is the baseline of three rows: the first change, the
 * complete project and the form. `formInMs` arrives with the pause of the menu already taken off.
 */
async function oneProjectRows(): Promise<Row[]> {
  const {ours, bare} = await benchProject(path.resolve('dist-web'));
  return [
    row('tapped project: first change', ours.openedInMs, bare.openedInMs, 'ms', 'half the earlier time'),
    row('tapped project: complete', ours.completeInMs, bare.openedInMs, 'ms', 'half the earlier time'),
    row('frames per second while its activity scrolls', ours.framesPerSecond, bare.framesPerSecond, '', 'at least 0.9'),
    row(`opening its form, without the pause of ${MENU_PAUSE_IN_MS} ms`, ours.formInMs, bare.openedInMs, 'ms', ''),
    row('typing a letter into the form', ours.typedInMs, bare.typedInMs, 'ms', '2'),
  ];
}

/**
 * The second row compares the app with itself, a long email with an empty one, so its ratio shows
 * what the length costs.
 */
async function emailRows(): Promise<Row[]> {
  const {ours, bare} = await benchEmails(path.resolve('dist-web'));
  return [
    row('opening an email until the cursor is visible', ours.openedInMs, bare.openedInMs, 'ms', '1.5'),
    row('typing in an email of 20,000 characters, against an empty one', ours.longInMs, ours.emptyInMs, 'ms', '1.5'),
  ];
}

async function builderRows(): Promise<Row[]> {
  const app = await serve('dist-web');
  const {bare, slider, dragged} = await measured(app.url, builderGestures, {testPage: 'gallery'});
  await app.close();
  return [
    lateRow('late frames while a slider is dragged', slider, bare),
    lateRow('late frames while a page is dragged', dragged, bare),
  ];
}

async function templateRows(): Promise<Row[]> {
  const {orderedInMs, bareInMs} = await benchTemplates(path.resolve('dist-web'));
  return [row('sorting 1,000 templates', orderedInMs, bareInMs, 'ms', '1.5')];
}

async function hostedPageRows(): Promise<Row[]> {
  const {openedInMs, aloneInMs, respondedInMs, requestInMs} = await benchHostedPage(path.resolve('dist-web'));
  return [
    row('opening a smart file in the loaded web page', openedInMs, aloneInMs, 'ms', '0.5'),
    row('from a command to its response', respondedInMs, requestInMs, 'ms', '1.5'),
  ];
}

/**
 * The module is loaded when this benchmark runs. The `import` between the angle brackets is only a
 * type and loads nothing.
 */
async function modelRows(): Promise<Row[]> {
  const {benchEntities} = await loadForNode<typeof import('@/model/entities.bench')>('model/entities.bench.ts');
  const {entitiesInMs, mapInMs} = benchEntities();
  return [row('loading 10,000 projects into the model', entitiesInMs, mapInMs, 'ms', '5')];
}

/**
 * The keys are the names that the command line accepts, and their order is the order of a run
 * without names.
 */
const BENCHES: Record<string, () => Promise<Row[]>> = {
  start: startUpRows,
  screens: screenRows,
  list: projectRows,
  project: oneProjectRows,
  emails: emailRows,
  builder: builderRows,
  calendar: calendarRows,
  templates: templateRows,
  webPage: hostedPageRows,
  model: modelRows,
};

/**
 * 15 * 60,000 = 900,000 ms, for one benchmark with all its rounds.
 */
const MAX_MS = 15 * 60_000;

/**
 * The exit at the end stops the process even if something still keeps it alive. A benchmark that
 * throws never gets there: the rejection is unhandled, and Node ends with a status other than 0,
 * which `measureAll` counts as a failure.
 */
async function measure(name: string) {
  console.log(name);
  console.table(await withTimeout(BENCHES[name](), MAX_MS));
  process.exit();
}

/** Runs each benchmark in its own process, so that a failed one can't slow down the next. */
function measureAll(names: string[]) {
  const [, script] = process.argv;
  // `execArgv` repeats Node's own options, such as `--import tsx`, which the child needs to read
  // TypeScript. A child that a signal ends has the status null and counts as failed too.
  const isFine = (name: string) =>
    spawnSync(process.execPath, [...process.execArgv, script, name], {stdio: 'inherit'}).status === 0;
  // `spawnSync` blocks, so the benchmarks run one after another, and the rest still run after a
  // failure.
  const failed = names.filter(name => !isFine(name));
  if (!failed.length) return;
  console.error(`These benchmarks failed: ${failed.join(', ')}`);
  process.exitCode = 1;
}

const names = process.argv.slice(2);
/**
 * `hasOwn` also rejects names that every object inherits, such as `toString`, which `in` would
 * accept.
 */
const unknown = names.filter(name => !Object.hasOwn(BENCHES, name));
// One unknown name stops the known ones too: `calendar startUp` measures nothing and ends with
// status 1.
if (unknown.length) {
  console.error(`Unknown benchmark: "${unknown.join('", "')}". There are: ${Object.keys(BENCHES).join(', ')}`);
  process.exitCode = 1;
} else if (names.length === 1) void measure(names[0]);
else measureAll(names.length ? names : Object.keys(BENCHES));
