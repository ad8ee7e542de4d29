/*
 * Sends log lines and errors to Firebase, and outside production also prints the lines to the
 * console.
 */
import {buildConfiguration} from '@/platform/buildConfiguration';
import {FirebaseController} from './FirebaseController';
import {Log} from './Log';

export function connectLog() {
  Log.addOutput({line: FirebaseController.firebaseLog, error: FirebaseController.firebaseRecordError});
  if (!buildConfiguration.isProdEnv) Log.addOutput({line: line => console.log(line)});
}
