/*
 * Shows the people in a project, with a badge above them while the project is new. The members
 * come from the workspace, and the clients are picked out of that same list. ParticipantsView then
 * draws them and reports taps back through the handlers given here.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {NewBadge} from '@/src/app/Components/notices/NewBadge';
import {ParticipantsView} from './ParticipantsView';

interface DetailsHeaderViewProps {
  workspace: NonRealmWorkspace;
  userOnClick(user: NonRealmUser): void;
}

const MAX_HOURS_FOR_NEW_SIGN = 48;
const HOUR_MS = 3_600_000;

/**
 * A project created 47 hours ago is new, and one created exactly 48 hours ago isn't. Without a
 * creation date there is no badge. The age is worked out during a render, so the badge stays until
 * the next one.
 */
const isNew = ({createdAt}: NonRealmWorkspace) =>
  !!createdAt && (Date.now() - createdAt.getTime()) / HOUR_MS < MAX_HOURS_FOR_NEW_SIGN;

export const DetailsHeaderView = observer(function DetailsHeaderView({workspace, userOnClick}: DetailsHeaderViewProps) {
  // ParticipantsView compares clients by reference, so they have to be the same objects as in this
  // list.
  const members = workspace.getWorkspaceMemberExclusive();
  // Withheld in view mode, which also hides the button. A workspace without an event still gets
  // it.
  const addUserOnClick = () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'add_participant_to_workspace', {
      page: 'project_details',
    });
    void ProjectViewController.addParticipant({workspaceId: workspace.id});
  };

  return (
    <View style={styles.header}>
      {isNew(workspace) ? <NewBadge style={styles.badge} /> : null}
      <ParticipantsView
        members={members}
        clients={members.filter(member => workspace.serves(member))}
        addUserOnClick={workspace.event?.isInViewMode ? undefined : addUserOnClick}
        userOnClick={userOnClick}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  header: {borderBottomWidth: 1, borderBottomColor: Colors.GREY._ONE, backgroundColor: Colors.WHITE._ONE},
  badge: {alignSelf: 'center', marginTop: 14, backgroundColor: Colors.GREEN._TWO},
});
