/*
 * Asks in an action sheet what kind of participant to add to a project, then opens the step that
 * fits. The rows come from a fixed list, and the selected title is the only state: it marks the
 * row, goes into the analytics and picks the branch when the user continues. A team member leads
 * to a selection among the given members, while the other two types lead to the screen for
 * attaching a user.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface AddParticipantByTypeProps {
  componentId: string;
  /**
   * hasTeamMembers decides whether the third row is offered at all, while the list holds the
   * members to pick from. The two are separate, so the row can show even when the list is empty.
   */
  data: {workspaceId: string; hasTeamMembers: boolean; teamMembersWithoutParticipants: NonRealmUser[]};
}

/**
 * The order matters: "Team member" must stay last, because the sheet drops it by cutting the list
 * after two entries when there are no team members.
 */
const TYPES = [
  {title: 'Client', subtitle: 'Person receiving your service.'},
  {title: 'Collaborator', subtitle: 'Person helping you provide your service.'},
  {title: 'Team member', subtitle: 'Someone from your team.'},
] as const;

/**
 * Derived from the list, so it is the union of the three titles, and a changed title makes
 * outdated comparisons in this code fail to compile.
 */
type Title = (typeof TYPES)[number]['title'];

const page = 'project_details';

export function AddParticipantByType({componentId, data}: AddParticipantByTypeProps) {
  const {workspaceId, hasTeamMembers, teamMembersWithoutParticipants} = data;
  // One type is selected from the start, so continuing needs no check for a missing choice.
  const [selected, setSelected] = useState<Title>('Client');
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: undefined,
    analytics: {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'add_workspace_participants', pageName: page},
  });

  // Tracks each press, even one on the row that is already selected, since the new title isn't
  // compared with the current one.
  const select = (title: Title) => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'participant_type_selected', {
      page,
      type: title,
    });
    setSelected(title);
  };

  // The sheet's close function goes to useSinglePress, which returns a wrapper for the handler.
  // This is why the handler itself only opens the next step and doesn't close the sheet.
  const goOn = useSinglePress(providerProps.close)(() => {
    if (selected === 'Team member') {
      void ProjectViewController.openTeamMembersSelection(workspaceId, teamMembersWithoutParticipants);
    } else {
      // Only "Client" and "Collaborator" can get here. The title serves both as the type and as
      // part of the text, so "Client" gives "Add Client".
      void ProjectViewController.showAttachUserTo({workspaceId, text: `Add ${selected}`, type: selected});
    }
  });

  return (
    <ActionsUltraActionSheet {...wrapperProps} accessibilityLabel="Add to project">
      <View style={styles.content}>
        <Header style={styles.title}>Add to project</Header>
        {TYPES.slice(0, hasTeamMembers ? 3 : 2).map(({title, subtitle}) => (
          <Pressable
            key={title}
            accessibilityRole="radio"
            aria-checked={title === selected}
            onPress={() => select(title)}
            style={({pressed}) => [styles.row, title === selected && styles.selected, pressed && styles.pressed]}
          >
            <View style={[styles.radio, title === selected && styles.filled]}>
              <View style={styles.dot} />
            </View>
            <View style={styles.texts}>
              <PaperText style={Typography.emphasis16}>{title}</PaperText>
              <PaperText style={[Typography.body14, styles.subtitle]}>{subtitle}</PaperText>
            </View>
          </Pressable>
        ))}
        <View style={styles.button}>
          <QNActionButton
            text="CONTINUE"
            size="large"
            testID={TestIds.PROJECT.VIEW._ADD_PARTICIPANT_TO_WORKSPACE._BY_TYPE_CONTINUE_BUTTON}
            onPress={goOn}
          />
        </View>
      </View>
    </ActionsUltraActionSheet>
  );
}

/**
 * The dot is white and is drawn in every row. It stands out only when the filled style turns the
 * circle around it blue, so selecting a row changes colours and not the layout.
 */
const styles = StyleSheet.create({
  content: {paddingBottom: 24},
  title: {marginHorizontal: 16},
  row: {flexDirection: 'row', alignItems: 'center', gap: 16, height: 70, paddingHorizontal: 16},
  selected: {backgroundColor: Colors.BLUE._THREE_OPACITY_08},
  pressed: {opacity: 0.6},
  radio: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: Colors.GREY._THREE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: {borderColor: Colors.BLUE._THREE, backgroundColor: Colors.BLUE._THREE},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.WHITE._ONE},
  texts: {flex: 1, gap: 2},
  subtitle: {color: Colors.GREY._TWO},
  button: {marginTop: 24, marginHorizontal: 16},
});
