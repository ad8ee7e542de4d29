/*
 * Finds out whether a meeting has anyone to notify and asks the member whether to send them an
 * email. `hasInvitees` and `askToNotify` don't call each other, so the caller combines them. The
 * answer has three values that must be kept apart: true for an email, false for going on without
 * one, and `undefined` for a closed question.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {askStacked} from './askStacked';

const {_NOTIFY_PARTICIPANTS} = ANALYTICS_PAGES.CALENDAR.MEETING;

/**
 * The keys are also sent as `source` to the sheet and to analytics, so renaming one changes what
 * is tracked.
 */
const QUESTIONS = {
  create_meeting: {
    title: 'Notify project participants?',
    subtitle: 'Send an email to invite all project participants to this meeting.',
    quietly: 'SCHEDULE WITHOUT NOTIFYING',
  },
  edit_meeting: {
    title: 'Notify invitees?',
    subtitle: 'Send an email to let invitees know you are rescheduling this session.',
    quietly: 'RESCHEDULE WITHOUT NOTIFYING',
  },
  delete_meeting: {
    title: 'Notify invitees?',
    subtitle: 'Send an email to let invitees know you are cancelling this session',
    quietly: 'CANCEL WITHOUT NOTIFYING',
  },
};

/** True if the project has not loaded yet. */
export const hasInvitees = (workspaceId?: string | null) =>
  !!workspaceId && !WorkspaceController.getWorkspaceById(workspaceId)?.isWorkspaceEmpty();

/** Resolves to `undefined` if the member closes the question. */
export async function askToNotify(source: keyof typeof QUESTIONS) {
  const {title, subtitle, quietly} = QUESTIONS[source];
  const answer = await askStacked({
    title,
    subtitle,
    buttons: ['NOTIFY VIA EMAIL', quietly],
    analyticsPage: _NOTIFY_PARTICIPANTS,
    source,
  });
  // Compare with `undefined` and not by truthiness, since the first button is 0.
  if (answer === undefined) return undefined;
  // Relies on the order of `buttons` above: the email button must stay first.
  const isWanted = answer === 0;
  if (isWanted) {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, _NOTIFY_PARTICIPANTS, {source});
  }
  return isWanted;
}
