import {observable} from 'mobx';
import {CONNECTION_STATUS} from '@/constants/DomainConstants/CONNECTION_STATUS';
import {Log} from '@/core/Log';
import {memberCaches} from '@/core/memberCaches';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {
  type CommunityMember,
  type CommunityProfile,
  type ConnectionData,
  communityMembers,
  profileIn,
} from '@/model/entities/CommunityMember';
import {CommunityService} from './CommunityService';
import {memberImage} from './memberFacts';
import {NetworkProjectController} from './NetworkProjectController';

const {_NOT_CONNECTED, _REQUESTED, _CONNECTED} = CONNECTION_STATUS;
const MOST_HITS = 5;

/** Somebody whose profile was looked at: the profile alone, or the member with it. */
export type RecentProfile = CommunityProfile | CommunityMember;
type Connectable = Pick<CommunityMember, 'id' | 'connectionData'> & {
  network?: Pick<CommunityProfile, 'id' | 'connectionData'>;
};

const connectionsOf = new Map<string, CommunityMember[]>();
/** What the member has asked for, by the id of the other one's profile. */
const connections = observable.map<string, string>();
/** The same while the server has not answered. */
const underWay = observable.map<string, string>();
const hits = observable.box<readonly RecentProfile[]>([], {deep: false});

function resetLocalCache() {
  connectionsOf.clear();
  connections.clear();
  underWay.clear();
  hits.set([]);
}
memberCaches.add(resetLocalCache);

const keyOf = ({id, network}: Connectable) => network?.id ?? id;

async function logged<Result>(text: string, request: Promise<Result>) {
  try {
    return await request;
  } catch (error) {
    Log.log(text, error);
    throw error;
  }
}

/** The other members of the community, and how the signed-in one stands to them. */
export const OpportunitiesUsersController = {
  getUserById: communityMembers.get,

  async getUserPromise(userId: string) {
    const answer = await CommunityService.getNetworkUser(userId).catch(() => undefined);
    if (!answer?._id) throw new Error('no user object found');
    return communityMembers.save(answer, 'override');
  },

  getUserImage: (userId?: string) => memberImage(communityMembers.get(userId)),

  async getEnrichedNetworkProfileData(userId: string) {
    try {
      const answer = await CommunityService.getEnrichedNetworkUser(userId);
      const user = communityMembers.save(answer.user, 'override');
      const known = toCamelCaseKeys<CommunityMember[]>(answer.connections);
      connectionsOf.set(userId, known);
      const projects = NetworkProjectController.updateNetworkUserProjects(userId, answer.projects);
      return {user, connections: known, projects};
    } catch (error) {
      Log.log('getEnrichedNetworkProfileData failed', error);
    }
  },

  /** What is known already, so that a profile shows at once. */
  getEnrichedNetworkProfileDataSync(userId: string) {
    const user = communityMembers.get(userId);
    const known = connectionsOf.get(userId);
    const projects = NetworkProjectController.getNetworkProjects(userId);
    return user && known && projects && {user, connections: known, projects};
  },

  getConnectionStatus(member: CommunityMember | CommunityProfile): string {
    const {id, connectionData} = profileIn(member);
    return underWay.get(id) ?? connectionData?.connectionStatus ?? connections.get(id) ?? _NOT_CONNECTED;
  },

  isConnecting: (member: Connectable) => underWay.has(keyOf(member)),

  /** Asks for a connection, or accepts one. The new status holds at once, and until the server refuses it. */
  connect(member: Connectable, page: string, onFailure?: () => void) {
    const data = member.connectionData ?? member.network?.connectionData;
    const isNew = !data || data.connectionStatus === _NOT_CONNECTED;
    const status = isNew ? _REQUESTED : _CONNECTED;
    const key = keyOf(member);
    connections.set(key, status);
    underWay.set(key, status);

    const action = isNew ? 'connect_to_user' : 'approve_connection_request';
    QNAnalyticsController.newTrackWithProperties('action', action, {page});
    const request = isNew
      ? CommunityService.createConnection(member.id)
      : OpportunitiesUsersController.updateConnection(data, 'approve');
    void request
      .catch(() => {
        connections.delete(key);
        onFailure?.();
      })
      .finally(() => underWay.delete(key));
    return status;
  },

  /** Resolves with the new connection, which the member then carries. */
  async createConnectionAndDoExtraWork(member: CommunityMember): Promise<ConnectionData | null> {
    const {network} = await logged('failed to create connection', CommunityService.createConnection(member.id));
    if (!network?.connection_data) return null;
    const answer = toCamelCaseKeys<CommunityProfile & {connectionData: ConnectionData}>(network);
    if (member.network) member.network.connectionData = answer.connectionData;
    else member.network = answer;
    return answer.connectionData;
  },

  /** Changes the connection in place: whoever holds it sees the new status. */
  async updateConnection(connection: ConnectionData, action: 'approve' | 'ignore') {
    const request = CommunityService.updateConnection(connection.connectionId, action);
    const {network} = await logged('failed to update connection', request);
    if (network?.connection_data) connection.connectionStatus = network.connection_data.connection_status;
    return connection;
  },

  /** Where a tap leads from a status; nothing where it leads nowhere. */
  connectionStatusGetNextState(status: string) {
    if (status === 'unconnected') return _REQUESTED;
    if (status === CONNECTION_STATUS._APPROVE || status === CONNECTION_STATUS._IGNORED) return _CONNECTED;
    return null;
  },

  async getSearchHistory() {
    const answer = await CommunityService.getSearchHistory();
    const entries = toCamelCaseKeys<{id: string; network?: CommunityProfile}[]>(answer);
    hits.set(entries.flatMap(({id, network}) => (network ? {...network, id} : [])));
  },

  async saveSearchHistoryRecord(userId: string) {
    await CommunityService.saveSearchHistoryRecord(userId);
    const held = hits.get();
    const others = held.filter(({id}) => id !== userId);
    if (others.length === MOST_HITS) others.pop();
    const seen = communityMembers.get(userId) ?? held.find(({id}) => id === userId);
    hits.set(seen ? [seen, ...others] : others);
  },

  getDiscoverHits: () => hits.get(),
  resetLocalCache,
};
