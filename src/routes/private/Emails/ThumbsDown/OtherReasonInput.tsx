/*
 * Collects a free-text reason and hands it to the caller only once it holds more than spaces. The
 * draft text and the error live here, and the caller decides what submitting and going back do.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {FlowActionSheetHeader} from '@/src/routes/private/New/FlowActionSheets/FlowActionSheetHeader';

export function OtherReasonInput({onSubmit, onBack}: {onSubmit(reason: string): void; onBack(): void}) {
  const [input, setInput] = useState('');
  const [error, setError] = useState('');

  const submit = () => {
    // Input of three spaces becomes '' here and shows the error, while ' too formal ' passes and
    // is handed over with its spaces.
    if (input.replaceAll(' ', '')) onSubmit(input);
    else setError('Your feedback makes each draft that much better. Thanks!');
  };

  return (
    <View style={styles.page}>
      <FlowActionSheetHeader title="Other" onBack={onBack} onSubmit={submit} />
      <View style={styles.field}>
        <PresetTextInput
          multiline
          numberOfLines={4}
          label="What do we need to improve?"
          placeholder="Add your feedback"
          value={input}
          error={error}
          onChangeText={text => {
            // Typing clears the error, so it stays only until the next edit.
            setInput(text);
            setError('');
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({page: {paddingBottom: 14}, field: {paddingHorizontal: 14}});
