/*
 * Passes typed measurements to the monitoring integration, each method under its own fixed event
 * type.
 */
import {monitoring} from '@/platform/integrations/monitoring';

type Context = {context?: object};
type View = Context & {viewKey: string};
type Action = Context & {type: string; name: string};

/**
 * Takes the event type first and the details with each call. Because the inner function is async,
 * an exception thrown by the integration becomes a rejected promise instead of interrupting the
 * caller.
 */
const measure =
  <Details extends object>(type: string) =>
  async (details: Details) =>
    monitoring.measure(type, details);

export const RumTracker = {
  startViewTracking: measure<View & {viewName: string}>('view_start'),
  stopViewTracking: measure<View>('view_stop'),
  startActionTracking: measure<Action>('action_start'),
  stopActionTracking: measure<Action>('action_stop'),
  startResourceTracking: measure<Context & {key: string; method: string; url: string}>('resource_start'),
  stopResourceTracking: measure<Context & {key: string; statusCode: number; kind: string; size?: number}>(
    'resource_stop',
  ),
  addError: measure<Context & {message: string; source: string; stacktrace?: string}>('error'),
  addTiming: measure<{name: string}>('timing'),
};
