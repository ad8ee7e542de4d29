/*
 * Lets the member search for a place and pick it from suggestions. The text, the suggestions and
 * the choice live in `useSelectLocationViewController`, and this component only lays them out.
 * Without `isConfirmed`, a picked location is final at once. With it, a heading and a DONE button
 * appear, and the pick counts only after the button is pressed.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {EVERYWHERE} from '@/controllers/Projects/chosenLocation';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {LargeSearchField} from '@/src/app/Components/fields/places/LargeSearchField';
import {PlaceRow, PlaceSuggestions} from '@/src/app/Components/fields/places/PlaceSuggestions';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {type SelectLocationProps, useSelectLocationViewController} from './useSelectLocationViewController';

export function SelectLocation(props: SelectLocationProps) {
  // The defaults apply only to options left undefined. `fontSize` and `lineHeight` have none and
  // are passed on to the field as they are.
  const {
    placeholderText = 'Enter a city',
    emptyStateText,
    smallNotifyText,
    everywhereEnabled,
    isConfirmed,
    fontSize,
    lineHeight,
    resultFontSize = 22,
    resultLineHeight = 26,
  } = props.data;
  const {field, isSearching, places, choose, canConfirm, confirm} = useSelectLocationViewController(props);
  // Shared by the suggestions and the `EVERYWHERE` row above them, so both look alike.
  const resultStyle = {fontSize: resultFontSize, lineHeight: resultLineHeight};

  // `EVERYWHERE` goes through the same `choose` as a found place. DONE is left out while
  // `isSearching` is true, and is disabled until the text matches a chosen location.
  return (
    <View style={styles.screen}>
      {isConfirmed ? <PaperText style={[Typography.title18, styles.heading]}>My company location</PaperText> : null}
      <LargeSearchField
        {...field}
        placeholder={placeholderText}
        value={places.text}
        fontSize={fontSize}
        lineHeight={lineHeight}
        onChangeText={places.setText}
      />
      <View style={styles.places}>
        <PlaceSuggestions
          {...places}
          emptyStateText={emptyStateText}
          resultStyle={resultStyle}
          header={
            everywhereEnabled ? (
              <PlaceRow text={EVERYWHERE.name} textStyle={resultStyle} onPress={() => choose(EVERYWHERE)} />
            ) : null
          }
        />
      </View>
      {smallNotifyText ? <PaperText style={[Typography.caption12, styles.notice]}>{smallNotifyText}</PaperText> : null}
      {isConfirmed && !isSearching ? (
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

/**
 * `places` takes the free height, which keeps the notice, the button and the keyboard spacer below
 * the list.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  heading: {marginTop: 32, marginHorizontal: 14},
  places: {flex: 1},
  notice: {padding: 12, textAlign: 'center', color: Colors.GREY._TWO},
  done: {width: 'auto', marginHorizontal: 14, marginBottom: 14},
});
