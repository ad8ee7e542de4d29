/*
 * Shows the task's assignee as a row of the form, or asks for one while there is none, and leaves
 * the choice to the caller's `onPress`.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {TaskPerson} from '@/model/entities/NonRealmTask';
import {formRow} from '@/src/app/Components/fields/formRow';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {AssigneeImage} from '../AssigneeImage';

interface AssigneeRowProps {
  assignee?: TaskPerson;
  disabled: boolean;
  onPress(): void;
}

/**
 * The `||` also replaces an empty `name` by `fullName`, which `??` wouldn't do. The text takes one
 * line and is cut off if it is longer.
 */
export const AssigneeRow = ({assignee, disabled, onPress}: AssigneeRowProps) => (
  <Pressable
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    {assignee ? <AssigneeImage assignee={assignee} width={32} /> : null}
    <PaperText numberOfLines={1} style={[Typography.body16, styles.text]}>
      {assignee ? `Assigned to: ${assignee.name || assignee.fullName}` : 'Select Assignee'}
    </PaperText>
    <Icon name="chevron-right-16" color={Colors.GREY._TWO} />
  </Pressable>
);

/**
 * `flex: 1` gives the text the free width, which keeps the chevron at the end of the row.
 */
const styles = StyleSheet.create({
  row: formRow,
  pressed: {opacity: 0.6},
  text: {flex: 1},
});
