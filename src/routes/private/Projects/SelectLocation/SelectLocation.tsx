import {useRef} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {EVERYWHERE} from '@/controllers/Projects/chosenLocation';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperTextInput} from '@/src/app/Components/fields/PaperTextInput';
import {PlaceRow, PlaceSuggestions} from '@/src/app/Components/fields/places/PlaceSuggestions';
import {useAutoFocus} from '@/src/app/Components/fields/useAutoFocus';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {type SelectLocationProps, useSelectLocationViewController} from './useSelectLocationViewController';

/** Finds a place by a part of its name and hands it back. */
export function SelectLocation(props: SelectLocationProps) {
  const {
    placeholderText = 'Enter a city',
    emptyStateText,
    smallNotifyText,
    everywhereEnabled,
    isConfirmed,
  } = props.data;
  const {places, choose, canConfirm, confirm} = useSelectLocationViewController(props);
  const field = useRef<TextInput>(null);
  useAutoFocus(field);

  return (
    <View style={styles.screen}>
      {isConfirmed ? <PaperText style={[Typography.title18, styles.heading]}>My company location</PaperText> : null}
      <PaperTextInput
        mode="outlined"
        ref={field}
        placeholder={placeholderText}
        accessibilityLabel={placeholderText}
        value={places.text}
        onChangeText={places.setText}
        autoCorrect={false}
        style={styles.field}
      />
      <View style={styles.places}>
        <PlaceSuggestions
          {...places}
          emptyStateText={emptyStateText}
          header={everywhereEnabled ? <PlaceRow text={EVERYWHERE.name} onPress={() => choose(EVERYWHERE)} /> : null}
        />
      </View>
      {smallNotifyText ? <PaperText style={[Typography.caption12, styles.notice]}>{smallNotifyText}</PaperText> : null}
      {isConfirmed ? (
        <QNActionButton
          size="large"
          text="DONE"
          disabled={!canConfirm}
          onPress={confirm}
          customContainerStyle={styles.done}
        />
      ) : null}
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  heading: {marginTop: 32, marginHorizontal: 14},
  field: {marginHorizontal: 14, marginVertical: 12},
  places: {flex: 1},
  notice: {padding: 12, textAlign: 'center', color: Colors.GREY._TWO},
  done: {width: 'auto', marginHorizontal: 14, marginBottom: 14},
});
