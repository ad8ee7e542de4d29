import {createHash} from 'node:crypto';
import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';
import {companies} from '../records/companies';
import {root} from '../root';
import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import {seedGallery} from './gallery';
import {ids} from './ids';
import {type SeedOptions, seed} from './seed';

const MAX_DAYS = 7;

type DemoState = Entry & {made_at: number; made_by: string; projects: number};

const demoStates = kind<DemoState>('demo_state');

/** A hash of the code that creates the demo data. It shows whether this code has changed. */
function fingerprint() {
  const hash = createHash('sha256');
  for (const folder of ['records', 'seed', 'storage']) {
    const place = path.join(root, 'server', folder);
    const names = readdirSync(place, {recursive: true, encoding: 'utf8'}).filter(name => name.endsWith('.ts'));
    for (const name of names.sort()) hash.update(readFileSync(path.join(place, name)));
  }
  return hash.digest('hex');
}

function whyStale(state: DemoState, made_by: string, projects: number) {
  if (state.made_by !== made_by) return 'the code that makes it has changed';
  if (state.projects !== projects) return 'another number of projects is asked for';
  if (Date.now() - state.made_at > MAX_DAYS * 24 * 3600_000) return `it is over ${MAX_DAYS} days old`;
  return undefined;
}

/** Whether someone has created their own business on this server. New demo data would delete it. */
const hasOwnBusiness = (records: Records) => {
  const known: string[] = Object.values(ids);
  return records.all(companies).some(({_id}) => !known.includes(_id));
};

type Options = SeedOptions & {isRemadeWhenStale: boolean};

/** If the demo company is out of date, it is only created again with `isRemadeWhenStale`. */
export function prepareDemo(records: Records, {isRemadeWhenStale, ...options}: Options) {
  const state = records.first(demoStates, {});
  if (hasOwnBusiness(records) || (state && !isRemadeWhenStale)) {
    // New businesses get copies of the gallery's templates, so the gallery needs the current ones.
    records.together(() => seedGallery(records));
    return;
  }
  const made_by = fingerprint();
  const reason = state && whyStale(state, made_by, options.projects);
  if (state && !reason) return;

  if (reason) {
    console.log(`Creating a new demo company: ${reason}.`);
    console.log(`The old data is saved in ${records.keepCopy()}`);
  }
  records.together(() => {
    // Another server process may have created the demo data while this one waited for the database.
    if (records.first(demoStates, {})?.made_at !== state?.made_at) return;
    seed(records, options);
    records.put(demoStates, {_id: 'demo', made_at: Date.now(), made_by, ...options});
  });
}
