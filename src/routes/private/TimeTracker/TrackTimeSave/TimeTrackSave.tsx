/*
 * Draws the form for a time entry. The values, errors and changes go through the form object of
 * the hook, which also supplies the project and the finished cost line. While isLoading is true,
 * the fields are disabled and a spinner lies above them. Saving isn't started here but by a
 * navigation button that the hook handles.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {durationText} from '@/controllers/TimeTracker/duration';
import {filterAmountInput} from '@/core/common/parseAmount';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {ConnectToProject} from '@/src/app/Components/domain/ConnectToProject';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {PaperCheckbox} from '@/src/app/Components/fields/PaperCheckbox';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {FormScrollView} from '@/src/app/Components/screens/FormScrollView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {useTimeTrackSaveViewController} from './useTimeTrackSaveViewController';

/**
 * Removing the project changes the tracker and no React state, so the form relies on observer to
 * be redrawn.
 */
export const TimeTrackSave = observer(function TimeTrackSave({componentId}: {componentId: string}) {
  const {form, project, costLine, isLoading, onDurationPress, onDatePress, onProjectPress, onProjectRemove} =
    useTimeTrackSaveViewController(componentId);
  const {description, duration, hourlyRate, isBillable, dateCompleted} = form.values;
  // Errors stay hidden until the form counts as touched, so a new form doesn't open with messages
  // on its empty required fields.
  const errors = form.isTouched ? form.errors : {};

  // The rate is held without its dollar sign: 25.00 is shown as $25.00, and an empty rate stays
  // empty so that the placeholder can show. Edited text comes back with the sign and passes
  // through filterAmountInput before it is held. A press on the word Billable does the same as one
  // on the checkbox, and accessible={false} leaves the checkbox as the one control for screen
  // readers. A null duration is shown as empty, whereas 0 goes to durationText.
  return (
    <>
      <FormScrollView style={styles.form}>
        <PresetTextInput
          label="Description*"
          placeholder="e.g. assert production, meeting"
          autoFocus={!description}
          disabled={isLoading}
          showPlaceholderWhenDisabled={false}
          value={description}
          error={errors.description}
          onChangeText={form.handleChange('description')}
        />
        <ClickableTextInput
          label="Duration*"
          icon="chevron-down"
          iconColor={Colors.GREY._TWO}
          disabled={isLoading}
          showPlaceholderWhenDisabled={false}
          value={duration === null ? '' : durationText(duration)}
          error={errors.duration}
          onPress={onDurationPress}
        />
        <View style={styles.row}>
          <View style={styles.rate}>
            <PresetTextInput
              label="Hourly rate"
              placeholder="e.g. $25.00"
              inputMode="decimal"
              disabled={isLoading}
              showPlaceholderWhenDisabled={false}
              disableErrorView={!errors.hourlyRate}
              value={hourlyRate && `$${hourlyRate}`}
              error={errors.hourlyRate}
              onChangeText={text => form.setFieldValue('hourlyRate', filterAmountInput(text))}
            />
          </View>
          <Pressable
            accessible={false}
            disabled={isLoading}
            onPress={() => form.setFieldValue('isBillable', !isBillable)}
            style={styles.billable}
          >
            <PaperCheckbox
              accessibilityLabel="Billable"
              status={isBillable ? 'checked' : 'unchecked'}
              disabled={isLoading}
              onPress={() => form.setFieldValue('isBillable', !isBillable)}
            />
            <PaperText style={Typography.body16}>Billable</PaperText>
          </Pressable>
        </View>
        <PaperText style={[Typography.caption12, styles.cost]}>{costLine}</PaperText>
        <ConnectToProject
          workspaceId={project?.workspaceId}
          projectName={project?.eventName}
          disabled={isLoading}
          onPress={onProjectPress}
          onDismiss={onProjectRemove}
        />
        <ClickableTextInput
          label="Date completed*"
          icon="chevron-down"
          iconColor={Colors.GREY._TWO}
          disabled={isLoading}
          showPlaceholderWhenDisabled={false}
          value={formatWithPattern(dateCompleted, 'ddd MMM D, YYYY')}
          onPress={onDatePress}
        />
      </FormScrollView>
      {isLoading ? (
        <View style={[StyleSheet.absoluteFill, styles.progress]}>
          <Spinner size={64} />
        </View>
      ) : null}
    </>
  );
});

/**
 * The layer with the spinner lets touches through to the form, so it is the disabled fields, not
 * this layer, that prevent changes. The minimum height reserves room for the cost line, so the
 * fields below don't jump when it fills.
 */
const styles = StyleSheet.create({
  form: {gap: 8},
  progress: {alignItems: 'center', justifyContent: 'center', pointerEvents: 'none'},
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: 12},
  rate: {flex: 1},
  billable: {flexDirection: 'row', alignItems: 'center', height: 70, paddingRight: 8},
  cost: {minHeight: 15, color: Colors.GREY._TWO},
});
