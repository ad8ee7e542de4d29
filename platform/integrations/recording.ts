/*
 * Queues entries about the member's session. An `identify` before `restart` only stores the user,
 * whom the start entry then carries. Log lines before `restart` are dropped, but events are queued
 * in any case.
 */
import {serviceOutbox} from './serviceOutbox';

const outbox = serviceOutbox('recording');

let isRecording = false;
let user: {id: string; variables: object} | undefined;

export const recording = {
  restart() {
    isRecording = true;
    outbox.add({type: 'start', user, at: Date.now()});
  },

  identify(id: string, variables: object) {
    user = {id, variables};
    if (isRecording) outbox.add({type: 'identify', user, at: Date.now()});
  },

  event(name: string, properties: object) {
    outbox.add({type: 'event', name, properties, user: user?.id, at: Date.now()});
  },

  log(line: string) {
    if (isRecording) outbox.add({type: 'log', line, at: Date.now()});
  },
};
