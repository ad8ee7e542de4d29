/*
 * Keeps the member's gates and experiment parameters in memory, so that they can be read without
 * waiting. `start` fills them from storage, and `update` replaces them with the server's response
 * and stores it for the next start. `start` has to come before `update`, because the request takes
 * its key and tier from the options.
 */
import {storage} from '../storage';
import {uniqueId} from '../uniqueId';
import {fetchJson} from './sendRequest';
import {serviceUrl} from './serviceUrl';
import {withoutSecrets} from './withoutSecrets';

interface Options {
  key: string;
  tier?: string;
  /** Generated when absent. */
  stableId?: string;
}

interface Assignments {
  gates?: Record<string, boolean>;
  experiments?: Record<string, Record<string, unknown>>;
}

const STABLE_ID_KEY = 'experiments.stableId';
const ASSIGNMENTS_KEY = 'experiments.assignments';

let options: Options | undefined;
let assignments: Assignments = {};
let newest: Promise<Assignments> | undefined;

function keptStableId() {
  const known = storage.getItem(STABLE_ID_KEY);
  if (known) return known;
  const fresh = uniqueId();
  storage.setItem(STABLE_ID_KEY, fresh);
  return fresh;
}

export const experiments = {
  start(given: Options) {
    options = {...given, stableId: given.stableId ?? keptStableId()};
    // The last known groups are used until `update` has loaded the member's current ones.
    assignments = JSON.parse(storage.getItem(ASSIGNMENTS_KEY) ?? '{}');
  },

  stableId: () => options?.stableId,

  /** A call waits for the response of a newer one, so that every caller reads the current groups. */
  async update(user: object) {
    let own = fetchJson<Assignments>(serviceUrl('experiments'), {
      headers: options?.key ? {'statsig-api-key': options.key} : undefined,
      body: withoutSecrets({...user, environment: {tier: options?.tier}}),
    });
    newest = own;
    let response = await own;
    // If call B begins while A is waiting, A finds that `newest` has changed and waits for B's
    // response too, so both store the same one. It's a loop because a third call may begin during
    // that wait.
    while (own !== newest) {
      own = newest;
      response = await own;
    }
    assignments = response;
    storage.setItem(ASSIGNMENTS_KEY, JSON.stringify(response));
  },

  // An unknown gate is closed.
  isGateOpen: (gate: string) => assignments.gates?.[gate] === true,

  // A stored `false`, `0` or empty text is returned as it is; `otherwise` only replaces null or a
  // missing value.
  parameter: <Value>(experiment: string, name: string, otherwise: Value) =>
    (assignments.experiments?.[experiment]?.[name] as Value | undefined) ?? otherwise,
};
