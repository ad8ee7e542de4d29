/*
 * Edits a draft of the member filter, made of a city and creative types, and hands it to the
 * caller when it is applied. While the member is in the city field, suggestions replace the list
 * of types, the apply button is hidden, and going back only ends the search. The draft lives in
 * this screen's state, so leaving without applying drops it. The exception is a draft that was
 * emptied: the back arrow applies it.
 */
import {sortBy} from 'es-toolkit/array/sortBy';
import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {SUPPORTED_CREATIVE_TYPES} from '@/constants/DomainConstants/SUPPORTED_CREATIVE_TYPES';
import {filterCount, type MemberFilter, toggled} from '@/controllers/Community/memberFilter';
import {type ChosenLocation, chosenLocation} from '@/controllers/Projects/chosenLocation';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {dismissKeyboard} from '@/platform/keyboard';
import {QNGradientButtonWrapper} from '@/src/app/Components/buttons/QNGradientButtonWrapper';
import {PaperTextInput} from '@/src/app/Components/fields/PaperTextInput';
import {PlaceSuggestions} from '@/src/app/Components/fields/places/PlaceSuggestions';
import {usePlaceSearch} from '@/src/app/Components/fields/places/usePlaceSearch';
import {Icon} from '@/src/app/Components/images/Icon';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface DiscoverFilterProps {
  componentId: string;
  data: {filter: MemberFilter; onSelectFilter(filter: MemberFilter): void};
}

/**
 * Sorted once, into a new array, so the order of the shared constant stays as it is.
 */
const TYPES = sortBy(SUPPORTED_CREATIVE_TYPES, ['displayName']);
const ANALYTICS = {mainEvent: 'load', eventName: 'filter_creatives', pageName: 'Discover Filter View'};

export function DiscoverFilter({componentId, data: {filter, onSelectFilter}}: DiscoverFilterProps) {
  // The given filter only sets the start values. Later changes to it don't reach the draft.
  const [types, setTypes] = useState(filter.types);
  const [place, setPlace] = useState<ChosenLocation | undefined>(filter.place);
  // Decides three things: what shows below the field, what going back does, and whether filters
  // are counted.
  const [isInField, setInField] = useState(false);

  // The field has no blur handler, so hiding the keyboard alone wouldn't end the search. Each way
  // out of the field goes through here.
  const leaveField = () => {
    setInField(false);
    dismissKeyboard();
  };

  // The callback uses `places` itself, which works because it runs only after the hook has
  // returned.
  const places = usePlaceSearch('city', filter.place?.name, found => {
    const chosen = chosenLocation(found);
    // A place without a usable location changes nothing, and the member stays in the search.
    if (!chosen) return;
    setPlace(chosen);
    places.setText(chosen.name);
    leaveField();
  });
  /** If the field is empty, removes the city. If the member hasn't chosen a suggestion, restores the previous city. */
  const endSearch = () => {
    // Typing doesn't change `place`. With Berlin chosen and "Ham" typed, Berlin comes back. A
    // field with only spaces counts as empty and removes it.
    const kept = places.text.trim() ? place : undefined;
    setPlace(kept);
    // Uses `kept`, because `place` still has its old value until the next render. Without a city,
    // loose text is cleared.
    places.setText(kept?.name ?? '');
    leaveField();
  };

  const close = () => NavigationAdapter.pop(componentId);
  useNavigationScreen(componentId, ANALYTICS, isInField ? endSearch : close);

  // Zero during a search, which hides the apply button while the suggestions show.
  const count = isInField ? 0 : filterCount({types, place});
  const apply = () => {
    QNAnalyticsController.newTrackWithProperties('action', 'apply_filters', {
      page: 'filter_creatives',
      'filtered_by_city?': place ? 'yes' : 'no',
      filtered_by_type: types.length,
    });
    // The caller gets the filter before the screen closes.
    onSelectFilter({types, place});
    close();
  };
  // Empties the draft only. The caller still has its old filter until the draft is applied.
  const reset = () => {
    setTypes([]);
    setPlace(undefined);
    places.setText('');
    leaveField();
  };
  // An empty draft has no apply button. So if the member came with filters and reset them, the
  // back arrow has to hand over the empty filter, or the old one would stay in force. If the draft
  // still has filters, the arrow drops the changes. During a search `count` is 0 too, but then the
  // arrow calls `endSearch`.
  const goBack = !count && filterCount(filter) ? apply : close;

  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Back"
          style={styles.action}
          onPress={isInField ? endSearch : goBack}
        >
          <Icon name="back" color={Colors.GREY._TWO} />
        </Pressable>
        <PaperText accessibilityRole="header" style={[Typography.title18, styles.title]}>
          Filter Results By
        </PaperText>
        <Pressable accessibilityRole="button" style={styles.action} onPress={reset}>
          <PaperText style={[Typography.title16, styles.reset]}>Reset</PaperText>
        </Pressable>
      </View>
      <PaperText style={[Typography.title18, styles.group]}>CITY</PaperText>
      <PaperTextInput
        mode="outlined"
        placeholder="Enter a city"
        accessibilityLabel="Enter a city"
        value={places.text}
        onChangeText={places.setText}
        onFocus={() => setInField(true)}
        autoCorrect={false}
        style={styles.field}
      />
      {isInField ? (
        <PlaceSuggestions {...places} />
      ) : (
        <>
          <PaperText style={[Typography.title18, styles.group]}>CREATIVE TYPE</PaperText>
          <ScrollView style={styles.types} contentContainerStyle={styles.end}>
            {TYPES.map(({type, displayName}) => (
              <TypeRow
                key={type}
                title={displayName}
                isSelected={types.includes(type)}
                onPress={() => setTypes(toggled(types, type))}
              />
            ))}
          </ScrollView>
        </>
      )}
      {count ? (
        <QNGradientButtonWrapper
          isFloating
          isEnabled
          buttonText={count === 1 ? 'APPLY 1 FILTER' : `APPLY ${count} FILTERS`}
          onPress={apply}
        />
      ) : null}
    </View>
  );
}

/**
 * The row has no state of its own. The screen holds the chosen types, and a tap asks it to toggle
 * this one.
 */
interface TypeRowProps {
  title: string;
  isSelected: boolean;
  onPress(): void;
}

/**
 * The check mark is only an icon, so the role and `aria-checked` tell screen readers whether the
 * type is chosen.
 */
const TypeRow = ({title, isSelected, onPress}: TypeRowProps) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={isSelected}
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    <PaperText numberOfLines={1} style={[Typography.body20, styles.type]}>
      {title}
    </PaperText>
    {isSelected ? <Icon name="check" color={Colors._QUILLNEST} /> : null}
  </Pressable>
);

/**
 * The padding at the end of the list lets the last type scroll clear of the floating button.
 * `action` gives the arrow and Reset a touch area at least 44 wide and 44 high.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  header: {flexDirection: 'row', alignItems: 'center', height: 56, paddingHorizontal: 14},
  action: {minWidth: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  title: {flex: 1, textAlign: 'center'},
  reset: {color: Colors._QUILLNEST},
  group: {marginTop: 12, marginBottom: 4, marginHorizontal: 14},
  field: {marginHorizontal: 14, marginVertical: 8},
  types: {flex: 1},
  end: {paddingBottom: 90},
  row: {flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: 14},
  pressed: {opacity: 0.6},
  type: {flex: 1, color: Colors.GREY._TWO},
});
