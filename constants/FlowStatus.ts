/*
 * Names the statuses of a smart file; FLOW_STATUS supplies their badges.
 */
import type {ValueOf} from './ValueOf';

export const FlowStatus = {
  DRAFT: 'draft',
  IN_PROGRESS: 'in_progress',
  SENT: 'sent',
  VIEWED: 'viewed',
  COMPLETED: 'completed',
  EXPIRED: 'expired',
} as const;

export type FlowStatus = ValueOf<typeof FlowStatus>;
