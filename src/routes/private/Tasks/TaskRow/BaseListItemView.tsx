/*
 * Draws one task as a card with a checkbox, its texts and the assignee, and passes taps and swipes
 * on to the actions it's given. Tasks that belong to a workflow follow stricter rules: their text
 * can't be pressed, and once complete they can't be ticked or deleted either. As an observer, the
 * row renders again when observable values it has read change.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import type {NonRealmTask} from '@/model/entities/NonRealmTask';
import {AssigneeImage} from '../AssigneeImage';
import {ItemCheckbox} from './ItemCheckbox';
import {ItemDate} from './ItemDate';
import {ItemDescription} from './ItemDescription';
import {ItemProject} from './ItemProject';
import {ItemWorkflow} from './ItemWorkflow';
import {QNDrawer} from './QNDrawer';
import type {TaskActions} from './TaskActions';

interface BaseListItemViewProps {
  item: NonRealmTask;
  /**
   * Supplied by the surrounding list, so the same row works in the project sheet and on the tasks
   * screen.
   */
  actions: TaskActions;
  /** Disables the gesture of the sheet around the list, which would otherwise move while the member swipes a row. */
  setPanGestureEnabled?(isEnabled: boolean): void;
}

export const BaseListItemView = observer(function BaseListItemView({
  item,
  actions,
  setPanGestureEnabled,
}: BaseListItemViewProps) {
  // The new state of the checkbox, which is shown until the server has responded.
  const [isTicked, setTicked] = useState<boolean>();
  const isWorkflow = item.isWorkflowTask();
  // Used for the accessibility labels. `||` also replaces an empty description, so the checkbox
  // and the delete button have a name to read out.
  const name = item.description || 'Untitled task';
  // A completed step of an automation can't be changed.
  const isLocked = isWorkflow && item.isComplete();

  const toggle = async () => {
    // While a new state is being shown, further taps are ignored, so a double tap can't send two
    // opposite updates.
    if (isTicked !== undefined) return;
    // For an open task this turns `isTicked` from undefined to true, and the checkbox shows a tick
    // at once. Workflow tasks skip this and keep the tick that the task itself reports.
    if (!isWorkflow) setTicked(!item.isComplete());
    await actions.toggle(item);
    // Hands the checkbox back to the task. If the update failed, `item.isComplete()` is still
    // false for an open task and the tick disappears again.
    setTicked(undefined);
  };

  // Built once and used in both branches below, with or without the swipe drawer around it.
  const content = (
    <View style={styles.content}>
      <ItemCheckbox
        isChecked={isTicked ?? item.isComplete()}
        isLocked={isLocked}
        label={item.isApprovalTask() ? `Approve: ${name}` : name}
        onToggle={toggle}
      />
      <Pressable
        accessibilityRole={isWorkflow ? undefined : 'button'}
        disabled={isWorkflow}
        onPress={() => actions.edit(item)}
        style={({pressed}) => [styles.texts, pressed && styles.pressed]}
      >
        <ItemDescription description={item.description} isApprovalTask={item.isApprovalTask()} />
        <ItemDate dueDate={item.dueDate} isDueToday={item.isDueToday()} isOverdue={item.isOverdue()} />
        <ItemProject task={item} />
        {isWorkflow ? <ItemWorkflow workflowName={item.workflowName} /> : null}
      </Pressable>
      {item.assignee ? <AssigneeImage assignee={item.assignee} width={30} style={styles.avatar} /> : null}
    </View>
  );

  // A locked row gets no drawer, so it can't be swiped to delete. For the others the flag is
  // inverted: an open drawer means that the sheet's gesture is off.
  return (
    <View testID={TestIds.TASK._CONTAINER} style={styles.card}>
      {isLocked ? (
        content
      ) : (
        <QNDrawer
          deleteLabel={`Delete the task ${name}`}
          toggleSwipeState={isOpen => setPanGestureEnabled?.(!isOpen)}
          onSwipedLeftPress={() => void actions.remove(item)}
        >
          {content}
        </QNDrawer>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 13,
    marginBottom: 13,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors._BLACK_OPACITY,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 2px 4px rgba(0, 18, 71, 0.06)',
  },
  content: {flexDirection: 'row', borderRadius: 8, backgroundColor: Colors.WHITE._ONE},
  pressed: {opacity: 0.6},
  texts: {flex: 1, paddingVertical: 16, paddingRight: 16, paddingLeft: 2},
  avatar: {marginTop: 12, marginRight: 12},
});
