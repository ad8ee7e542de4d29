import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import type {EventOf} from '@/core/AppEvents';
import {Log} from '@/core/Log';
import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {WorkspaceService} from '@/model/services/WorkspaceService';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {notices} from '@/navigation/notices';
import {notifyFailure} from '../notifyFailure';
import {organiseUserFieldsBeforePost} from '../user/contacts';
import {getWorkspace} from './fetching';
import {refreshQuietly, refreshSomeWorkspace} from './focus';

type AddRequest = {
  workspaceId: string;
  user: object;
  notificationsText?: {ongoing: string; done: string};
  /** Emitted instead of the notices: with true when the request starts, and with false when it ends. */
  eventToSendOnAddId?: EventOf<boolean>;
  /** Runs after the person was added. Returns false if it has failed and the member has been told. */
  applyOnFinish?(userId: string): unknown;
  /** After a failure, the member can tap SAVE in the caller's form again, so the notice has no RETRY button. */
  hasForm?: boolean;
  newParams?: RawRecord;
  /** The ids of the people who were in the project before. */
  knownIds?: string[];
};

type Added = RawRecord & {_id: string; contact?: {_id: string}};

const MIN_PHONE_LENGTH = 5;

/** `before` runs before the request is sent, for example to close a picker. */
export function addMemberToWorkspace(request: AddRequest, before?: () => unknown) {
  const newParams = organiseUserFieldsBeforePost({...request.user});
  const knownIds = NonRealmWorkspaceManager.instance.getById(request.workspaceId)?.members?.map(({id}) => id);
  before?.();
  return _innerAddMemberToWorkspace({...request, newParams, knownIds});
}

/** Looks for the new person in the project after the request has failed, because perhaps only its response was lost. */
async function findAdded({workspaceId, newParams, knownIds}: AddRequest, failure: unknown): Promise<Added | undefined> {
  if (!knownIds || !mayHaveSucceeded(failure)) return undefined;
  const email = String(newParams?.email ?? '')
    .trim()
    .toLowerCase();
  const project = await getWorkspace(workspaceId).catch(() => undefined); // `getWorkspace` has logged the error
  const person = project?.members?.find(one => one.email?.toLowerCase() === email && !knownIds.includes(one.id));
  return person && {...newParams, _id: person.id, contact: person.contactId ? {_id: person.contactId} : undefined};
}

async function _innerAddMemberToWorkspace(request: AddRequest) {
  announceStart(request);
  let added: Added;
  try {
    added = await WorkspaceService.updateWorkspaceMembers(request.workspaceId, request.newParams ?? {});
  } catch (error) {
    const found = await findAdded(request, error);
    if (!found) {
      announceFailure(request, error, request.hasForm ? undefined : () => _innerAddMemberToWorkspace(request));
      return undefined;
    }
    added = found;
  }
  await finishAdding(request, added);
  return {id: added._id, contactId: added.contact?._id};
}

/** Runs when the person is in the project. If something fails from here on, RETRY doesn't add the person again. */
async function finishAdding(request: AddRequest, added: Added) {
  try {
    await getWorkspace(request.workspaceId);
    const isApplied = (await request.applyOnFinish?.(added._id)) !== false;
    _onParticipantAdded(added, isApplied, request);
  } catch (error) {
    announceFailure(request, error, () => {
      announceStart(request);
      return finishAdding(request, added);
    });
  }
}

function announceStart({eventToSendOnAddId, notificationsText}: AddRequest) {
  if (eventToSendOnAddId) {
    hideInAppNotification(); // otherwise, an earlier failure would still be shown after a success
    void AppEventBus.asyncEmit(eventToSendOnAddId, true);
  } else if (notificationsText) notices.ongoing(notificationsText.ongoing);
}

function announceFailure({eventToSendOnAddId}: AddRequest, failure: unknown, retry?: () => unknown) {
  Log.log('Failed adding participant', failure);
  if (eventToSendOnAddId) void AppEventBus.asyncEmit(eventToSendOnAddId, false);
  notifyFailure(failure, 'Failed adding participant', retry);
}

/** If `applyOnFinish` has failed, this shows no success, because it would replace the notice about that failure. */
function _onParticipantAdded(
  added: RawRecord,
  isApplied: boolean,
  {eventToSendOnAddId: event, notificationsText: texts}: AddRequest,
) {
  const phone = String(added.phone_number ?? '');
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'ws_participant_added', {
    page: ANALYTICS_PAGES.EVENT,
    type: added.system_user_type === 'client' ? 'person' : 'business',
    address: added.address ? 'yes' : 'no',
    phone: phone.length >= MIN_PHONE_LENGTH ? 'yes' : 'no',
  });
  if (event) void AppEventBus.asyncEmit(event, false);
  else if (texts && isApplied) notices.success(texts.done);
  if (isApplied) refreshSomeWorkspace();
  else refreshQuietly();
}

export async function removeParticipantFromWorkspace(workspaceId: string, userId: string) {
  const isAccepted = await tryAndLog('Removing a participant', () =>
    WorkspaceService.removeWorkspaceMember(workspaceId, userId),
  );
  // If only the response was lost, the person is no longer in the reloaded project.
  const project = await getWorkspace(workspaceId).catch(() => undefined); // `getWorkspace` has logged the error
  const hasLeft = isAccepted || (project && !project.members?.some(({id}) => id === userId));
  if (!hasLeft) return void notices.error('Failed removing participant');
  const firstName = NonRealmUserManager.instance.getById(userId)?.firstName ?? '';
  notices.success(`Successfully removed "${firstName}"`);
  void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE);
}
