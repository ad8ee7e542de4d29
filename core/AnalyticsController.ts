import type {AnalyticsRecord} from './AnalyticsPageProps';

interface AnalyticsProvider {
  logAnalytics(type: string, action?: string, properties?: Record<string, unknown>): void;
}

/** Takes events that were put together elsewhere to whoever sends them. */
export class AnalyticsController {
  static readonly instance = new AnalyticsController();

  analyticsProvider?: AnalyticsProvider;

  init(provider: AnalyticsProvider) {
    this.analyticsProvider = provider;
  }

  static log(record: AnalyticsRecord) {
    const {analyticsProvider} = AnalyticsController.instance;
    if (!record) throw 'missing mandatory props';
    if (!analyticsProvider) throw 'analyticsProvider not initialized';
    analyticsProvider.logAnalytics(record.eventType ?? '', record.event, record.innerProps);
  }
}
