/*
 * One row of the saved items list: picture, name, price, where the item comes from, and its
 * description. The texts are worked out by helpers in invoiceItems, and this component just
 * decides which parts to show. A press hands the whole item to the parent.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {Icon} from '@/src/app/Components/images/Icon';
import {Thumbnail} from '@/src/app/Components/images/Thumbnail';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {descriptionOf, itemPrice, type SavedItem, saleOf} from './invoiceItems';

interface ListItemProps {
  /**
   * The picture is `package_image`, and `package_service_image` stands in if that is null or
   * undefined. An empty string isn't replaced, because the choice is made with `??`.
   */
  item: SavedItem;
  /** The item's position in its section. */
  index: number;
  /**
   * Gets the item and not its index, which is counted per section and so can't identify a row in
   * the whole list.
   */
  onPress(item: SavedItem): void;
}

/**
 * The count badge is left out for a missing count and for 0. The code uses a ternary with null and
 * not `&&`, which would leave a bare 0 outside a text element, and React Native throws on that.
 */
export function InvoiceServiceItemsListItem({item, index, onPress}: ListItemProps) {
  // Without a sale the row is labeled 'Package template' and gets the package icon. With a sale
  // the icon goes, and the place is shown, followed by the day if there is one.
  const sale = saleOf(item);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(item)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
      testID={`${TestIds.FLOW.BUILDER._IVNOICE_SERVICE_ITEMS_ES}${index}`}
    >
      <Thumbnail
        noImageText
        thumbnailData={item.package_image ?? item.package_service_image}
        customStyle={styles.picture}
      />
      <View style={styles.texts}>
        <View style={styles.line}>
          <PaperText numberOfLines={1} style={[Typography.emphasis16, styles.text]}>
            {item.name}
          </PaperText>
          <PaperText style={Typography.emphasis16}>{itemPrice(item)}</PaperText>
        </View>
        <View style={styles.line}>
          {sale ? null : <Icon name="package-16" color={Colors.GREY._TWO} />}
          <View style={styles.sale}>
            <PaperText numberOfLines={1} style={[Typography.body14, styles.place, styles.quiet]}>
              {sale?.place ?? 'Package template'}
            </PaperText>
            {sale?.day ? <PaperText style={[Typography.body14, styles.day, styles.quiet]}>{sale.day}</PaperText> : null}
          </View>
          {item.items_count ? (
            <PaperText style={[Typography.emphasis10, styles.count]}>{item.items_count} ITEMS</PaperText>
          ) : null}
        </View>
        <PaperText numberOfLines={1} style={[Typography.body14, styles.quiet]}>
          {descriptionOf(item)}
        </PaperText>
      </View>
    </Pressable>
  );
}

/**
 * `place` may shrink and `day` may not, so a long place is cut off while the day stays whole.
 * `text` and `sale` take the free width, which pushes the price and the count to the right edge.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingHorizontal: 14, paddingVertical: 12},
  pressed: {opacity: 0.6},
  picture: {width: 48, height: 48, backgroundColor: Colors.WHITE._THREE},
  texts: {flex: 1, gap: 3},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  text: {flex: 1},
  sale: {flex: 1, flexDirection: 'row'},
  place: {flexShrink: 1},
  day: {flexShrink: 0},
  quiet: {color: Colors.GREY._TWO},
  count: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: `0 1px 4px ${Colors.BLACK.SHADOW._FIVE}`,
    color: Colors.GREY._TWO,
  },
});
