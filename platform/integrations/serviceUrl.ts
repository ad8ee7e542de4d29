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

/** The service's URL, if the build has one. Otherwise the app's own server receives and stores the requests. */
export const serviceUrl = (service: ServiceName) =>
  buildConfiguration.serviceUrls[service] || `${buildConfiguration.outsideUrl}/outside/${service}`;
