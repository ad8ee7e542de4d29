/*
 * Shows the name, type and lead source of a new project. The name is typed; the other two are
 * picked in choosers that open on a press and write the chosen label into the shared form.
 */
import {useRef} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {EventViewController} from '@/controllers/Projects/EventViewController';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {useAutoFocus} from '@/src/app/Components/fields/useAutoFocus';
import type {ProjectFormState} from './projectForm';

const {_PROJECT_NAME_INPUT_FEILD, _PROJECT_TYPE_INPUT_FEILD, _LEAD_SOURCE_INPUT_FEILD} = TestIds.PROJECT.CREATE;

export function ProjectDetailsSection({form}: {form: ProjectFormState}) {
  // An empty name is an error from the start, so `isTouched` holds the 'Required' texts back;
  // otherwise a fresh form would open with one.
  const {values, errors, isTouched, handleChange, setFieldValue} = form;
  const nameField = useRef<TextInput>(null);
  useAutoFocus(nameField);

  // A choice without a label sets the type to undefined, which formValidation then reports as
  // 'Required'.
  const handleProjectType = () =>
    EventViewController.newShowChooseProjectType(
      ({label}) => setFieldValue('projectType', label ?? undefined),
      {},
      values.projectType,
    );
  // The form holds null for no lead source, while the chooser is given undefined, hence the
  // conversion in both directions. The field takes no error, because the lead source is optional
  // and formValidation sets none for it.
  const handleLeadSource = () =>
    EventViewController.newShowChooseLeadSource(
      ({label}) => setFieldValue('leadSource', label ?? null),
      {},
      values.leadSource ?? undefined,
    );

  return (
    <View style={styles.fields}>
      <PresetTextInput
        inputRef={nameField}
        label="Project name*"
        placeholder="E.g. Olivia's Project"
        autoCapitalize="words"
        value={values.projectName}
        onChangeText={handleChange('projectName')}
        error={isTouched ? errors.projectName : undefined}
        testID={_PROJECT_NAME_INPUT_FEILD}
      />
      <ClickableTextInput
        label="Project type*"
        value={values.projectType}
        icon="chevron-down"
        iconColor={Colors.GREY._TWO}
        error={isTouched ? errors.projectType : undefined}
        onPress={handleProjectType}
        testID={_PROJECT_TYPE_INPUT_FEILD}
      />
      <ClickableTextInput
        label="Lead source"
        value={values.leadSource}
        icon="chevron-down"
        iconColor={Colors.GREY._TWO}
        onPress={handleLeadSource}
        testID={_LEAD_SOURCE_INPUT_FEILD}
      />
    </View>
  );
}

const styles = StyleSheet.create({fields: {gap: 8}});
