/*
 * Draws pending and posted transactions as one list with headings and with rows for the empty,
 * loading and failed states. `activityFeedItems` decides which items there are and in which order,
 * and the code here maps them to views. The same item renderer serves a scrolling virtual list and
 * a plain column inside a page. A press on a transaction is tracked and opens its details sheet.
 */
import {observer} from 'mobx-react-lite';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Colors} from '@/constants/Colors';
import {NewBrandColors} from '@/constants/NewBrandColors';
import {TestIds} from '@/constants/TestIds';
import {showTransactionDetailsSheet} from '@/controllers/Finance/showTransactionDetailsSheet';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {LoadFailure} from '@/src/app/Components/lists/LoadFailure';
import {VirtualList} from '@/src/app/Components/lists/VirtualList';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {type Activity, activityFeedItems, type FeedItem, type TransactionItem} from './activityFeedItems';
import {LoadingTransactionView, TransactionView} from './TransactionView';

interface TransactionsListProps extends Activity {
  containerStyle?: StyleProp<ViewStyle>;
  /** If false, the list doesn't scroll itself, because it's inside a page that scrolls. */
  enableScroll?: boolean;
  /**
   * Called from the row that reports a failed load.
   */
  onRetry(): void;
}

/**
 * Lives outside the component, so rows get the same function on each render.
 */
function open({record}: TransactionItem) {
  QNAnalyticsController.newTrackWithProperties(
    ANALYTICS_EVENT_NAMES._ACTION,
    ANALYTICS_PAGES.TRANSACTIONS_FEED._TRANSACTION_CLICK,
  );
  void showTransactionDetailsSheet(record);
}

/**
 * A record's ID keeps its key stable when items are added above it, so IDs must not repeat between
 * pending and posted records. Headings and state rows have no ID and use their position.
 */
const keyOf = (item: FeedItem, index: number) => (item.type === 'transaction' ? item.record.id : `${index}`);

function drawing(item: FeedItem, index: number, onRetry: () => void) {
  switch (item.type) {
    case 'section':
      return (
        <PaperText accessibilityRole="header" style={styles.section}>
          {item.title}
        </PaperText>
      );
    case 'empty':
      return <PaperText style={styles.empty}>{item.text}</PaperText>;
    case 'loading':
      return <LoadingTransactionView />;
    case 'failed':
      return <LoadFailure text="Transactions could not be loaded" onRetry={onRetry} />;
    case 'transaction': {
      // The index counts headings as well, so a transaction right below the first heading gets 1,
      // not 0.
      const testID = `${TestIds.TRANSACTIONS_FEED._TRANSACTION_ITEM}${index}`;
      return <TransactionView item={item} testID={testID} onPress={open} />;
    }
  }
}

export const TransactionsList = observer(
  ({containerStyle, enableScroll = true, onRetry, ...activity}: TransactionsListProps) => {
    const items = activityFeedItems(activity);
    // A lone item is first and last at once and gets all four corners rounded. The key serves the
    // plain column, because the virtual list has `keyExtractor`.
    const renderItem = ({item, index}: {item: FeedItem; index: number}) => (
      <View
        key={keyOf(item, index)}
        style={[styles.item, index === 0 && styles.first, index === items.length - 1 && styles.last]}
      >
        {drawing(item, index, onRetry)}
      </View>
    );

    // The plain column mounts all items at once, so it suits short lists.
    return enableScroll ? (
      <VirtualList<FeedItem>
        data={items}
        keyExtractor={keyOf}
        renderItem={renderItem}
        contentContainerStyle={containerStyle}
      />
    ) : (
      <View style={containerStyle}>{items.map((item, index) => renderItem({item, index}))}</View>
    );
  },
);

const RADIUS = 8;

/**
 * `overflow: 'hidden'` cuts the backgrounds of headings and rows to the rounded corners, which
 * they would otherwise cover.
 */
const styles = StyleSheet.create({
  item: {backgroundColor: Colors.WHITE._ONE, overflow: 'hidden'},
  first: {borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS},
  last: {borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS},
  section: {
    ...Typography.emphasis14,
    paddingHorizontal: 16,
    paddingVertical: 8,
    color: NewBrandColors._OFF_BLACK._ONE,
    backgroundColor: Colors.GREY._ONE,
  },
  empty: {
    ...Typography.body14,
    padding: 16,
    color: Colors.GREY._TWO,
    borderBottomWidth: 1,
    borderColor: Colors.GREY._ONE,
  },
});
