/*
 * Renders the form for creating or editing a meeting: title, times, project and description. The
 * component holds no state of its own. `useEditableMeetingViewController` supplies the form and
 * the project handlers, the values flow down into the fields, and edits of texts and times go back
 * through `form.handleChange` under the field's name. There is no save button in this tree,
 * because the hook puts it into the top bar.
 */
import {StyleSheet} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {ConnectToProject} from '@/src/app/Components/domain/ConnectToProject';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {FormScrollView} from '@/src/app/Components/screens/FormScrollView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {MeetingSection} from './MeetingSection';
import {MeetingTimesFields} from './MeetingTimesFields';
import {type EditableMeetingProps, useEditableMeetingViewController} from './useEditableMeetingViewController';

export function EditableMeetingScreen(props: EditableMeetingProps) {
  const {form, canChangeProject, onProjectPress, onProjectRemove} = useEditableMeetingViewController(props);
  // `project` is an object even when none is connected: its IDs and name are then null. Among
  // these values, only `times` shows an error below its fields.
  const {title, times, project, description} = form.values;

  return (
    <FormScrollView>
      <PresetTextInput
        label="Title*"
        placeholder="E.g Brainstorming"
        returnKeyType="done"
        autoCapitalize="sentences"
        value={title}
        onChangeText={form.handleChange('title')}
      />
      <MeetingSection icon="calendar" title="DATE">
        <MeetingTimesFields times={times} error={form.errors.times} onChange={form.handleChange('times')} />
      </MeetingSection>
      <MeetingSection icon="note" title="DETAILS">
        <ConnectToProject
          workspaceId={project.workspaceId}
          projectName={project.eventName}
          disabled={!canChangeProject}
          onPress={onProjectPress}
          onDismiss={onProjectRemove}
        />
        <PaperText style={[Typography.body14, styles.hint]}>This will be visible to all invitees:</PaperText>
        <PresetTextInput
          label="Description"
          placeholder="Add instructions, an agenda, etc…"
          multiline
          autoCapitalize="sentences"
          style={styles.description}
          value={description}
          onChangeText={form.handleChange('description')}
        />
      </MeetingSection>
    </FormScrollView>
  );
}

/**
 * `SCREEN._HEIGHT` is read once, when the module loads. With a height of 800, the description can
 * grow from 120 to 800 / 2 - 40 = 360.
 */
const styles = StyleSheet.create({
  hint: {marginBottom: 4, color: Colors.GREY._TWO},
  description: {minHeight: 120, maxHeight: SCREEN._HEIGHT / 2 - 40},
});
