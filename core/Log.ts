import {AppEventBus} from './AppEventBus';
import {argsToString} from './argsToString';
import {Globals} from './Globals';

type Line = (message: string) => void;
type RecordError = (message: string, code?: number) => void;

const lines = new Set<Line>();
const errors = new Set<RecordError>();

/** The app's logger. Services that store log lines or errors are added with `addOutput`. */
export class Log {
  static LAST_MASSAGE?: string;

  static addOutput(output: {line?: Line; error?: RecordError}) {
    if (output.line) lines.add(output.line);
    if (output.error) errors.add(output.error);
  }

  static log(...args: unknown[]) {
    const message = argsToString(...args);
    if (message !== Log.LAST_MASSAGE) {
      for (const line of lines) line(message);
      void AppEventBus.asyncEmit('screen_logger', message);
    }
    Log.LAST_MASSAGE = message;
  }

  static debug(...args: unknown[]) {
    if (Globals.IS_DEBUG || Globals.IS_SIMULATOR) Log.log(...args);
  }

  /** If the last argument is a number, it's the error code. */
  static error(...args: unknown[]) {
    const last = args.length > 1 ? args.at(-1) : undefined;
    const message = argsToString(...args);
    for (const record of errors) record(message, typeof last === 'number' ? last : undefined);
    Log.log(...args);
  }
}
