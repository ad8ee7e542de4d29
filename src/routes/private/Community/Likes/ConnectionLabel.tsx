import {useState} from 'react';
import {CONNECTION_STATUS} from '@/constants/DomainConstants/CONNECTION_STATUS';
import {OpportunitiesUsersController} from '@/controllers/Community/OpportunitiesUsersController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import type {CommunityMember} from '@/model/entities/CommunityMember';
import {ConnectionButton} from '../ConnectionButton';

const LABELS: Record<string, 'CONNECT' | 'ACCEPT' | 'PENDING'> = {
  unconnected: 'CONNECT',
  [CONNECTION_STATUS._APPROVE]: 'ACCEPT',
  [CONNECTION_STATUS._IGNORED]: 'ACCEPT',
  [CONNECTION_STATUS._REQUESTED]: 'PENDING',
};

const track = (action: string) =>
  QNAnalyticsController.newTrackWithProperties('action', action, {page: 'opportunity_likers'});

/** Connects with a member of a list. */
export function ConnectionLabel({user}: {user: CommunityMember}) {
  const [isBusy, setBusy] = useState(false);
  if (user.id === UserController.getConnectedUserID()) return null;

  const data = user.network?.connectionData;
  const status = data?.connectionStatus ?? 'unconnected';
  const next = isBusy ? OpportunitiesUsersController.connectionStatusGetNextState(status) : null;
  const text = LABELS[next ?? status];
  if (!text) return null;

  const proceed = async () => {
    track(data ? 'approve_connection_request' : 'connect_to_user');
    setBusy(true);
    const request = data
      ? OpportunitiesUsersController.updateConnection(data, 'approve')
      : OpportunitiesUsersController.createConnectionAndDoExtraWork(user);
    await request.catch(() => {}); // the label tells by staying as it was
    setBusy(false);
  };
  const look = isBusy || text === 'PENDING' ? 'plain' : text === 'ACCEPT' ? 'filled' : 'outlined';
  return <ConnectionButton text={text} look={look} onPress={() => void proceed()} />;
}
