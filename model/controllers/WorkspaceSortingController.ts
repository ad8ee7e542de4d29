/*
 * Merges a list of server records into the projects that are already held. Records that are new or
 * differ are written through NonRealmWorkspaceManager, and unchanged ones are skipped. A held
 * project that the list lacks stays in the manager but is marked as hidden, deleted or archived.
 * The missing ones are determined before anything is stored, and their marks are set afterwards.
 */
import {DBUtils} from '@/core/DBUtils';
import {parseDate} from '@/core/date/parseDate';
import {FirebaseController} from '@/core/FirebaseController';
import {Log} from '@/core/Log';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {readRaw} from '@/model/entities/base/readRaw';
import {HIDDEN_STAGE, type NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {rootStore} from '@/stores/rootStore';

type MergeAction = {action: 'hidden' | 'delete' | 'archive'; type: string; entity?: NonRealmWorkspace};

/**
 * `held` must cover the same range as the records: whatever is held but not listed counts as gone,
 * so a partial list would archive the rest.
 */
export const WorkspaceSortingController = {
  async handleResultArray(
    records: readonly RawRecord[],
    held: readonly NonRealmWorkspace[],
    hiddenId?: string,
    isDeleting = false,
    trace: string[] = [],
  ) {
    // This changes the caller's array, so the name of this step stays in it after the call.
    trace.push('handleResultArray');
    if (!isList(records, trace)) return {isNeedUpdate: false};

    // If an id occurs twice, a held project is compared with the last record.
    const named = new Map(records.map(record => [record._id, record]));
    const actions = held.filter(({id}) => !named.has(id)).map(entity => missing(entity, hiddenId, isDeleting));
    storeChanged(records, held, named);

    Log.log('LOGIN_BUG handleResultArray  starting merge 2');
    handleActionList(actions);
    Log.log('LOGIN_BUG handleResultArray  merge finished returning result');
    Log.log('finished insertions');
    // Tells only whether held projects were missing. New or changed records alone give false.
    return {isNeedUpdate: actions.length > 0};
  },
};

function handleActionList(actions: readonly MergeAction[]) {
  for (const {action, entity} of actions) {
    if (!entity) continue;
    if (action === 'delete') entity.isEntityDeleted = DBUtils.toZeroTime();
    else if (action === 'archive') entity.isArchived = true;
    else entity.stageId = HIDDEN_STAGE;
  }
}

/** Returns false if the response has no list. The loaded projects then stay as they are, and aren't archived. */
function isList(records: unknown, trace: string[]) {
  // An empty array is a valid answer, and every held project is then missing.
  if (Array.isArray(records)) return true;
  const fault = records ? 'newWorkspaces have no find' : 'newWorkspaces do not exist';
  FirebaseController.firebaseRecordError(['WorkspaceController _getArchivePromise', fault, ...trace].join(' '));
  return false;
}

/**
 * The hidden id is checked first, so that project is hidden even when the others are deleted.
 */
function missing(entity: NonRealmWorkspace, hiddenId: string | undefined, isDeleting: boolean): MergeAction {
  const {MODEL_NAME: type} = NonRealmWorkspaceManager.instance;
  if (entity.id === hiddenId) return {action: 'hidden', type, entity};
  return {action: isDeleting ? 'delete' : 'archive', type, entity};
}

function storeChanged(
  records: readonly RawRecord[],
  held: readonly NonRealmWorkspace[],
  named: ReadonlyMap<unknown, RawRecord>,
) {
  // Splits the records: ids that aren't held are stored without a comparison, the others only if
  // hasChanged finds a difference.
  const heldIds = new Set<unknown>(held.map(({id}) => id));
  const changed = held.flatMap(project => {
    const record = named.get(project.id);
    return record && hasChanged(project, record) ? [record] : [];
  });
  NonRealmWorkspaceManager.instance.createOrUpdateEntitiesNew(
    [...records.filter(({_id}) => !heldIds.has(_id)), ...changed].map(withInquirer),
  );
}

/**
 * One difference is enough. A project whose inquiry the connected user has sent is stored on each
 * merge. An empty, null or missing image id counts as the same, so it causes no write.
 */
function hasChanged(project: NonRealmWorkspace, record: RawRecord) {
  return (
    project.inquirerId === rootStore.userStore.id ||
    project.stageId !== readRaw(record, 'workspacePipelineData.currentStage.stageId') ||
    isBefore(project.eventLastActivityDate, readRaw(record, 'event.lastActivityDate')) ||
    isBefore(project.eventDate, readRaw(record, 'event.date')) ||
    (project.event?.cloudinaryPublicId || undefined) !==
      (readRaw(record, 'event.eventImage.cloudinaryPublicId') || undefined)
  );
}

/**
 * Without a held date the answer is true. Equal dates give false; 1 May against 2 May gives true.
 * A text that is missing or can't be parsed is replaced by the current time, so a held date in the
 * past then counts as older.
 */
const isBefore = (date: Date | null | undefined, text?: string) =>
  !date || date < ((text && parseDate(text)) || new Date());

/** If the record doesn't say who sent the inquiry, this is the first person from another company. */
function withInquirer(record: RawRecord) {
  if (readRaw(record, 'inquirerId')) return record;
  const {id, companyId} = rootStore.userStore;
  const members = readRaw<RawRecord[]>(record, 'members') ?? [];
  // A member without a company differs from the user's company and can be chosen. The order of the
  // members decides between several candidates.
  const inquirer = members.find(member => member._id !== id && companyOf(member) !== companyId);
  // Returns a copy with the added id, so the caller's record stays unchanged.
  return inquirer ? {...record, inquirerId: inquirer._id} : record;
}

/**
 * Members carry their company either as a flat id or as a nested object; the flat one goes first.
 */
const companyOf = (member: RawRecord) => readRaw(member, 'companyId') ?? readRaw(member, 'company.id');
