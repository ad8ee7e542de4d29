import {createHash} from 'node:crypto';
import {mkdirSync, rmSync, writeFileSync} from 'node:fs';
import path from 'node:path';
import {readModules} from './readModules.mjs';

const MAIN = 'index.ts';

/** Lets the browser compile a script on another thread while it arrives, not bit by bit when the page needs it. Costs memory. */
const COMPILE_WHOLE = '//# allFunctionsCalledOnLoad\n';

/** The steps that everybody takes. What these files need, and what they load by `import()`, travels together. */
const STEPS = {
  form: ['controllers/App/loadLogin.ts'],
  login: ['controllers/Login/loginAttempts.ts'],
  signedIn: ['controllers/App/signedIn.ts', 'controllers/App/preload.ts'],
};

/** The next tap probably opens one of them. What they need runs while nobody touches the page, once it is there. */
const NEXT_SCREENS = [
  'src/routes/public/AltenrateOnboarding/Login/Login.tsx',
  'src/routes/private/Workspace/ProjectScreenView.tsx',
];

/** From this size on, what several other screens share gets a script of its own. Less is copied into that of each. */
const MIN_SHARED_BYTES = 20_000;

/** All that must be there before the named modules can run. */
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

/** Each module after those that it needs. */
function inOrder(modules, name, isThere, ordered = new Set(isThere)) {
  if (ordered.has(name)) return [];
  ordered.add(name);
  return [...modules.get(name).needs.flatMap(needed => inOrder(modules, needed, isThere, ordered)), name];
}

/** Groups the modules that are not in the first script. An `import()` waits for every group that has it as a user. */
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

/** What comes from packages changes seldom: a member's browser keeps it from one release to the next. */
const isFromPackage = name => name.startsWith('node_modules/');

/**
 * Shares the modules of the browser build out anew. Answers the scripts that the page starts with, and for each script
 * its modules with their sizes, and the `import()`s that wait for it. Expo puts all that two screens have in common
 * into one script, which grows with every screen and which the smallest one waits for.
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
      key.startsWith('form') ? COMPILE_WHOLE : '', // whoever comes to it has just seen the first screen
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
      `quillnestStart(() => __r(${numbers.get(MAIN)}));`, // the page says when
    ),
  ];
  return {start, contents};
}
