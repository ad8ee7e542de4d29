/*
 * Lays out one company in the selection sheet: a logo or a plain coloured square, the name on one
 * line, and a notification count if there is one. The selected look and the press are left to
 * ChoiceRow.
 */
import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {CompanyRow} from '@/controllers/Company/CompanyViewController';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {NotificationCountView} from '@/src/app/Components/notices/NotificationCountView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface RowItemProps {
  item: CompanyRow;
  onPress(): void;
}

/**
 * A count of zero or undefined gives null. Writing count && instead would put a bare 0 inside a
 * view, which React Native rejects outside a text element.
 */
export const RowItem = ({item: {title, imageUrl, selected, count}, onPress}: RowItemProps) => (
  <ChoiceRow isSelected={selected} tickColor={null} onPress={onPress}>
    {imageUrl ? (
      <Image accessibilityLabel="" source={imageUrl} style={styles.icon} />
    ) : (
      <View style={[styles.icon, styles.noIcon]} />
    )}
    <PaperText numberOfLines={1} style={[Typography.body18, styles.name]}>
      {title}
    </PaperText>
    {count ? (
      <View style={styles.slot}>
        <NotificationCountView count={count} style={styles.count} notificationNumberStyle={styles.number} />
      </View>
    ) : null}
  </ChoiceRow>
);

/**
 * The name takes the free width, which pushes the 48-point count slot to the right edge.
 */
const styles = StyleSheet.create({
  icon: {width: 24, height: 24, borderRadius: 2},
  noIcon: {backgroundColor: Colors.BLUE._NAVY},
  name: {flex: 1},
  slot: {width: 48, alignItems: 'flex-end'},
  count: {minWidth: 28, height: 28, borderRadius: 14, borderWidth: 0},
  number: {fontSize: 18, lineHeight: 22},
});
