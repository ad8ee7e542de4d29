/*
 * Sends a test email for a file to the connected user, and cancels the scheduled send of a file.
 * Cancelling waits for the closing sheet, asks the server, and on failure reloads the file to find
 * out whether the schedule is gone anyway. Only then is the local schedule forgotten and the
 * caller's `onRemove` run. The loud variant also shows notices and refreshes the open project.
 */
import {EntityUINames} from '@/constants/EntityUINames';
import {createPendingTask} from '@/core/createPendingTask';
import {parseDate} from '@/core/date/parseDate';
import {escapeHTML} from '@/core/escapeHTML';
import {Log} from '@/core/Log';
import {SmartFilesUtil} from '@/core/SmartFilesUtil';
import {wait} from '@/core/wait';
import {withTimeout} from '@/core/withTimeout';
import {removeFlowScheduledSendService} from '@/model/services/FlowService';
import {notices} from '@/navigation/notices';
import {UserStoreAccessors} from '../UserStoreAccessors';
import {refreshQuietly} from '../workspace/focus';
import {refreshOpenProject} from './changes';
import {refreshFlow} from './fetching';
import {forgetSchedule} from './forgetSchedule';
import {getFlowWithId, getScheduledSentDate} from './lookup';

const {SMART_FILE_SINGLE: FILE, SMART_FILES_MANY: FILES} = EntityUINames;
const CLOSING_TIME_IN_MS = 500;
const REFRESH_TIME_IN_MS = 1000;
/** During this time, an overlay blocks all taps. */
const SEND_TIMEOUT_MS = 30_000;

type Removal = {flowId: string; onRemove?: () => unknown; isLoudDelete?: boolean};

/**
 * Puts `title` into the HTML as it is, so the caller has to escape it first.
 */
const testEmail = (title: string) =>
  `<p>Hi,<br/><br/>Below you’ll find a link to a test ${FILE} of ${title}. <br/>` +
  `When you actually send a ${FILE} via an email you will be able to customize the email text or use one of your ` +
  `email templates.<br/>You’ll also be able to share ${FILES} via a link through SMS, Messenger or Instagram.` +
  '<br/><br/> Click on the button below to get an idea of what your client will experience.</p>';

/** Sends the member the email that a client would get. */
export async function sendTestFlow(flowId: string) {
  const {id, name} = UserStoreAccessors.getConnectedUser();
  const title = getFlowWithId(flowId)?.title ?? '';
  const message = {
    is_preview: true,
    flow_id: flowId,
    recipients_ids: [id],
    email: {
      subject: `${name}, check out your test ${FILE}`,
      html_body: SmartFilesUtil.toBinaryBase64(testEmail(escapeHTML(title))),
    },
    image_attachments: [],
    file_attachments: [],
  };
  await withTimeout(createPendingTask('share_flow', message, SEND_TIMEOUT_MS), SEND_TIMEOUT_MS);
}

/** Waits until the sheet with the button has closed. Resolves with false if the file will still be sent. */
export async function removeFlowScheduledSend({flowId, onRemove, isLoudDelete}: Removal) {
  await wait(CLOSING_TIME_IN_MS);
  const title = getFlowWithId(flowId)?.title ?? '';
  // Read before the request and the reload, because the check after a failure compares against the
  // time that was planned originally.
  const dueOn = parseDate(getScheduledSentDate(flowId));
  if (isLoudDelete) notices.ongoing('Deleting scheduled send of file');
  try {
    await removeFlowScheduledSendService(flowId);
  } catch (error) {
    Log.log('failed removing scheduled send', error);
    const file = await refreshFlow({flowId});
    const sentOn = parseDate(file?.sharedAt as string | undefined);
    // A failed request doesn't prove that the schedule still exists. With a send due at 10:00, an
    // unscheduled file shared at 9:00 was shared earlier, so the removal counts as done. If it was
    // shared at 10:01, the scheduled send may have gone out, and the result is false. It's also
    // false if the file can't be loaded, or if it has a share date but no due date is known.
    if (!file || file.scheduledToBeSent || (sentOn && !(dueOn && sentOn < dueOn))) {
      notices.error(`Failed removing scheduled send of ${title} File`);
      if (isLoudDelete) refreshQuietly(); // it may have been sent in the meantime
      return false;
    }
  }
  // Reached after a successful request and also after a failed one whose schedule turned out to be
  // gone.
  forgetSchedule(flowId);
  onRemove?.();
  if (!isLoudDelete) return true;
  await refreshOpenProject();
  await wait(REFRESH_TIME_IN_MS);
  notices.success(`Scheduled send of ${title} File was removed.`);
  return true;
}
