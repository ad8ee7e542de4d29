/*
 * Draws one tile of the tools grid, with an icon, a label of one line, a notification count and,
 * for new tools, a badge. Three tiles share a row, so the width follows the window and is computed
 * again when that changes. The pressed state of the `Pressable` recolours the card and its
 * content.
 */
import {Pressable, StyleSheet, useWindowDimensions, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import type {ToolsGridItem} from '@/controllers/Tools/ToolsGrid';
import {Icon} from '@/src/app/Components/images/Icon';
import {NewBadge} from '@/src/app/Components/notices/NewBadge';
import {NotificationCountView} from '@/src/app/Components/notices/NotificationCountView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export function GridItem({item: {text, icon, notifications, isNew, onPress}}: {item: ToolsGridItem}) {
  const {width} = useWindowDimensions();
  const isNarrow = width < 360;
  // The 24 are the horizontal padding of 8 on both sides and the two gaps of 4 in the `tiles`
  // style of `Section`. With a width of 400 a tile gets 376 / 3 = 125, and the row takes 3 * 125 +
  // 24 = 399. Without rounding down, a fraction too much could push the third tile onto the next
  // row.
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={{width: Math.floor((width - 24) / 3)}}>
      {({pressed}) => (
        <View style={[styles.card, pressed && styles.pressed]}>
          <Icon name={icon} color={pressed ? Colors.GREY._THREE : Colors.GREY._TWO} />
          <PaperText
            numberOfLines={1}
            style={[isNarrow ? Typography.body14 : Typography.body16, styles.text, pressed && styles.pressedText]}
          >
            {text}
          </PaperText>
          <NotificationCountView
            count={notifications}
            style={[styles.corner, styles.count, pressed && styles.pressedCount]}
            notificationNumberStyle={styles.number}
          />
          {isNew ? <NewBadge style={[styles.corner, isNarrow && styles.smallBadge]} /> : null}
        </View>
      )}
    </Pressable>
  );
}

/**
 * The count and the badge are taken out of the layout by `corner`, so they don't move the icon or
 * the label.
 */
const styles = StyleSheet.create({
  card: {
    height: SCREEN._IS_IPHONE_5 ? 90 : 110,
    alignItems: 'center',
    justifyContent: SCREEN._IS_IPHONE_5 ? 'center' : 'flex-start',
    paddingTop: SCREEN._IS_IPHONE_5 ? 0 : 32,
    gap: 8,
    borderRadius: 6,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: `0 2px 4px ${Colors.BLUE._ELEVEN_OPACITY_06}`,
  },
  pressed: {backgroundColor: Colors.BLUE._THREE_OPACITY_15},
  text: {textAlign: 'center'},
  pressedText: {color: Colors.GREY._TWO},
  corner: {position: 'absolute', top: 4, right: 4},
  smallBadge: {fontSize: 10, lineHeight: 14, paddingHorizontal: 4},
  count: {
    minWidth: 28,
    height: 28,
    borderRadius: 3,
    borderWidth: 0,
    backgroundColor: Colors.BLUE._THREE,
    boxShadow: `0 2px 4px ${Colors.BLUE._THREE_OPACITY_30}`,
  },
  pressedCount: {backgroundColor: Colors.BLUE._TEN},
  number: {fontSize: 18, lineHeight: 22},
});
