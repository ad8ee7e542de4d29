/*
 * Controls the recording and passes events and the member's identity to it. A module-level flag
 * remembers whether it was started, and `restartFullStory` acts only in production builds while
 * that flag is false.
 */
import {recording} from '@/platform/integrations/recording';
import {Globals} from './Globals';
import {Log} from './Log';

type RecordedUser = {id: string | null; name?: string | null; fullName?: string | null; email?: string | null};

let isInitialized = false;

/** Records how members use the app, if the server allows it for them. */
export const FullStoryHelper = {
  isFullStoryInitialized: () => isInitialized,
  setFullStoryInitialized(value: boolean) {
    isInitialized = value;
  },

  async restartFullStory() {
    Log.log('restartFullStory');
    if (!Globals.IS_PROD_ENV) return;
    Log.log('restartFullStory', isInitialized ? 'not restarted' : 'restarted');
    // Without this check, a second call would restart the recording and add the log output again.
    if (isInitialized) return;
    recording.restart();
    Log.addOutput({line: recording.log});
    isInitialized = true;
  },

  async onFullStoryReady() {
    Log.log('onFullStoryReady success');
  },

  onFullStoryEvent(name: string, properties: object) {
    recording.event(name, properties);
  },

  // `name` stands in for `fullName` only if that is undefined; null is passed on as it is.
  identifyFullStoryUser({id, name, fullName = name, email}: RecordedUser) {
    Log.log(id);
    Log.log(fullName);
    Log.log(email);
    recording.identify(id ?? '', {displayName: fullName, Email: email});
  },
};
