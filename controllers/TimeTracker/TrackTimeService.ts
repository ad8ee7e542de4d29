import {HTTPMethods} from '@/constants/HTTPMethods';
import {NetworkController} from '@/core/NetworkController';
import {pathSegment} from '@/core/pathSegment';

interface TimeEntryBody {
  billable: boolean;
  completed_on: string;
  description: string;
  /** Two decimals, as the rate. */
  hours: string;
  invoiced_at: null;
  /** Of the project's event. */
  project_id: string | null;
  rate: string;
}

export const TrackTimeService = {
  timeTrack: (companyId: string, body: TimeEntryBody) =>
    NetworkController.authenticatedRequest(`/api/v2/time_trackings/${pathSegment(companyId)}`, HTTPMethods._POST, body),
};
