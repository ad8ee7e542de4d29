import {buildConfiguration} from '../buildConfiguration';
import {serviceOutbox} from './serviceOutbox';

export type Severity = 'error' | 'warn' | 'info' | 'debug';

interface Options {
  clientToken?: string;
  environmentName?: string;
  rumApplicationId?: string;
}

interface User {
  id?: string | null;
  name?: string | null;
  email?: string | null;
}

let options: Options | undefined;
let usr: User | undefined;

/** The service's own endpoint expects an array. The app's server expects an object. */
const outbox = serviceOutbox('monitoring', entries => ({
  headers: options?.clientToken ? {'DD-API-KEY': options.clientToken} : undefined,
  body: buildConfiguration.serviceUrls.monitoring ? entries : {entries},
}));

function add(entry: object) {
  if (!options) return;
  outbox.add({
    ddsource: 'mobile',
    service: 'quillnest-mobile',
    ddtags: `env:${options.environmentName ?? ''}`,
    application_id: options.rumApplicationId,
    usr,
    date: Date.now(),
    ...entry,
  });
}

/** Entries before `start` are dropped. */
export const monitoring = {
  start(given: Options) {
    options = given;
  },

  setUser(user: User) {
    usr = user;
  },

  log: (status: Severity, message: string, attributes?: object) => add({status, message, attributes}),

  /** `type` is a view, an action, a resource, an error or a timing. */
  measure: (type: string, details: object) => add({type, ...details}),
};
