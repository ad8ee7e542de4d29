/*
 * Lists the suggestions of a place search and passes the tapped one to the lookup. Data, status
 * and actions come in as props shaped like the result of the search hook, so the list keeps no
 * state. The status decides what appears besides the rows: a message when a finished search has no
 * matches, or a retry after a failure.
 */
import type {ReactElement} from 'react';
import {FlatList, Pressable, type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {Icon} from '@/src/app/Components/images/Icon';
import {LoadFailure} from '@/src/app/Components/lists/LoadFailure';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {usePlaceSearch} from './usePlaceSearch';

interface PlaceSuggestionsProps extends ReturnType<typeof usePlaceSearch> {
  /**
   * The default text speaks of cities, so a search for other places needs its own.
   */
  emptyStateText?: string;
  resultStyle?: StyleProp<TextStyle>;
  header?: ReactElement | null;
}

/**
 * With "handled", the first tap on a row presses it even while the keyboard is open, instead of
 * only closing the keyboard. The empty message waits for 'ready', so it doesn't appear during
 * loading or after a failure. The failure notice is in the footer and therefore also shows below
 * suggestions that are still listed. `placeID` has to be unique, because it is the key of a row
 * and decides which one shows the spinner.
 */
export const PlaceSuggestions = ({
  suggestions,
  status,
  search,
  loadingId,
  lookUp,
  emptyStateText = 'No cities match that search',
  resultStyle,
  header,
}: PlaceSuggestionsProps) => (
  <FlatList
    data={suggestions}
    keyExtractor={({placeID}) => placeID}
    keyboardShouldPersistTaps="handled"
    renderItem={({item}) => (
      <PlaceRow
        text={item.fullText}
        textStyle={resultStyle}
        isLoading={loadingId === item.placeID}
        onPress={() => lookUp(item)}
      />
    )}
    ListHeaderComponent={header}
    ListEmptyComponent={
      status === 'ready' ? (
        <View style={styles.empty}>
          <Icon name="pin" size={48} color={Colors.GREY._THREE} />
          <PaperText style={[Typography.body20, styles.emptyText]}>{emptyStateText}</PaperText>
        </View>
      ) : null
    }
    ListFooterComponent={
      <>
        {suggestions.length && buildConfiguration.placesCredit ? (
          <PaperText style={[Typography.caption12, styles.credit]}>{buildConfiguration.placesCredit}</PaperText>
        ) : null}
        {status === 'failed' ? <LoadFailure text="Addresses could not be loaded" onRetry={search} /> : null}
      </>
    }
  />
);

interface PlaceRowProps {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Only adds the spinner. The row can still be pressed meanwhile.
   */
  isLoading?: boolean;
  onPress(): void;
}

/**
 * The text takes up the remaining width, which pushes the spinner to the right edge, and is cut
 * off after two lines.
 */
export const PlaceRow = ({text, textStyle, isLoading, onPress}: PlaceRowProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    <Icon name="pin" color={Colors.GREY._TWO} />
    <PaperText numberOfLines={2} style={[Typography.body16, styles.place, textStyle]}>
      {text}
    </PaperText>
    {isLoading ? <Spinner size={14} color={Colors.BLUE._THREE} /> : null}
  </Pressable>
);

/**
 * Rows have a minimum height instead of a fixed one, so that two lines of text or a larger
 * `textStyle` can make them grow.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingHorizontal: 14, paddingVertical: 8},
  pressed: {backgroundColor: Colors.WHITE._THREE},
  place: {flex: 1},
  credit: {paddingHorizontal: 14, paddingVertical: 8, textAlign: 'right', color: Colors.GREY._TWO},
  empty: {alignItems: 'center', gap: 44, padding: 32},
  emptyText: {textAlign: 'center', color: Colors.GREY._TWO},
});
