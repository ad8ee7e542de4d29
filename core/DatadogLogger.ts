import {monitoring, type Severity} from '@/platform/integrations/monitoring';
import {Globals} from './Globals';

const SEVERITY: Record<string, Severity> = {Error: 'error', Warning: 'warn', Info: 'info', Debug: 'debug'};

/** The remote log of production builds. `message` is a short fixed text; details belong in `context`. */
export const DatadogLogger = {
  LogType: {_E: 'Error', _W: 'Warning', _I: 'Info', _D: 'Debug'} as const,

  log(message: string, level = 'Info', context?: object) {
    if (Globals.IS_PROD_ENV && level in SEVERITY) monitoring.log(SEVERITY[level], message, context);
  },
};
