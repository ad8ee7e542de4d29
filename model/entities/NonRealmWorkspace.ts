import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {FlowStatus} from '@/constants/FlowStatus';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {rootStore} from '@/stores/rootStore';
import {entityWith} from './base/entityWith';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import type {ScheduledSession} from './eventFields';
import {NonRealmCompanyManager} from './NonRealmCompanyManager';
import {NonRealmFeedManager} from './NonRealmFeedManager';
import type {NonRealmFlow} from './NonRealmFlow';
import type {NonRealmUser} from './NonRealmUser';
import {workspaceFields} from './workspaceFields';

export const HIDDEN_STAGE = 'hidden';
const LAST_DRAFT_STATUS = 5;

type Viewer = {id?: string | null; company?: {id?: string | null} | null};

/** The server calls it a workspace. */
export class NonRealmWorkspace extends entityWith(workspaceFields) {
  protected relate(raw: RawRecord) {
    const feed = readRaw<RawRecord>(raw, 'feed');
    if (feed) this.feed = NonRealmFeedManager.instance.createOrUpdateEntityNew(undefined, withProjectId(feed, this.id));

    const sessions = readRaw(raw, 'scheduledSessions');
    if (sessions && raw.event && this.event) {
      this.event.scheduledSessions = toCamelCaseKeys<ScheduledSession[]>(sessions);
    }
  }

  protected derive(raw: RawRecord) {
    const isActive = readRaw<boolean>(raw, 'activeState');
    if (isActive !== undefined) this.isArchived = !isActive;

    this.stageId = stageIn(raw, this.stageId) || HIDDEN_STAGE;

    if (raw.event && !readRaw(raw, 'event.lastActivityDate')) this.eventLastActivityDate = new Date();
  }

  get eventName() {
    return this.event?.name;
  }

  get eventDate() {
    return this.event?.date;
  }

  getIsArchived() {
    return this.isArchived;
  }

  getEventDate() {
    return this.eventDate;
  }

  /** The date halfway between today and the event, on which a payment may be due. */
  getMidwayEventDate() {
    return this.eventDate ? new Date((Date.now() + this.eventDate.getTime()) / 2) : undefined;
  }

  _createMembers(target: NonRealmWorkspace, people: RawRecord[] | undefined, field: 'members' | 'deletedMembers') {
    if (people) target.updateFromRawData({id: target.id, [field]: people});
  }

  canEditEventDetails() {
    const {event, creator} = this;
    if (!event) return false;
    if (event.canEdit()) return true;
    if (event.isInViewMode || !creator) return false;
    const {id, companyId} = rootStore.userStore;
    return creator.id === id || creator.companyId === companyId;
  }

  /** Whether the member is the only person in the project. */
  isWorkspaceEmpty() {
    return this.members ? this.members.length <= 1 && this.members.every(isMe) : false;
  }

  getWorkspaceMemberExclusive(userId = rootStore.userStore.id) {
    return (this.members ?? []).filter(({id}) => id !== userId);
  }

  getWorkspaceTeamMembersThatBelongToCompany(companyId: string) {
    return (this.members ?? []).filter(({company}) => company?.id === companyId);
  }

  getFirstUserWhoIsNotMeInWorkspace() {
    return this.members?.find(member => !isMe(member));
  }

  /** In other projects, the same person can be a colleague or a vendor. */
  serves(person: NonRealmUser) {
    const {collaboratorIds, creatorCompanyId, creator} = this;
    if (!collaboratorIds) return person.isClient();
    // The record of a person with several companies has the company of the project that was loaded last. So colleagues
    // are also looked up in the team.
    const isInTeam = NonRealmCompanyManager.instance.getById(creatorCompanyId)?.getTeamMemberById(person.id);
    const isColleague = isInTeam || person.id === creator?.id || person.company?.id === creatorCompanyId;
    return !collaboratorIds.includes(person.id) && (person.isClient() || !isColleague);
  }

  /** The people who sign and pay: the clients, or if there are none, people from other companies. */
  getClients() {
    const others = this.getWorkspaceMemberExclusive();
    const clients = others.filter(person => this.serves(person));
    const {companyId} = rootStore.userStore;
    return clients.length ? clients : others.filter(({company}) => !companyId || company?.id !== companyId);
  }

  getPrimaryClient(viewer: Viewer) {
    const others = this.getWorkspaceMemberExclusive(viewer.id);
    const client = others.find(person => this.serves(person)) ?? others.find(person => person.isClient());
    if (client?.firstName) return client;
    const outsider = others.find(({company}) => company && company.id !== viewer.company?.id);
    return outsider?.firstName ? outsider : others.find(person => !person.isClient());
  }

  /** The files that can still be changed and sent, the newest first. */
  getRecentDrafts(type: string) {
    return this.draftsOf(type).sort(this.sortCreateAt);
  }

  private draftsOf(type: string) {
    if (type === WORKSPACE_FILES._FLOW) return this.flowsWith(({isDraft}) => isDraft);
    const isPriced = type === WORKSPACE_FILES._INVOICE || type === WORKSPACE_FILES._PROPOSAL;
    return (this.workspaceFiles ?? []).filter(
      file =>
        file.type === type &&
        Number(file.statusCd) <= LAST_DRAFT_STATUS &&
        (!isPriced || (file.vendorProposal && !file.isRecurringPayment())),
    );
  }

  getFlows() {
    return this.flows?.sort(this.sortTitle) ?? [];
  }

  getFlowsThatAreNotDraft() {
    return this.flowsWith(({isDraft}) => !isDraft);
  }

  /** The smart files that are scheduled to be sent, or that the client has and hasn't completed yet. */
  getActiveFlows() {
    return this.flowsWith(({isDraft, status, scheduledToBeSent}) =>
      isDraft ? Boolean(scheduledToBeSent) : status !== FlowStatus.COMPLETED,
    );
  }

  private flowsWith(isWanted: (flow: NonRealmFlow) => boolean) {
    return (this.flows ?? []).filter(isWanted).sort(this.sortTitle);
  }

  /** Sorts the newest first. */
  sortCreateAt(a: {createdAt?: Date}, b: {createdAt?: Date}) {
    return (b.createdAt?.getTime() ?? 0) - (a.createdAt?.getTime() ?? 0);
  }

  /** Sorts from Z to A. */
  sortTitle({title: a = ''}: {title?: string}, {title: b = ''}: {title?: string}) {
    return a < b ? 1 : Number(a > b) * -1;
  }

  getListOfRelatedWorkspaces() {
    return this.event?.getRelatedWorkspaces() ?? [];
  }

  getWorkspaceNameByWorkspaceId(workspaceId: string) {
    return this.getListOfRelatedWorkspaces().find(({id}) => id === workspaceId)?.name;
  }

  hasMultipleRelatedWorkspaces() {
    return this.getAmountOfRelatedWorkspaces() > 1;
  }

  getAmountOfRelatedWorkspaces() {
    return this.getListOfRelatedWorkspaces().length;
  }
}

const isMe = ({id}: NonRealmUser) => id === rootStore.userStore.id;

const withProjectId = (feed: RawRecord, id: string) =>
  readRaw(feed, 'workspaceId') ? feed : {...feed, workspace_id: id};

/** Older responses have a list of stages, which is only used if the project doesn't have a stage yet. */
function stageIn(raw: RawRecord, held: string | undefined) {
  const pipeline = readRaw(raw, 'workspacePipelineData');
  const stageId = (source: unknown) => readRaw<string>(source, 'currentStage.stageId');
  if (readRaw(pipeline, 'currentStage')) return stageId(pipeline);
  const isWithoutStage = !held || held === HIDDEN_STAGE;
  return Array.isArray(pipeline) && isWithoutStage ? stageId(pipeline[0]) : held;
}
