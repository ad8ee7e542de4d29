import {Image} from 'expo-image';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {CompanyRow} from '@/controllers/Company/CompanyViewController';
import {NotificationCountView} from '@/src/app/Components/NotificationCountView';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';

interface RowItemProps {
  item: CompanyRow;
  onPress(): void;
}

export const RowItem = ({item: {title, imageUrl, selected, count}, onPress}: RowItemProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={selected}
    onPress={onPress}
    style={({pressed}) => [styles.row, (selected || pressed) && styles.tinted]}
  >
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
  </Pressable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 50, gap: 12, paddingHorizontal: 14},
  tinted: {backgroundColor: Colors.BLUE._THREE_OPACITY_08},
  icon: {width: 24, height: 24, borderRadius: 2},
  noIcon: {backgroundColor: Colors.BLUE._NAVY},
  name: {flex: 1},
  slot: {width: 48, alignItems: 'flex-end'},
  count: {minWidth: 28, height: 28, borderRadius: 14, borderWidth: 0},
  number: {fontSize: 18, lineHeight: 22},
});
