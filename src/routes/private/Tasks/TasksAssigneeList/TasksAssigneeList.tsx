/*
 * Shows an action sheet with one row per person and passes the tapped person back to the caller.
 * The people, the current choice and the callback all arrive in data, and the sheet keeps no
 * choice of its own. Taps go through useSinglePress, which is given the close function of the
 * sheet.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {TestIds} from '@/constants/TestIds';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {TaskPerson} from '@/model/entities/NonRealmTask';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {AssigneeImage} from '../AssigneeImage';

interface TasksAssigneeListProps {
  componentId: string;
  data: {
    assigneeList: readonly TaskPerson[];
    /**
     * Without it no row is marked, because undefined equals no id.
     */
    selectedAssignee?: TaskPerson;
    onAssigneeSelected(person: TaskPerson): void;
  };
}

const PAGE = 'assignees_list_action_sheet';

export function TasksAssigneeList({componentId, data}: TasksAssigneeListProps) {
  const {assigneeList, selectedAssignee, onAssigneeSelected} = data;
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: undefined,
    analytics: {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: PAGE, pageName: PAGE},
  });
  const answer = useSinglePress(providerProps.close);
  // Called for each row while rendering, so it has to return a press handler and must not act
  // itself. The tracking and the callback wait inside the function given to answer until a row is
  // pressed.
  const select = (person: TaskPerson) =>
    answer(() => {
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'assignees_selected', {page: PAGE});
      onAssigneeSelected(person);
    });

  return (
    <ActionsUltraActionSheet {...wrapperProps} accessibilityLabel="Assign task to">
      <Header style={styles.title}>Assign task to</Header>
      <View style={styles.people} testID={TestIds.TASK._ASSIGNEE_LIST_ACTION_SHEET}>
        {assigneeList.map(person => (
          <ChoiceRow key={person.id} isSelected={person.id === selectedAssignee?.id} onPress={select(person)}>
            <AssigneeImage assignee={person} width={38} />
            <PaperText numberOfLines={1} style={[Typography.body18, styles.name]}>
              {person.name}
            </PaperText>
          </ChoiceRow>
        ))}
      </View>
    </ActionsUltraActionSheet>
  );
}

/**
 * The flex of name bounds the width of the text, which numberOfLines then cuts to one line.
 */
const styles = StyleSheet.create({
  title: {marginHorizontal: 14},
  people: {paddingBottom: 40},
  name: {flex: 1},
});
