import {buildConfiguration} from '../buildConfiguration';

export type ServiceName =
  | 'analytics'
  | 'attribution'
  | 'crash_reports'
  | 'experiments'
  | 'feedback'
  | 'fraud_check'
  | 'identity'
  | 'monitoring'
  | 'places'
  | 'recording'
  | 'remote_config'
  | 'support_chat';

/** The service's own address where the build has one. Otherwise the local service answers and keeps what it is sent. */
export const serviceUrl = (service: ServiceName) =>
  buildConfiguration.serviceUrls[service] || `${buildConfiguration.outsideUrl}/outside/${service}`;
