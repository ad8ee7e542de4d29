/*
 * The top of the item picker: a close button, the search field, and either filter tabs or a title
 * for adding a sub-item. It holds no state; what it shows and changes comes from `picker`. A typed
 * term adds an action to create an item of that name, whether or not saved items match. The "no
 * match" line needs a term and a loaded list without sections.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {InvoiceServiceItemsFilterBy} from '@/constants/InvoiceEnums';
import {TestIds} from '@/constants/TestIds';
import {PaperTextInput} from '@/src/app/Components/fields/PaperTextInput';
import {Icon} from '@/src/app/Components/images/Icon';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ListAction} from '../../Select/ListAction';
import type {useInvoiceServiceItemsViewController} from './useInvoiceServiceItemsViewController';

interface HeaderProps {
  /**
   * Taken from the hook's return type. The import is type-only, so it adds no dependency at run
   * time.
   */
  picker: ReturnType<typeof useInvoiceServiceItemsViewController>;
  /**
   * Used in the title for a sub-item. If it's missing or empty, the title reads "Add sub-item to
   * package".
   */
  packageName?: string;
}

/**
 * The order of these values is the order of the tabs, and their text, in capitals, is the label.
 * The bar under the tabs depends on this list as well: with four values it would be 25% wide, and
 * since translateX in percent counts the bar's own width, index 2 would move it by 200%, to the
 * middle of the row. `filter` must be one of these values, or `indexOf` gives -1 and the bar
 * leaves the row on the left.
 */
const filters = Object.values(InvoiceServiceItemsFilterBy);

export function InvoiceServiceItemsHeader({picker, packageName}: HeaderProps) {
  // `sections` is undefined until there is something loaded, so `sections?.length === 0` is false
  // then, and the "no match" line doesn't flash up before the first result.
  const {isSubItem, term, setTerm, sections, status, filter, setFilter} = picker;
  // True when a new load runs while earlier results are still there. On the first load there are
  // no sections yet, so this spinner stays away. Its box keeps a fixed width, so the search field
  // doesn't jump when the spinner comes and goes.
  const isSearching = status === 'loading' && !!sections;
  // One element for two places: next to the close button normally, or on a row of its own when the
  // title for a sub-item takes that space. Just one of the two is rendered at a time.
  const search = (
    <PaperTextInput
      autoFocus
      autoCorrect={false}
      accessibilityLabel="Type to search"
      placeholder="Type to search"
      clearButtonMode="while-editing"
      value={term}
      onChangeText={setTerm}
      style={styles.search}
      contentStyle={styles.term}
      testID={TestIds.FLOW.BUILDER.INVOICE.ES._SEARCH_INPUT}
    />
  );

  return (
    <View>
      <View style={styles.top}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          onPress={picker.close}
          style={({pressed}) => [styles.close, pressed && styles.pressed]}
        >
          <Icon name="close" color={Colors.GREY._TWO} />
        </Pressable>
        {isSubItem ? (
          <PaperText accessibilityRole="header" numberOfLines={1} style={[Typography.title18, styles.title]}>
            Add sub-item to {packageName || 'package'}
          </PaperText>
        ) : (
          search
        )}
        <View style={styles.progress}>{isSearching ? <Spinner size={20} color={Colors._QUILLNEST} /> : null}</View>
      </View>
      {isSubItem ? (
        <View style={styles.below}>{search}</View>
      ) : (
        <View accessibilityRole="tablist" style={styles.tabs}>
          {filters.map(one => (
            <Pressable
              key={one}
              accessibilityRole="tab"
              aria-selected={one === filter}
              onPress={() => setFilter(one)}
              style={styles.tab}
            >
              <PaperText style={[Typography.body14, styles.tabText]}>{one.toUpperCase()}</PaperText>
            </Pressable>
          ))}
          <View style={[styles.bar, {transform: [{translateX: `${filters.indexOf(filter) * 100}%`}]}]} />
        </View>
      )}
      {term && sections?.length === 0 ? (
        <PaperText style={[Typography.body16, styles.noMatch]}>No saved items match this search.</PaperText>
      ) : null}
      {term ? <ListAction label={`Create ${term}`} onPress={picker.onCreatePressed} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  top: {flexDirection: 'row', alignItems: 'center', paddingTop: 8, paddingRight: 14},
  close: {width: 52, height: 52, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  title: {flex: 1, textAlign: 'center'},
  search: {flex: 1},
  // This field has no label above its text. Without the padding for one, the text is level with the buttons next to it.
  term: {paddingTop: 0},
  progress: {width: 24, marginLeft: 14},
  below: {flexDirection: 'row', paddingHorizontal: 14},
  tabs: {flexDirection: 'row', borderBottomWidth: 1, borderColor: Colors.GREY._ONE},
  tab: {flex: 1, height: 44, alignItems: 'center', justifyContent: 'center'},
  tabText: {color: Colors.GREY._TWO},
  bar: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: `${100 / filters.length}%`,
    height: 3,
    backgroundColor: Colors.BLUE._THREE,
    transitionProperty: 'transform',
    transitionDuration: '150ms',
  },
  noMatch: {paddingHorizontal: 14, paddingVertical: 12, color: Colors.GREY._TWO},
});
