/*
 * Renders the form for creating or editing a task. `useCreateTaskViewController` owns the values
 * and handlers, and the component maps them to fields. Text goes straight into the form with
 * `handleChange`, while date, assignee and project are chosen elsewhere and return through the
 * controller as new form values.
 */
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {ConnectToProject} from '@/src/app/Components/domain/ConnectToProject';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {FormScrollView} from '@/src/app/Components/screens/FormScrollView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {AssigneeRow} from './AssigneeRow';
import {dueDateText} from './dueDateText';
import {type CreateTaskProps, useCreateTaskViewController} from './useCreateTaskViewController';

export function CreateTask(props: CreateTaskProps) {
  // `isSaving` disables the fields, so that the entries on screen stay the ones being sent.
  const {
    form,
    isSaving,
    canAssign,
    onDescriptionFocus,
    onDueDatePress,
    onAssigneePress,
    onProjectPress,
    onProjectRemove,
  } = useCreateTaskViewController(props);
  // `project` is undefined for a private task, so `ConnectToProject` then gets neither an id nor a
  // name.
  const {description, dueDate, assignee, project} = form.values;

  // The description takes the focus by itself only if it is empty, such as in a new task without
  // text. Otherwise the field waits for a tap. The assignee row is left out when `canAssign` is
  // false, because then the member has no colleague to choose.
  return (
    <FormScrollView style={styles.form}>
      <PresetTextInput
        label="Task description"
        testID="Task description"
        multiline
        autoCapitalize="sentences"
        autoFocus={!description}
        disabled={isSaving}
        showPlaceholderWhenDisabled={false}
        value={description}
        onChangeText={form.handleChange('description')}
        onFocus={onDescriptionFocus}
      />
      <ClickableTextInput
        label="Due date"
        testID="Due date"
        icon="chevron-down"
        iconColor={Colors.GREY._TWO}
        disabled={isSaving}
        showPlaceholderWhenDisabled={false}
        value={dueDateText(dueDate)}
        onPress={onDueDatePress}
      />
      {canAssign ? <AssigneeRow assignee={assignee} disabled={isSaving} onPress={onAssigneePress} /> : null}
      <ConnectToProject
        workspaceId={project?.id}
        projectName={project?.name}
        disabled={isSaving}
        onPress={onProjectPress}
        onDismiss={onProjectRemove}
      />
      <PaperText style={[Typography.body14, styles.hint]}>
        Tasks assigned to a project will be visible to all team members in that workspace. Tasks that are not assigned
        to a project are private tasks that only you can view.
      </PaperText>
    </FormScrollView>
  );
}

const styles = StyleSheet.create({
  form: {gap: 8},
  hint: {color: Colors.GREY._TWO},
});
