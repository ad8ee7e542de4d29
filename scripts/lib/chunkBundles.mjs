import {createHash} from 'node:crypto';
import {mkdirSync, rmSync, writeFileSync} from 'node:fs';
import path from 'node:path';
import {readModules} from './readModules.mjs';

const MAIN = 'index.ts';

/** Makes the browser compile the whole script on another thread while it loads. This needs more memory. */
const COMPILE_WHOLE = '//# allFunctionsCalledOnLoad\n';

/** The steps of every visitor. The modules that these files import, also by `import()`, go into common scripts. */
const STEPS = {
  form: ['controllers/App/loadLogin.ts'],
  login: ['controllers/Login/loginAttempts.ts'],
  signedIn: ['controllers/App/signedIn.ts', 'controllers/App/preload.ts'],
};

/** Screens that the next tap probably opens. Once loaded, their modules run while the page is idle. */
const NEXT_SCREENS = [
  'src/routes/public/AltenrateOnboarding/Login/Login.tsx',
  'src/routes/private/Workspace/ProjectScreenView.tsx',
];

/** From this size on, modules that several screens share get their own script. Smaller ones are copied into each. */
const MIN_SHARED_BYTES = 20_000;

/** The named modules with all modules that they import, except those in `isThere`. */
function reach(modules, names, isThere = new Set()) {
  const reached = new Set();
  const open = [...names];
  while (open.length) {
    const name = open.pop();
    if (reached.has(name) || isThere.has(name)) continue;
    reached.add(name);
    open.push(...modules.get(name).needs);
  }
  return reached;
}

/** The same in the order in which the modules have to run. */
function inOrder(modules, name, isThere, ordered = new Set(isThere)) {
  if (ordered.has(name)) return [];
  ordered.add(name);
  return [...modules.get(name).needs.flatMap(needed => inOrder(modules, needed, isThere, ordered)), name];
}

/** Groups the modules that aren't in the first script. An `import()` loads all groups that have it in their `users`. */
function groupModules(modules, first) {
  const usersOf = new Map();
  for (const imported of new Set([...modules.values()].flatMap(({imports}) => imports))) {
    for (const name of reach(modules, [imported], first)) {
      usersOf.set(name, [...(usersOf.get(name) ?? []), imported]);
    }
  }
  const steps = Object.entries(STEPS).map(([step, files]) => ({
    step,
    reached: reach(modules, [...files, ...files.flatMap(file => modules.get(file).imports)]),
  }));
  const stepsOf = name => steps.filter(({reached}) => reached.has(name)).map(({step}) => step);

  const groups = new Map();
  const put = (key, name, users) => {
    const group = groups.get(key) ?? {names: new Set(), users: new Set()};
    groups.set(key, group);
    group.names.add(name);
    for (const user of users) group.users.add(user);
  };
  for (const [name, users] of usersOf) put(stepsOf(name).join('-') || users.join(), name, users);

  for (const [key, {names, users}] of [...groups]) {
    const bytes = [...names].reduce((sum, name) => sum + modules.get(name).code.length, 0);
    if (users.size === 1 || bytes >= MIN_SHARED_BYTES) continue;
    groups.delete(key);
    for (const user of users) for (const name of names) put(user, name, [user]);
  }
  return groups;
}

/** Packages seldom change. In a script of their own, they stay in the browser's cache when the app is updated. */
const isFromPackage = name => name.startsWith('node_modules/');

/**
 * Divides the modules of the browser build among new scripts. Expo puts all modules that two screens share into one
 * script. This script grows with every screen, and even the smallest screen has to load it.
 * Returns the scripts that the page loads first, and for each script its modules with their sizes and the `import()`s
 * that need it.
 */
export function chunkBundles(folder) {
  const {modules, runtime} = readModules(folder);
  const first = reach(modules, [MAIN]);
  const packages = new Set([...reach(modules, [...first].filter(isFromPackage))].sort());
  const groups = groupModules(modules, first);

  const numbers = new Map([...new Set([...packages, ...first, ...modules.keys()])].map((name, index) => [name, index]));
  const define = names =>
    [...names].map(name => {
      const {code, names: others} = modules.get(name);
      return `${code},${numbers.get(name)},${JSON.stringify(others.map(other => numbers.get(other)))});\n`;
    });
  const contents = {};
  const write = (name, names, users, ...lines) => {
    const code = lines.flat().join('');
    const file = `${name}-${createHash('sha256').update(code).digest('hex').slice(0, 16)}.js`;
    writeFileSync(path.join(folder, file), code);
    contents[file] = {users, modules: Object.fromEntries(names.map(each => [each, modules.get(each).code.length]))};
    return file;
  };

  rmSync(folder, {recursive: true});
  mkdirSync(folder);
  const scripts = [...groups.values()];
  const runAhead = names =>
    NEXT_SCREENS.filter(screen => names.has(screen)).map(screen => {
      const order = inOrder(modules, screen, first).map(name => numbers.get(name));
      return `quillnestScripts.ahead[${numbers.get(screen)}]=${JSON.stringify(order)};\n`;
    });
  const files = [...groups].map(([key, {names, users}]) =>
    write(
      key.includes(',') ? 'shared' : path.parse(key).name,
      [...names],
      [...users],
      key.startsWith('form') ? COMPILE_WHOLE : '', // visitors need it right after the first screen
      define(names),
      runAhead(names),
    ),
  );
  const placesFor = imported => [...scripts.keys()].filter(place => scripts[place].users.has(imported));
  const imports = new Set(scripts.flatMap(({users}) => [...users]));
  const needed = Object.fromEntries([...imports].map(imported => [numbers.get(imported), placesFor(imported)]));
  const started = [...first].filter(name => !packages.has(name));
  const start = [
    write('packages', [...packages], [], COMPILE_WHOLE, runtime, define(packages)),
    write(
      'start',
      started,
      [],
      COMPILE_WHOLE,
      `quillnestScripts=${JSON.stringify({files, needed, ahead: {}})};\n`,
      define(started),
      `quillnestStart(() => __r(${numbers.get(MAIN)}));`, // the page decides when this runs
    ),
  ];
  return {start, contents};
}
