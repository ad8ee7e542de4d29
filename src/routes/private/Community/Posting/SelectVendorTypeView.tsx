/*
 * Shows a searchable list of creative or company types and lets the member choose from it. There
 * are two modes. With specialFunction, the first tap hands over one type and closes the screen.
 * Without it, taps change a local selection, which DONE sends as an event to the screens that
 * listen for it. The search text only filters the list and leaves the selection as it is.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import type {CreativeTag} from '@/controllers/Community/creativeTags';
import {tagOfType} from '@/controllers/Community/creativeTags';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {showAlert} from '@/platform/dialogs';
import {QNGradientButtonWrapper} from '@/src/app/Components/buttons/QNGradientButtonWrapper';
import {VendorTypeSelectionListView} from '@/src/app/Components/domain/VendorTypeSelectionListView';
import {VendorTypeView} from '@/src/app/Components/domain/VendorTypeView';
import {Icon} from '@/src/app/Components/images/Icon';
import {SearchBox} from '@/src/app/Components/lists/search/SearchBox';
import {VirtualList} from '@/src/app/Components/lists/VirtualList';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {useCloseScreen} from '@/src/app/Components/screens/useCloseScreen';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {COMPANY_TYPE_CHOICES, vendorTypesFor} from './vendorTypeChoices';

interface SelectVendorTypeProps {
  componentId: string;
  /** The types that are selected when the screen opens. */
  data: readonly CreativeTag[];
  placeholderText?: string;
  /** Company types instead of creative ones. */
  enumType?: 'COMPANY_TYPES';
  /** Lets the member choose only one type. This function gets the tapped type, and then the screen closes. */
  specialFunction?(tag: CreativeTag): void;
  /**
   * Limits the selection when several types can be chosen. Without it there is no limit.
   */
  maxSelection?: number;
  /**
   * Takes the place of the tags while nothing is selected.
   */
  noSelectionText?: string;
  /**
   * Disables DONE while nothing is selected. By default, an empty selection can be sent as well.
   */
  isDisabledOnZero?: boolean;
  /** The name of the analytics event for a tap on a type. */
  analyticsUnique?: string;
}

const page = 'opps_tag_creatives';
/**
 * Offered when the search finds nothing. It goes through toggle like the types in the list, so the
 * limit applies to it too.
 */
const OTHER = tagOfType('other');

/** DONE sends the selection as an event. If the member leaves in another way, the selection is discarded. */
export function SelectVendorTypeView({
  componentId,
  data,
  placeholderText = 'Search creative types',
  enumType,
  specialFunction,
  maxSelection = Number.POSITIVE_INFINITY,
  noSelectionText,
  isDisabledOnZero = false,
  analyticsUnique = 'no_unique_toggle_vendor_select',
}: SelectVendorTypeProps) {
  const [text, setText] = useState('');
  // The data prop is read on the first render only, and later changes to it don't alter the
  // selection. Each change creates a new array, so the array of the caller stays untouched.
  const [selected, setSelected] = useState(data);
  const {close} = useCloseScreen(componentId);
  useNavigationScreen(
    componentId,
    {mainEvent: 'load', eventName: 'tag_creatives', pageName: 'Select Vendor Type View', props: {page}},
    close,
    buttonId => buttonId === Screens.COMMUNITY.SELECT_VENDOR_TYPE._BACK && close?.(),
  );
  // Tags are compared by type and not by object, so a tag from the caller matches the row of the
  // same type even if they are two different objects.
  const chosen = new Set(selected.map(({type}) => type));

  // Runs for a tap on a row, for the "Other" offer and for each tag that is removed from the bar
  // above the list.
  const toggle = (tag: CreativeTag) => {
    // In this mode the selection isn't changed and no tap is tracked. The function gets the tag
    // before the screen closes.
    if (specialFunction) {
      specialFunction(tag);
      return close?.();
    }
    const isNew = !chosen.has(tag.type);
    // The limit stops additions only. With a maximum of 5 and five tags selected, a tap on a sixth
    // type shows the alert, while a tap on a selected one still removes it and leaves four.
    if (isNew && selected.length >= maxSelection) {
      const reason = `To avoid SPAM, we only allow ${maxSelection} tags per opportunity.`;
      const way = 'Please unselect a tag and then select a replacement.';
      showAlert(`Unable to Add ${tag.displayName} Tag`, `${reason} ${way}`, [{text: 'OK'}]);
      return;
    }
    // Tracked after the limit check, so a refused tap isn't counted. The value of new_state is
    // true for an added tag and false for a removed one.
    const properties = {page, vendor_type: tag.type, new_state: isNew};
    QNAnalyticsController.newTrackWithProperties('tap', analyticsUnique, properties);
    // A new tag goes to the end, so the selection keeps the order in which the types were tapped.
    setSelected(isNew ? [...selected, tag] : selected.filter(({type}) => type !== tag.type));
  };

  const finish = () => {
    // The event carries the whole selection, not the difference, and a listener can replace its
    // own tags with it. It's emitted before the screen closes.
    void AppEventBus.asyncEmit(EVENT.CREATE_OPPORTUNITY.VENDOR_TYPE._REFRESH, selected);
    close?.();
  };

  // The bar reports the tags that are left after a removal. The missing ones are worked out from
  // that and passed to toggle, so a removal there is tracked like a tap in the list. The bar and
  // DONE are left out when only one type can be chosen, as the tap already finishes the choice.
  return (
    <View style={[styles.screen, !specialFunction && styles.withoutBar]}>
      <SearchBox value={text} placeholder={placeholderText} autoFocus={false} onChangeText={setText} />
      {specialFunction ? null : (
        <View style={styles.selection}>
          {selected.length ? (
            <VendorTypeSelectionListView
              selectedCreativeTypes={selected}
              updateSelected={left => selected.filter(tag => !left.includes(tag)).forEach(toggle)}
            />
          ) : (
            <PaperText style={[Typography.body16, styles.hint]}>{noSelectionText}</PaperText>
          )}
        </View>
      )}
      <VirtualList
        data={vendorTypesFor(text, enumType && COMPANY_TYPE_CHOICES)}
        keyExtractor={({type, displayName}) => `${type} ${displayName}`}
        renderItem={({item}) => (
          <Pressable
            accessibilityRole={specialFunction ? 'radio' : 'checkbox'}
            aria-checked={chosen.has(item.type)}
            onPress={() => toggle(item)}
            style={({pressed}) => [styles.row, pressed && styles.pressed]}
          >
            <PaperText style={[Typography.body22, !chosen.has(item.type) && styles.grey]}>{item.displayName}</PaperText>
            {chosen.has(item.type) ? <Icon name="check" color={Colors._QUILLNEST} /> : null}
          </Pressable>
        )}
        ListEmptyComponent={
          <View style={styles.nothing}>
            <PaperText style={[Typography.emphasis22, styles.bold]}>No matching results</PaperText>
            <PaperText style={Typography.body16}>Choose “Other” instead</PaperText>
            <VendorTypeView text={OTHER.displayName} onPress={() => toggle(OTHER)} />
          </View>
        }
        contentContainerStyle={styles.list}
        style={styles.fill}
      />
      {specialFunction ? null : (
        <QNGradientButtonWrapper
          buttonText="DONE"
          isEnabled={!isDisabledOnZero || selected.length > 0}
          onPress={finish}
        />
      )}
      <KeyboardSpacer />
    </View>
  );
}

/**
 * The list fills the space that the fixed parts leave, which keeps DONE at the bottom even when
 * there are few results.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  withoutBar: {paddingTop: 12},
  selection: {height: 58, justifyContent: 'center', borderBottomWidth: 1, borderBottomColor: Colors.GREY._ONE},
  hint: {marginHorizontal: 14, color: Colors.GREY._TWO},
  fill: {flex: 1},
  list: {paddingVertical: 16},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: 14,
  },
  pressed: {opacity: 0.6},
  grey: {color: Colors.GREY._TWO},
  nothing: {alignItems: 'center', gap: 12, paddingTop: 47},
  bold: {fontWeight: 'bold'},
});
