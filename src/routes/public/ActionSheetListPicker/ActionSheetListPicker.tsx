/*
 * Shows a sheet of rows to choose from, either as one flat list or in sections. The data supplies
 * the rows through functions, and the count of rows decides the height of the sheet. A tap goes
 * through choose from useChoiceSheet, which is given the row's callback instead of the row calling
 * it directly.
 */
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import type {ListPickerData, ListPickerRow} from '@/navigation/ListPickerData';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {SheetRow} from '@/src/app/Components/sheets/SheetRow';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useChoiceSheet} from '@/src/app/Components/sheets/useChoiceSheet';
import {Header} from '@/src/app/Components/texts/Header';

import {SectionHeaderItem} from './SectionHeaderItem';

interface ActionSheetListPickerProps {
  componentId: string;
  data: ListPickerData;
}

const HEIGHT = 0.9 * SCREEN._HEIGHT;
/** With no more rows than this, the sheet is only as high as its rows, so that a thumb can reach all of them. */
const FEW_ROWS = 10;

/**
 * The index keeps the keys of two rows with the same title apart, such as "Copy-0" and "Copy-1".
 */
const keyOf = ({title}: ListPickerRow, index: number) => `${title}-${index}`;

/** Each row has its own callback. */
export function ActionSheetListPicker({componentId, data}: ActionSheetListPickerProps) {
  const {title, isBigHeader, noFixedHeight, getSections, getData, type = NavigationAdapter.ORDER._MODAL} = data;
  const {actionSheetRef, choose, onClosed} = useChoiceSheet(componentId, data, type);

  // Sections take precedence: if getSections returns a list, even an empty one, getData isn't
  // called.
  const sections = getSections?.();
  const rows = sections ? undefined : getData?.();
  // Rows are counted across all sections. Sections of 4 and 6 rows make 10, so the sheet fits its
  // rows; with 5 and 6 it gets the fixed height. noFixedHeight skips the count.
  const isShort = noFixedHeight || (sections?.flatMap(section => section.data) ?? rows ?? []).length <= FEW_ROWS;

  const list = {
    keyExtractor: keyOf,
    // The callback gets the row's index, which in a sectioned list counts from the start of its
    // section.
    renderItem: ({item, index}: {item: ListPickerRow; index: number}) => (
      <SheetRow item={item} onPress={() => choose(() => item.callBack(index), item.opensNothing)} />
    ),
    ListFooterComponent: <View style={styles.foot} />,
    showsVerticalScrollIndicator: false,
  };

  return (
    <UltraActionSheet
      actionSheetRef={actionSheetRef}
      onClose={onClosed}
      height={isShort ? undefined : HEIGHT}
      HeaderComponent={
        title ? (
          <Header isBigHeader={isBigHeader} numberOfLines={2} style={styles.title}>
            {title}
          </Header>
        ) : (
          <View style={styles.noTitle} />
        )
      }
      sectionListProps={
        sections && {
          ...list,
          sections,
          // Headers here are at most a divider, so they scroll away with their rows.
          renderSectionHeader: ({section}) => <SectionHeaderItem hasDivider={section.hasDivider} />,
          stickySectionHeadersEnabled: false,
        }
      }
      flatListProps={rows && {...list, data: rows}}
    />
  );
}

const styles = StyleSheet.create({
  title: {marginHorizontal: 14},
  noTitle: {height: 24},
  foot: {height: SCREEN._IS_IPHONE_X ? 34 : 14},
});
