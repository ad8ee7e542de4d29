/*
 * Shows saved items in sections, below a header with the search field and the filters. The view
 * controller hook holds the state, and both the header and the list read from its one result, so a
 * new term or filter in the header changes the list. A press on a row goes back to the same hook.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {LoadedSections} from '@/src/app/Components/lists/LoadedSections';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import emptyItems from '@/src/assets/illustrations/empty-items.svg';
import {InvoiceServiceItemsHeader} from './InvoiceServiceItemsHeader';
import {InvoiceServiceItemsListItem} from './InvoiceServiceItemsListItem';
import type {itemSections} from './invoiceItems';
import {
  type InvoiceServiceItemsProps,
  useInvoiceServiceItemsViewController,
} from './useInvoiceServiceItemsViewController';

/**
 * Derived from the return type of `itemSections`, so a change to the sections there is checked
 * here too.
 */
type ItemSection = ReturnType<typeof itemSections>[number];
/**
 * A row is a wrapper and not the bare saved item: `key` identifies it in the list, and `index`
 * goes to the row's test id.
 */
type ItemRow = ItemSection['data'][number];

const FIRST_ITEM = 'Add an item—once sent, it’s saved\nautomatically and ready for next time.';

export function InvoiceServiceItems(props: InvoiceServiceItemsProps) {
  // Call the hook once and pass the result down. A second call in the header would have a search
  // term of its own.
  const picker = useInvoiceServiceItemsViewController(props);
  // `term` also decides what an empty list shows. With a term the list stays blank, because the
  // header then says that nothing matches and offers to create the item.
  const {sections, status, reload, term} = picker;

  return (
    <View style={styles.screen}>
      <InvoiceServiceItemsHeader picker={picker} packageName={props.packageName} />
      <LoadedSections<ItemRow, ItemSection>
        data={sections}
        status={status}
        reload={reload}
        failureText="An error occurred loading items"
        empty={term ? null : <EmptyState picture={emptyItems} text={FIRST_ITEM} />}
        keyExtractor={({key}) => key}
        renderSectionHeader={({section}) => (
          <PaperText accessibilityRole="header" style={[Typography.subtitle14, styles.heading]}>
            {section.title}
          </PaperText>
        )}
        renderItem={({item: {item, index}}) => (
          <InvoiceServiceItemsListItem item={item} index={index} onPress={picker.onItemPressed} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  heading: {paddingHorizontal: 14, lineHeight: 44, color: Colors.GREY._TWO, backgroundColor: Colors.WHITE._ONE},
});
