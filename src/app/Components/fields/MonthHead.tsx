import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface MonthHeadProps {
  title: string;
  /** `by` is 1 for the next month, and -1 for the previous one. */
  onTurn(by: number): void;
  /** What the arrows go to, for screen readers. */
  unit?: string;
}

/** In narrower windows a calendar shows only the first letters of the weekdays, because the names would overlap. */
export const NARROWEST_FOR_NAMES = 300;

export const MonthHead = ({title, onTurn, unit = 'month'}: MonthHeadProps) => (
  <View style={styles.head}>
    <Arrow label={`Previous ${unit}`} icon="back" onPress={() => onTurn(-1)} />
    <PaperText accessibilityRole="header" style={[Typography.title16, styles.title]}>
      {title}
    </PaperText>
    <Arrow label={`Next ${unit}`} icon="chevron-right" onPress={() => onTurn(1)} />
  </View>
);

const Arrow = ({label, icon, onPress}: {label: string; icon: string; onPress(): void}) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({pressed}) => [styles.arrow, pressed && styles.pressed]}
  >
    <Icon name={icon} color={Colors.BLACK._TWO} />
  </Pressable>
);

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {fontWeight: '500'},
  arrow: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
});
