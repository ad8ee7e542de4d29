/*
 * Provides the sheet in which a day's entries are listed, whatever their type. The caller decides
 * through `renderItem` and `onItemPress` what a row looks like and what a tap does.
 * `useActionsUltraActionSheet` supplies the ref and the callbacks that tie `PagesActionSheet` to
 * the modal with this `componentId`.
 */
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {dateOfDay} from '@/core/date/dayKeys';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';

export interface DaySheetProps {
  componentId: string;
  /** `day`: "2027-05-12" */
  data: {day: string};
}

/**
 * Generic, so that the callbacks receive the caller's own item type. The `id` is used as the React
 * key, so it must be unique within `items`.
 */
interface Rows<Item extends {id: string}> extends DaySheetProps {
  title: string;
  items: readonly Item[];
  renderItem(item: Item): ReactNode;
  onItemPress(item: Item): void;
}

/** Lists the entries that the day's agenda combines in one line. A tap on an entry opens it and closes the sheet. */
export function DaySheet<Item extends {id: string}>({
  componentId,
  data,
  title,
  items,
  renderItem,
  onItemPress,
}: Rows<Item>) {
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: undefined,
    modalType: NavigationAdapter.ORDER._MODAL,
  });
  // `answer` is called during rendering and returns the press handler. The call of `onItemPress`
  // must therefore stay inside an arrow function, or it would run on each render.
  const answer = useSinglePress(providerProps.close);

  // With the title "All-day events" and the day "2027-05-12", the heading is "All-day events for
  // May 12, 2027".
  return (
    <PagesActionSheet
      title={`${title} for ${formatWithPattern(dateOfDay(data.day), 'MMM D, YYYY')}`}
      actionSheetRef={wrapperProps.actionSheetRef}
      onClose={wrapperProps.onClosed}
    >
      <View style={styles.rows}>
        {items.map(item => (
          <Pressable
            key={item.id}
            accessibilityRole="button"
            onPress={answer(() => onItemPress(item))}
            style={({pressed}) => [styles.row, pressed && styles.pressed]}
          >
            {renderItem(item)}
          </Pressable>
        ))}
      </View>
    </PagesActionSheet>
  );
}

const styles = StyleSheet.create({
  rows: {paddingBottom: 50},
  row: {minHeight: 56, justifyContent: 'center', paddingHorizontal: 14, backgroundColor: Colors.WHITE._ONE},
  pressed: {backgroundColor: Colors.WHITE._THREE},
});
