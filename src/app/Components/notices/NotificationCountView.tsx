import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface NotificationCountViewProps {
  /** If this is 0, there is no badge. */
  count?: number;
  style?: StyleProp<ViewStyle>;
  notificationNumberStyle?: StyleProp<TextStyle>;
}

const MAX_COUNT = 99;

export function NotificationCountView({count, style, notificationNumberStyle}: NotificationCountViewProps) {
  if (!count) return null;
  return (
    <View style={[styles.badge, count > 9 && styles.wide, style]}>
      <PaperText style={[styles.number, notificationNumberStyle]}>
        {count > MAX_COUNT ? `${MAX_COUNT}+` : count}
      </PaperText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    minWidth: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    borderWidth: 2,
    borderColor: Colors.WHITE._ONE,
    backgroundColor: Colors._QUILLNEST_RED,
  },
  wide: {paddingHorizontal: 5},
  number: {fontSize: 12, lineHeight: 14, fontWeight: 'bold', textAlign: 'center', color: Colors.WHITE._ONE},
});
