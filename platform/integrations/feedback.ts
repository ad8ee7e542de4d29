import type {Exchange} from '@/core/restTransfer';
import {recentLines} from './recentLines';
import {serviceOutbox} from './serviceOutbox';
import {writeMessage} from './writeMessage';

const MAX_EXCHANGES = 100;

const outbox = serviceOutbox('feedback');
const attributes: Record<string, string> = {};
const exchanges: Exchange[] = [];
let hasBegun = false;

/** Sends reports that members write, together with the app's latest requests and log lines. */
export const feedback = {
  setAttribute(name: string, value: string) {
    attributes[name] = value;
  },

  addExchange(exchange: Exchange) {
    exchanges.push(exchange);
    if (exchanges.length > MAX_EXCHANGES) exchanges.shift();
  },

  begin(projectKey: string) {
    if (hasBegun || !projectKey) return; // the key may not be loaded yet; a later call then reports the session
    hasBegun = true;
    outbox.add({type: 'session', projectKey, attributes, at: new Date().toISOString()});
  },

  async openForm(token: string) {
    const text = await writeMessage({title: 'Report an issue', hint: 'What went wrong?', action: 'Send report'});
    if (!text) return;
    outbox.add({projectKey: token, text, attributes, exchanges, lines: recentLines(), at: new Date().toISOString()});
  },
};
