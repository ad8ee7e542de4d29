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

type Row = {measure: string; ours: string; floor?: string; ratio?: string; target: string};

const serve = (webFolder: string) => startServer({dataFolder: 'memory', webFolder: path.resolve(webFolder)});

const row = (measure: string, ours: number, floor: number, unit: string, target: string): Row => ({
  measure,
  ours: `${ours.toFixed(0)} ${unit}`,
  floor: `${floor.toFixed(0)} ${unit}`,
  ratio: (ours / floor).toFixed(2),
  target,
});

async function startUpRows(): Promise<Row[]> {
  const [app, floor] = await Promise.all([serve('dist-web'), serve('.cache/floor')]);
  const against = (measure: Measure) => inTurns({ours: {url: app.url, measure}, floor: {url: floor.url, measure}});
  const start = await against(startUp);
  const keystroke = await against(firstKeystroke);
  await Promise.all([app.close(), floor.close()]);
  return [
    row('script until the first button answers', start.ours.sentInKB, start.floor.sentInKB, 'KB', '240 KB, aim 140'),
    row('first paint', start.ours.firstPaintInMs, start.floor.firstPaintInMs, 'ms', '0.5'),
    row('first button answers', start.ours.answersInMs, start.floor.answersInMs, 'ms', '1.4'),
    row('main thread blocked', start.ours.blockedInMs, start.floor.blockedInMs, 'ms', '1.5'),
    row('heap once the page is quiet', start.ours.heapInMB, start.floor.heapInMB, 'MB', '1.5'),
    row('"Log in" pressed at once, a letter typed', keystroke.ours.typedInMs, keystroke.floor.typedInMs, 'ms', '1.4'),
  ];
}

const lateRow = (measure: string, ours: number, bare: number): Row => ({
  measure,
  ours: `${ours}`,
  floor: `${bare}`,
  target: 'the floor',
});

async function screenRows(): Promise<Row[]> {
  const app = await serve('dist-web');
  const {pushedInMs, bareInMs} = await measured(app.url, pushedScreen, {testPage: 'navigation'});
  const {pressed, bare, sheet, alert} = await measured(app.url, movement, {testPage: 'gallery'});
  await app.close();
  return [
    row('opening a pushed screen', pushedInMs, bareInMs, 'ms', '1.4'),
    lateRow('late frames of a sheet', sheet, bare),
    lateRow('late frames of an alert', alert, bare),
    {measure: 'a button shows the press', ours: `${pressed.toFixed(0)} ms`, target: '100 ms'},
  ];
}

async function projectRows(): Promise<Row[]> {
  const {ours, bare, growth} = await benchProjects(path.resolve('dist-web'));
  return [
    row('first project after its data', ours.firstRowInMs, bare.firstRowInMs, 'ms', '1.5'),
    row(
      `restart to the first project, without ${HANDSHAKE_PAUSE_IN_MS} ms pause`,
      ours.restartInMs,
      bare.restartInMs,
      'ms',
      '1.5',
    ),
    row('frames a second in a flung list', ours.framesPerSecond, bare.framesPerSecond, '', 'at least 0.9'),
    row('longest frame of it', ours.longestFrameInMs, bare.longestFrameInMs, 'ms', '1.5'),
    {
      measure: 'heap after 1,000 rows, to before',
      ours: growth.ours.toFixed(2),
      floor: growth.bare.toFixed(2),
      target: '1.2',
    },
  ];
}

async function calendarRows(): Promise<Row[]> {
  const {ours, bare} = await benchCalendar(path.resolve('dist-web'));
  return [
    row('frames a second over 24 months', ours.framesPerSecond, bare.framesPerSecond, '', 'at least 0.9'),
    row('longest frame of them', ours.longestFrameInMs, bare.longestFrameInMs, 'ms', '1.5'),
  ];
}

async function oneProjectRows(): Promise<Row[]> {
  const {ours, bare} = await benchProject(path.resolve('dist-web'));
  return [
    row('a tapped project: first change', ours.openedInMs, bare.openedInMs, 'ms', 'half of before'),
    row('a tapped project: all there', ours.completeInMs, bare.openedInMs, 'ms', 'half of before'),
    row('frames a second in its activity', ours.framesPerSecond, bare.framesPerSecond, '', 'at least 0.9'),
    row(`its form opened, without ${MENU_PAUSE_IN_MS} ms pause`, ours.formInMs, bare.openedInMs, 'ms', ''),
    row('a letter typed into the form', ours.typedInMs, bare.typedInMs, 'ms', '2'),
  ];
}

async function emailRows(): Promise<Row[]> {
  const {ours, bare} = await benchEmails(path.resolve('dist-web'));
  return [
    row('a letter: from the tap to the caret', ours.openedInMs, bare.openedInMs, 'ms', '1.5'),
    row('a key in 20,000 characters, to an empty letter', ours.longInMs, ours.emptyInMs, 'ms', '1.5'),
  ];
}

async function builderRows(): Promise<Row[]> {
  const app = await serve('dist-web');
  const {bare, slider, dragged} = await measured(app.url, builderGestures, {testPage: 'gallery'});
  await app.close();
  return [
    lateRow("late frames of a builder's slider", slider, bare),
    lateRow('late frames of a page dragged among pages', dragged, bare),
  ];
}

async function templateRows(): Promise<Row[]> {
  const {orderedInMs, bareInMs} = await benchTemplates(path.resolve('dist-web'));
  return [row('1,000 templates in another order', orderedInMs, bareInMs, 'ms', '1.5')];
}

async function hostedPageRows(): Promise<Row[]> {
  const {openedInMs, aloneInMs, answeredInMs, requestInMs} = await benchHostedPage(path.resolve('dist-web'));
  return [
    row('a smart file in the page that is there', openedInMs, aloneInMs, 'ms', '0.5'),
    row('a command to its answer', answeredInMs, requestInMs, 'ms', '1.5'),
  ];
}

async function modelRows(): Promise<Row[]> {
  const {benchEntities} = await loadForNode<typeof import('@/model/entities.bench')>('model/entities.bench.ts');
  const {entitiesInMs, mapInMs} = benchEntities();
  return [row('10,000 projects into the model', entitiesInMs, mapInMs, 'ms', '5')];
}

const BENCHES: Record<string, () => Promise<Row[]>> = {
  start: startUpRows,
  screens: screenRows,
  list: projectRows,
  project: oneProjectRows,
  letters: emailRows,
  builder: builderRows,
  calendar: calendarRows,
  templates: templateRows,
  page: hostedPageRows,
  model: modelRows,
};

const MAX_MS = 15 * 60_000;

async function measure(name: string) {
  console.log(name);
  console.table(await withTimeout(BENCHES[name](), MAX_MS));
  process.exit();
}

/** Runs each benchmark in its own process, so that a failed one can't slow down the next. */
function measureAll(names: string[]) {
  const [, script] = process.argv;
  const isFine = (name: string) =>
    spawnSync(process.execPath, [...process.execArgv, script, name], {stdio: 'inherit'}).status === 0;
  const failed = names.filter(name => !isFine(name));
  if (!failed.length) return;
  console.error(`Not measured: ${failed.join(', ')}`);
  process.exitCode = 1;
}

const names = process.argv.slice(2);
const unknown = names.filter(name => !Object.hasOwn(BENCHES, name));
if (unknown.length) {
  console.error(`There is no "${unknown.join('", "')}" to measure, only ${Object.keys(BENCHES).join(', ')}`);
  process.exitCode = 1;
} else if (names.length === 1) void measure(names[0]);
else measureAll(names.length ? names : Object.keys(BENCHES));
