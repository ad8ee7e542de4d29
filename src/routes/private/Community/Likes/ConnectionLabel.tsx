/*
 * Shows the connection button that fits a member's current status, or nothing if there is no step
 * to offer. As an observer it renders again when observable values read here change, so a press
 * needs no local state.
 */
import {observer} from 'mobx-react-lite';
import {CONNECTION_STATUS} from '@/constants/DomainConstants/CONNECTION_STATUS';
import {OpportunitiesUsersController} from '@/controllers/Community/OpportunitiesUsersController';
import {UserController} from '@/model/controllers/UserController';
import type {CommunityMember} from '@/model/entities/CommunityMember';
import {ConnectionButton, type ConnectionLabel as Label} from '../ConnectionButton';

/**
 * A status without an entry gets no button. An ignored request can still be accepted, just like an
 * open one.
 */
const LABELS: Record<string, Label | undefined> = {
  [CONNECTION_STATUS._NOT_CONNECTED]: {text: 'CONNECT', look: 'outlined'},
  [CONNECTION_STATUS._APPROVE]: {text: 'ACCEPT', look: 'filled'},
  [CONNECTION_STATUS._IGNORED]: {text: 'ACCEPT', look: 'filled'},
  [CONNECTION_STATUS._REQUESTED]: {text: 'PENDING', look: 'plain'},
};

/** Connects with a member of a list. If the request fails, the previous label is shown again. */
export const ConnectionLabel = observer(function ConnectionLabel({user}: {user: CommunityMember}) {
  const label = LABELS[OpportunitiesUsersController.getConnectionStatus(user)];
  if (!label || user.id === UserController.getConnectedUserID()) return null;
  return (
    <ConnectionButton {...label} onPress={() => OpportunitiesUsersController.connect(user, 'opportunity_likers')} />
  );
});
