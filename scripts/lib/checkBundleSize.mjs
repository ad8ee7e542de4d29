import {readFileSync, statSync} from 'node:fs';
import path from 'node:path';
import {contentsFile, scriptFolder, webFolder} from './buildWeb.mjs';
import {say} from './say.mjs';

/** The current sizes plus 5 %, in compressed kilobytes. When the scripts get smaller, lower these limits too. */
const MAX_KB = {
  'The walkthrough': {scripts: ['packages', 'start'], most: 125},
  'The login form': {scripts: ['form-login-signedIn', 'form-signedIn', 'form'], most: 66},
  'The first tab': {scripts: ['form-login-signedIn', 'form-signedIn', 'login-signedIn', 'signedIn'], most: 161},
};

/** The limit for the scripts of any later screen. Load large modules, such as an editor, on their first use. */
const MAX_SCREEN_KB = 80;
const LARGE_SCREENS = {
  // Preloaded while the member looks at the projects tab.
  'src/routes/private/Workspace/ProjectScreenView.tsx': 115,
  // An animation that starts long after the text of its sheet is shown.
  'src/routes/public/TestFlowSentSuccess/SuccessAnimation.tsx': 280,
};

/** The scripts that all members load. */
const COMMON = [...new Set(Object.values(MAX_KB).flatMap(({scripts}) => scripts))];

function readScripts() {
  const contents = JSON.parse(readFileSync(path.join(webFolder, contentsFile), 'utf8'));
  return Object.entries(contents).map(([file, {users, modules}]) => ({
    name: file.replace(/-[0-9a-f]+\.js$/, ''),
    kilobytes: statSync(path.join(webFolder, scriptFolder, `${file}.br`)).size / 1000,
    users,
    modules,
  }));
}

const sumOf = scripts => Math.round(scripts.reduce((sum, {kilobytes}) => sum + kilobytes, 0));

/** Returns the module of each later screen, with the scripts that it needs besides the common ones. */
function laterScreens(scripts) {
  const own = scripts.filter(({name}) => !COMMON.includes(name));
  const screens = new Set(own.flatMap(({users}) => users).filter(user => user.startsWith('src/routes/')));
  return [...screens].map(screen => ({screen, scripts: own.filter(({users}) => users.includes(screen))}));
}

/** Lists the largest modules. Their compressed sizes are estimated from the compressed size of their script. */
function heaviest(scripts, count) {
  const modules = scripts.flatMap(({kilobytes, modules}) => {
    const whole = Object.values(modules).reduce((sum, bytes) => sum + bytes, 0);
    return Object.entries(modules).map(([name, bytes]) => ({name, kilobytes: (kilobytes * bytes) / whole}));
  });
  return modules
    .sort((one, other) => other.kilobytes - one.kilobytes)
    .slice(0, count)
    .map(({name, kilobytes}) => `${kilobytes.toFixed(1).padStart(6)} KB  ${name}`)
    .join('\n');
}

export function checkBundleSize() {
  const scripts = readScripts();
  const hold = (screen, own, most) => {
    const kilobytes = sumOf(own);
    if (kilobytes <= most) return kilobytes;
    const advice = 'Import more of its modules later. The largest ones:';
    throw new Error(
      `${screen} loads ${kilobytes} KB of scripts. The limit is ${most} KB. ${advice}\n${heaviest(own, 12)}`,
    );
  };
  for (const [screen, {scripts: names, most}] of Object.entries(MAX_KB)) {
    const kilobytes = hold(
      screen,
      scripts.filter(({name}) => names.includes(name)),
      most,
    );
    say(`${screen} loads ${kilobytes} KB of scripts`);
  }
  for (const {screen, scripts: own} of laterScreens(scripts)) {
    hold(screen, own, LARGE_SCREENS[screen] ?? MAX_SCREEN_KB);
  }
}

/** Lists the largest modules of the screen or scripts whose name contains `text`. Without a text, lists all screens. */
export function describeBundleSize(text) {
  const scripts = readScripts();
  const screens = laterScreens(scripts);
  if (!text) {
    const lines = [
      ...Object.entries(MAX_KB).map(([screen, {scripts: names}]) => [
        screen,
        sumOf(scripts.filter(({name}) => names.includes(name))),
      ]),
      ...screens.map(({screen, scripts: own}) => [screen, sumOf(own)]).sort(([, one], [, other]) => other - one),
    ];
    return lines.map(([screen, kilobytes]) => `${String(kilobytes).padStart(4)} KB  ${screen}`).join('\n');
  }
  const found = screens.find(({screen}) => screen.includes(text));
  return heaviest(found?.scripts ?? scripts.filter(({name}) => name.includes(text)), 40);
}
