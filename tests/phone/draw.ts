import path from 'node:path';
import {pathToFileURL} from 'node:url';
import {DEMO_PASSWORD, type DemoMember, demoEmail} from '@/service/seed/demoSignIn';
import {eventId, ids, projectId} from '@/service/seed/ids';
import {startForTests} from '@/service/testing';
import {appScope} from './drawing/appNames';
import {opener} from './drawing/opener';
import {Painter} from './drawing/Painter';
import {Member} from './Member';
import {Phone} from './Phone';

const USAGE = `Draws screens as a member's phone shows them, with the system's bars above and below.

  npm run draw -- STEP...            each step is one argument; a picture follows each screen

  ToolsTab                           a screen by its name in PrivateRoutes or PublicRoutes, or by its component's
  'tap Whitaker & Cole Wedding'      taps what can be read there, or what a screen reader calls it
  'type Email = a@b.example'         types into the field of that name
  'see Contacts'                     waits for a text
  'scroll 600'                       scrolls the largest list down by so many points
  back                               the system's button
  'answer OK'                        presses a button of the system's dialog; a date picks it: 'answer 2027-03-05'
  'draw name'                        a picture under that name; one is always made at the end
  read                               prints all that can be read
  'js openContact(...)'              anything in the app's own code: every exported name is known, and ids of the demo
  file.ts                            a script: export default async ({member, phone, draw, open, js, service, ids}) => {}

Settings: MEMBER=admin signs another demo member in, MEMBER=none nobody. OUT=folder takes the pictures. SCALE=1.`;

const folder = path.resolve(process.env.OUT || path.join(__dirname, '../../.cache/pictures'));

async function main(steps: string[]) {
  const service = await startForTests();
  const phone = new Phone();
  const member = new Member(phone);
  const painter = new Painter(folder, Number(process.env.SCALE || 2));
  const scope = {ids, projectId, eventId, phone, service};
  const js = appScope(phone, scope);
  const open = opener(js, scope, text => member.tap(text));
  let drawn = 0;
  let isDrawn = false;

  const draw = async (name = `${++drawn}`) => {
    await member.rests();
    console.log(await painter.paint(phone.window, name));
    for (const fault of phone.faults.splice(0)) console.log(`  ✗ ${fault.split('\n').slice(0, 6).join('\n    ')}`);
    for (const {title, message, buttons} of phone.dialogs) console.log(`  dialog: ${title} ${message ?? ''} [${buttons.join('] [')}]`);
    isDrawn = true;
  };

  const commands: Record<string, (given: string) => unknown> = {
    tap: text => member.tap(text),
    type: given => {
      const [field, ...text] = given.split('=');
      return member.type(field.trim(), text.join('=').trim());
    },
    see: text => member.sees(text),
    scroll: points => member.scroll(Number(points)),
    back: () => member.back(),
    answer: button => member.answer(/^\d{4}-/.test(button) ? new Date(button) : button),
    read: () => console.log(member.texts().join('\n')),
    js: async expression => {
      const result = await js(expression);
      if (result !== undefined) console.log(result);
    },
  };

  const take = async (step: string) => {
    const [word, ...rest] = step.split(' ');
    isDrawn = false;
    if (word === 'draw') return draw(rest.join(' ') || undefined);
    if (commands[word]) return commands[word](rest.join(' '));
    if (/\.(m?[jt]s)$/.test(word)) {
      const script = await import(pathToFileURL(path.resolve(process.env.INIT_CWD || '.', word)).href);
      const begin = script.default?.default ?? script.default;
      return begin({member, phone, draw, open, js, service, ids});
    }
    await open(step);
    await draw(step);
  };

  await phone.start({serverUrl: service.url});
  const who = (process.env.MEMBER ?? 'owner') as DemoMember | 'none';
  if (who !== 'none') await member.signIn(demoEmail(who), DEMO_PASSWORD);
  let failed = false;
  for (const step of steps) {
    try {
      await take(step);
    } catch (error) {
      failed = true;
      console.log(`✗ ${step}: ${(error as Error).message ?? error}`);
      await draw(`failed ${step.slice(0, 40)}`);
    }
    await member.rests(100, 1000);
  }
  if (!isDrawn) await draw();
  if (phone.unknown.size && process.env.DEBUG) console.log('Unknown to this phone:', [...phone.unknown].join(', '));
  if (process.env.DEBUG) console.log(phone.log.join('\n'));
  await painter.close();
  process.exit(failed ? 1 : 0);
}

const steps = process.argv.slice(2);
process.on('unhandledRejection', error => console.log(`  ✗ unhandled: ${(error as Error)?.stack ?? error}`));
if (!steps.length || steps.includes('--help')) console.log(USAGE);
else void main(steps);
