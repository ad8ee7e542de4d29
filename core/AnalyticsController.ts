/*
 * Forwards analytics records to the provider given to `init`, which must run before the first
 * `log`. A later `init` replaces the provider.
 */
import type {AnalyticsRecord} from './AnalyticsPageProps';
import {withInstance} from './withInstance';

interface AnalyticsProvider {
  logAnalytics(type: string, action?: string, properties?: Record<string, unknown>): void;
}

let provider: AnalyticsProvider | undefined;

export const AnalyticsController = withInstance({
  init(analyticsProvider: AnalyticsProvider) {
    provider = analyticsProvider;
  },

  log(record: AnalyticsRecord) {
    // Both checks throw plain strings, so a handler finds no `message` or stack on them.
    if (!record) throw 'missing mandatory props';
    if (!provider) throw 'analyticsProvider not initialized';
    provider.logAnalytics(record.eventType ?? '', record.event, record.innerProps);
  },
});
