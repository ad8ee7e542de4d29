import {buildConfiguration} from '@/platform/buildConfiguration';
import {FirebaseController} from './FirebaseController';
import {Log} from './Log';

/** Reports of faults carry the last lines of the log, and every logged error is reported. */
export function connectLog() {
  Log.addOutput({line: FirebaseController.firebaseLog, error: FirebaseController.firebaseRecordError});
  if (!buildConfiguration.isProdEnv) Log.addOutput({line: line => console.log(line)});
}
