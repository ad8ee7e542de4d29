import {keepLine} from '@/platform/services/recentLines';
import {FirebaseController} from './FirebaseController';
import {Log} from './Log';

/** Reports of faults carry the last lines of the log, and every logged error is reported. */
export const connectLog = () => Log.addOutput({line: keepLine, error: FirebaseController.firebaseRecordError});
