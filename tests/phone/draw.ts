/*
 * Runs the steps from the command line one after another in the app on a simulated phone, and
 * saves screenshots of it. `main` keeps one server for the whole run and a session that holds the
 * phone, the member and the helpers. `take` passes each step to a command, to a script or, failing
 * both, to the opener of screens. A step that fails is reported and drawn, and the run goes on.
 * Faults in the app, or the step `home`, replace the session with a new one on the same server, so
 * changes to the server's data remain.
 */
import path from 'node:path';
import {pathToFileURL} from 'node:url';
import {inspect} from 'node:util';
import {root} from '@/server/root';
import {DEMO_PASSWORD, type DemoMember, demoEmail} from '@/server/seed/demoSignIn';
import {eventId, ids, projectId} from '@/server/seed/ids';
import {startForTests} from '@/server/testing';
import {appScope} from './drawing/appNames';
import {opener} from './drawing/opener';
import {Painter} from './drawing/Painter';
import {Member} from './Member';
import {Phone} from './Phone';

const USAGE = `Takes screenshots of the app as an Android phone shows it, with the system's bars.

  npm run screenshot -- STEP...      each step is one argument; each opened screen gets a screenshot

  ToolsTab                           opens a screen, by its name in PrivateRoutes or PublicRoutes or its component's name
  'tap Whitaker & Cole Wedding'      taps a text, or a view with this label for screen readers
  'type Email = a@b.example'         types into the field with this name
  'see Contacts'                     waits for a text
  'pull 400'                         drags a sheet down by 400 points
  'swipe Answer Nadia = -120'        swipes a row to the left by 120 points
  'scroll 600'                       scrolls the largest list down by 600 points
  back                               presses Android's back button, which first closes an open keyboard
  'answer OK'                        presses a button of the system's dialog; 'answer 2027-03-05' chooses a date
  'draw name'                        takes a screenshot with this name; the last step always gets one
  read                               prints all visible texts
  home                               restarts the app, signed in
  'js openContact(...)'              runs code in the app, with all names that its files export and the ids of the demo
  file.ts                            runs a script: export default async ({member, phone, draw, open, js, server, ids}) => {}

Environment variables: MEMBER=admin signs in another demo member, MEMBER=none signs in no one. OUT is the folder for the
screenshots, SCALE their pixels per point. DEBUG=1 prints the app's log.`;

/** More time than any screen needs to open. Functions that open a question resolve only when it is answered. */
const OPENING_MS = 10_000;

/**
 * A relative OUT is resolved from the current directory, and an empty one counts as not set.
 */
const folder = path.resolve(process.env.OUT || path.join(root, '.cache/pictures'));
const painter = new Painter(folder, Number(process.env.SCALE || 2));
const who = (process.env.MEMBER || 'owner') as DemoMember | 'none';

type TestServer = Awaited<ReturnType<typeof startForTests>>;

/**
 * `js` and `open` share the one `scope` object: the opener writes values such as `demo` and
 * `screen` into it, and the expressions that it runs read them by name. A copy for either of them
 * would break this.
 */
async function startSession(server: TestServer) {
  const phone = new Phone();
  const member = new Member(phone, OPENING_MS);
  const scope: Record<string, unknown> = {ids, projectId, eventId, phone, server};
  const js = appScope(phone, scope);
  const open = opener(js, scope, text => member.tap(text));
  let drawn = 0;

  // Waits for the app to rest, so the picture does not catch a screen halfway. Dialogs are printed
  // as text because the painter draws only the window's own views.
  const draw = async (name = `${++drawn}`) => {
    await member.rests();
    console.log(await painter.paint(phone, name));
    for (const {title, message = '', buttons} of phone.dialogs) {
      console.log(`  open system dialog: ${title} ${message} [${buttons.join('] [')}]`);
    }
  };

  await phone.start({serverUrl: server.url});
  if (process.env.DEBUG) {
    // `note` has to be in the scope before the next line, whose expression looks it up there.
    // Objects are printed one level deep to keep the log short.
    scope.note = (...given: unknown[]) => phone.log.push(given.map(each => inspect(each, {depth: 1})).join(' '));
    await js('void Object.assign(Log, {log: note, error: note})');
  }
  // Signs in through a second member on the same phone, which keeps the default waiting time
  // instead of `OPENING_MS`.
  if (who !== 'none') await new Member(phone).signIn(demoEmail(who), DEMO_PASSWORD);
  return {phone, member, js, open, draw, server, ids};
}

type Session = Awaited<ReturnType<typeof startSession>>;

/**
 * The key is the first word of a step, and the function gets the rest as one string, which is
 * empty if nothing follows.
 */
const commands: Record<string, (session: Session, given: string) => unknown> = {
  tap: ({member}, text) => member.tap(text),
  type: ({member}, given) => {
    // Only the first equals sign separates the two parts: "Note = a=b" types "a=b" into the field
    // "Note".
    const [field, ...text] = given.split('=');
    return member.type(field.trim(), text.join('=').trim());
  },
  pull: ({member}, points) => member.pull(Number(points)),
  swipe: ({member}, given) => {
    const [row, points] = given.split('=');
    return member.swipe(row.trim(), Number(points));
  },
  see: ({member}, text) => member.sees(text),
  scroll: ({member}, points) => member.scroll(Number(points)),
  back: ({member}) => member.back(),
  // Four digits and a hyphen at the start mean a date, and anything else is a button. Noon local
  // time keeps "2027-03-05" on that day, away from the change of date at midnight.
  answer: ({member}, button) => member.answer(/^\d{4}-/.test(button) ? new Date(`${button}T12:00`) : button),
  read: ({member}) => console.log(member.texts().join('\n')),
  // Turns the empty string of a bare `draw` into undefined, so the default name, the next number,
  // applies.
  draw: ({draw}, name) => draw(name || undefined),
  js: async ({js}, expression) => {
    // An expression that waits for an answer from the member may never resolve. After ten seconds
    // the step ends without an error and prints nothing, while the expression stays pending for
    // later steps to answer.
    const result = await Promise.race([js(expression), pause(OPENING_MS)]);
    if (result !== undefined) console.log(result);
  },
};

const pause = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));

/**
 * Commands come first, so a screen with the name of a command could not be opened by this name.
 */
async function take(session: Session, step: string) {
  const [word, ...rest] = step.split(' ');
  if (commands[word]) return commands[word](session, rest.join(' '));
  if (/\.m?[jt]s$/.test(word)) {
    // npm changes to the package's folder and keeps the caller's folder in INIT_CWD, from which a
    // relative script path is meant.
    const script = await import(pathToFileURL(path.resolve(process.env.INIT_CWD || '.', word)).href);
    // Depending on the module format, the exported function can sit one `default` deeper.
    return (script.default?.default ?? script.default)(session);
  }
  // A screen that opens a question resolves only with its answer, so after the time limit it is
  // drawn as it stands.
  await Promise.race([session.open(step), pause(OPENING_MS)]);
  return session.draw(step);
}

async function main(steps: string[]) {
  const server = await startForTests();
  let session = await startSession(server);
  for (const step of steps) {
    const {phone, member, draw} = session;
    try {
      if (step !== 'home') await take(session, step);
      // Inside the `try`, so an app that does not come to rest counts as a failure of this step.
      await member.rests(100, 1000);
    } catch (error) {
      console.log(`✗ ${step}: ${(error as Error).message ?? error}`);
      process.exitCode = 1;
      // Shows the state at the failure, before a restart can remove it. The name is cut to 40
      // characters of the step.
      await draw(`failed ${step.slice(0, 40)}`);
    }
    for (const fault of phone.faults) console.log(`  ✗ ${fault.split('\n').slice(0, 12).join('\n    ')}`);
    // `splice` empties the log, so each step prints only its own entries.
    if (process.env.DEBUG) console.log([...phone.log.splice(0), ...phone.unknown].join('\n'));
    // The session goes on only after a step without faults. Otherwise a damaged app could spoil
    // later steps, and its faults would be printed again after each of them.
    if (step !== 'home' && !phone.faults.length) continue;
    await phone.stop();
    session = await startSession(server);
  }
  // These steps take no screenshot themselves when they succeed, so the last one gets it here.
  if (/^(tap|pull|type|scroll|swipe|back|answer|js)\b/.test(steps[steps.length - 1])) await session.draw();
  // Without an argument, the exit code stays 1 if a step has failed.
  process.exit(); // also closes the browsers
}

// A signal's default handling skips the listeners for `exit`; `process.exit` runs them, so they
// can still clean up.
for (const signal of ['SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1));

const steps = process.argv.slice(2);
if (!steps.length || steps.includes('--help')) console.log(USAGE);
else {
  main(steps).catch(error => {
    console.error(error);
    process.exit(1);
  });
}
