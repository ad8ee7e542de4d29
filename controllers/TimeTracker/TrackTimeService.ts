import {api} from '@/core/api';
import {pathSegment} from '@/core/pathSegment';

interface TimeEntryBody {
  billable: boolean;
  completed_on: string;
  description: string;
  /** With two decimals, like `rate`. */
  hours: string;
  invoiced_at: null;
  /** The id of the project's event. */
  project_id: string | null;
  rate: string;
}

export const TrackTimeService = {
  timeTrack: async (companyId: string, body: TimeEntryBody) =>
    api.post(`time_trackings/${pathSegment(companyId)}`, body),
};
