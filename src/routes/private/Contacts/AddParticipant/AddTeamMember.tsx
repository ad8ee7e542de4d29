/*
 * Lists the team members who can be added to a project and adds the one whose row is tapped. The
 * list comes in through the props and isn't changed here. A tap goes through the single-press
 * wrapper, which has the dismiss function, to a handler that tracks the choice and starts the
 * request. The screen doesn't wait for the result; the texts for the progress and the end are
 * handed over with the request.
 */
import {FlatList, Pressable, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {titleCase} from '@/core/common/text';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {UserImage} from '@/src/app/Components/images/UserImage';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface AddTeamMemberProps {
  componentId: string;
  workspaceId: string;
  teamMembers: NonRealmUser[];
}

/**
 * Serves as the event name and the page name on load, and as the page of the selection event, so
 * changing it changes all three in the analytics.
 */
const PAGE = 'select_team_member';

export function AddTeamMember({componentId, workspaceId, teamMembers}: AddTeamMemberProps) {
  // The callbacks use dismiss while it is still being assigned by this statement. That works
  // because they are arrow functions that run later; calling dismiss directly in the arguments
  // would throw.
  const [dismiss] = useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: PAGE, pageName: PAGE},
    () => dismiss(),
    buttonId => buttonId === Screens.PIPELINE.WORKSPACE.ADD_PARTICIPANTS.TEAM_MEMBERS._BACK && dismiss(),
  );

  // Called once for the whole list, since a hook can't be called inside renderItem. Each row then
  // wraps its own work with the same function to get its press handler.
  const answer = useSinglePress(dismiss);
  // Takes only the email from the tapped member; the request identifies the person by it and not
  // by id.
  const add = ({email}: NonRealmUser) => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'team_member_selected', {page: PAGE});
    const notificationsText = {ongoing: 'Adding Team member to project...', done: 'Team member added'};
    // The type is fixed, so each member added from this screen is sent as a vendor, whatever
    // permission the row shows.
    const user = {email, system_user_type: 'vendor'};
    // The promise is dropped on purpose with void, so nothing on this screen depends on how the
    // request ends.
    void WorkspaceController.addMemberToWorkspace({workspaceId, notificationsText, user});
  };

  return (
    <FlatList
      data={teamMembers}
      keyExtractor={({id}) => id}
      style={styles.screen}
      ListHeaderComponent={
        <PaperText style={[Typography.body16, styles.hint]}>Tap to add a team member to this project.</PaperText>
      }
      renderItem={({item}) => (
        <Pressable
          accessibilityRole="button"
          onPress={answer(() => add(item))}
          style={({pressed}) => [styles.row, pressed && styles.pressed]}
        >
          <UserImage disabled user={item} displayWidth={48} imageWidth={144} />
          <View style={styles.texts}>
            <View style={styles.line}>
              <PaperText numberOfLines={1} style={[Typography.emphasis16, styles.name]}>
                {item.name}
              </PaperText>
              {item.permission ? (
                <PaperText style={[Typography.caption12, styles.permission]}>{titleCase(item.permission)}</PaperText>
              ) : null}
            </View>
            <PaperText numberOfLines={1} style={[Typography.body14, styles.grey]}>
              {item.email}
            </PaperText>
          </View>
        </Pressable>
      )}
    />
  );
}

/**
 * The name may shrink while its permission label keeps its size, so a long name is cut to one line
 * instead of pushing the label out of the row.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  hint: {padding: 16, color: Colors.GREY._TWO},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.GREY._ONE,
  },
  pressed: {opacity: 0.6},
  texts: {flex: 1, gap: 2},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {flexShrink: 1},
  permission: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 3,
    color: Colors.GREY._TWO,
    backgroundColor: Colors.GREY._ONE,
  },
  grey: {color: Colors.GREY._TWO},
});
