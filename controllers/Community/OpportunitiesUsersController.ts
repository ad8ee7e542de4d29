import {observable} from 'mobx';
import {CONNECTION_STATUS} from '@/constants/DomainConstants/CONNECTION_STATUS';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {errorDetails} from '@/core/RequestError';
import {sessionCaches} from '@/core/sessionCaches';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {
  type CommunityMember,
  type CommunityProfile,
  type ConnectionData,
  communityMembers,
  profileIn,
  type SaveMode,
} from '@/model/entities/CommunityMember';
import {CommunityService} from './CommunityService';
import {memberImage} from './memberFacts';
import {NetworkProjectController} from './NetworkProjectController';

const {_NOT_CONNECTED, _REQUESTED, _CONNECTED} = CONNECTION_STATUS;
const MAX_HITS = 5;
/** The response code if the member has already requested this connection, perhaps on another device. */
const ALREADY_ASKED = 409;

/** A recently viewed profile. The server's search history has only profiles, later entries are whole members. */
export type RecentProfile = CommunityProfile | CommunityMember;

const connectionsOf = new Map<string, CommunityMember[]>();
/** The new status of each connection that the member has requested or accepted, by the id of the other profile. */
const connections = observable.map<string, string>();
/** The latest status of each changed connection, by its id. Lists have their own copies, which may be outdated. */
const answered = observable.map<string, string>();
/** The statuses that are shown while their requests are running. */
const underWay = observable.map<string, string>();
const hits = observable.box<readonly RecentProfile[]>([], {deep: false});

function resetLocalCache() {
  connectionsOf.clear();
  connections.clear();
  answered.clear();
  underWay.clear();
  hits.set([]);
}
sessionCaches.add(resetLocalCache);

/** The status after a tap on the connection button, or null if the tap changes nothing. */
function connectionStatusGetNextState(status: string) {
  if (status === _NOT_CONNECTED || status === 'unconnected') return _REQUESTED;
  if (status === CONNECTION_STATUS._APPROVE || status === CONNECTION_STATUS._IGNORED) return _CONNECTED;
  return null;
}

async function logged<Result>(text: string, request: Promise<Result>) {
  try {
    return await request;
  } catch (error) {
    Log.log(text, error);
    throw error;
  }
}

export const OpportunitiesUsersController = {
  getUserById: communityMembers.get,
  saveSnakeUser: communityMembers.save,
  saveSnakeUsersList: (users: RawRecord[], mode: SaveMode) => users.map(user => communityMembers.save(user, mode)),

  async getUserPromise(userId: string) {
    const response = await CommunityService.getNetworkUser(userId).catch(() => undefined);
    if (!response?._id) throw new Error('no user object found');
    return communityMembers.save(response, 'override');
  },

  getUserImage: (userId?: string) => memberImage(communityMembers.get(userId)),

  async getEnrichedNetworkProfileData(userId: string) {
    try {
      const {
        user: record,
        connections = [],
        projects: portfolio = [],
      } = await CommunityService.getEnrichedNetworkUser(userId);
      const user = communityMembers.save(record, 'override');
      const known = toCamelCaseKeys<CommunityMember[]>(connections);
      connectionsOf.set(userId, known);
      const projects = NetworkProjectController.updateNetworkUserProjects(userId, portfolio);
      return {user, connections: known, projects};
    } catch (error) {
      Log.log('getEnrichedNetworkProfileData failed', error);
    }
  },

  /** Returns the data that has been loaded before, so that a profile can be shown at once. */
  getEnrichedNetworkProfileDataSync(userId: string) {
    const user = communityMembers.get(userId);
    const known = connectionsOf.get(userId);
    const projects = NetworkProjectController.getNetworkProjects(userId);
    return user && known && projects && {user, connections: known, projects};
  },

  getConnections: () => connections,
  deleteUserConnectionStatus: (member: RecentProfile) => void connections.delete(profileIn(member).id),

  getConnectionStatus(member: RecentProfile): string {
    const {id, connectionData} = profileIn(member);
    const told = connectionData
      ? (answered.get(connectionData.connectionId) ?? connectionData.connectionStatus)
      : connections.get(id);
    return underWay.get(id) ?? told ?? _NOT_CONNECTED;
  },

  isConnecting: (member: RecentProfile) => underWay.has(profileIn(member).id),

  /** Requests a connection or accepts one. Shows the new status at once, and undoes it if the request fails. */
  connect(member: RecentProfile, page: string, onFailure?: () => void) {
    const data = member.connectionData ?? profileIn(member).connectionData;
    const status = connectionStatusGetNextState(data?.connectionStatus ?? _NOT_CONNECTED) ?? _CONNECTED;
    const isNew = !data || status === _REQUESTED;
    const key = profileIn(member).id;
    connections.set(key, status);
    underWay.set(key, status);

    const action = isNew ? 'connect_to_user' : 'approve_connection_request';
    QNAnalyticsController.newTrackWithProperties('action', action, {page});
    const request = isNew
      ? OpportunitiesUsersController.createConnectionAndDoExtraWork(member)
      : OpportunitiesUsersController.updateConnection(data, 'approve');
    void request
      .catch(error => {
        if (isNew && errorDetails(error).code === ALREADY_ASKED) return;
        connections.delete(key);
        onFailure?.();
      })
      .finally(() => underWay.delete(key));
    return status;
  },

  /** Resolves to the new connection, and also stores it in the member's profile. */
  async createConnectionAndDoExtraWork(member: RecentProfile): Promise<ConnectionData | null> {
    const {network} = await logged('failed to create connection', CommunityService.createConnection(member.id));
    if (!network?.connection_data) return null;
    const connectionData = toCamelCaseKeys<ConnectionData>(network.connection_data);
    profileIn(member).connectionData = connectionData;
    return connectionData;
  },

  /** Changes the given object, so that all lists that use it show the new status. */
  async updateConnection(connection: ConnectionData, action: 'approve' | 'ignore') {
    const request = CommunityService.updateConnection(connection.connectionId, action);
    const {network} = await logged('failed to update connection', request);
    if (network?.connection_data) {
      connection.connectionStatus = network.connection_data.connection_status;
      answered.set(connection.connectionId, connection.connectionStatus);
    }
    return connection;
  },

  connectionStatusGetNextState,

  async getSearchHistory() {
    const response = await CommunityService.getSearchHistory();
    const entries = toCamelCaseKeys<{id: string; network?: CommunityProfile}[]>(response);
    hits.set(entries.flatMap(({id, network}) => (network ? {...network, id} : [])));
  },

  async saveSearchHistoryRecord(userId: string) {
    await CommunityService.saveSearchHistoryRecord(userId);
    const held = hits.get();
    const others = held.filter(({id}) => id !== userId);
    if (others.length === MAX_HITS) others.pop();
    const seen = communityMembers.get(userId) ?? held.find(({id}) => id === userId);
    hits.set(seen ? [seen, ...others] : others);
  },

  getDiscoverHits: () => hits.get(),
  resetLocalCache,
};
