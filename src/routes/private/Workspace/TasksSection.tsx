/*
 * Renders a banner that opens the tasks and stands out when there are some. The count alone
 * selects the colours and decides whether a badge appears; the press is handed to the caller.
 */
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {Icon} from '@/src/app/Components/images/Icon';
import {CounterBadgeView} from '@/src/app/Components/notices/CounterBadgeView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface TasksSectionProps {
  /**
   * Left out, it is treated as 0.
   */
  count?: number;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

/**
 * The two looks need the same keys, since the component reads box, icon and chevron from whichever
 * was chosen.
 */
const BUSY = {box: Colors.BLUE._THREE_OPACITY_10, icon: Colors.BLUE._THREE, chevron: Colors.BLUE._TEN};
const CALM = {box: Colors.GREY._ONE, icon: Colors.GREY._TWO, chevron: Colors.GREY._THREE};
const countStyle = {backgroundColor: Colors.BLUE._THREE, color: Colors.WHITE._ONE};

export function TasksSection({count = 0, style, onPress}: TasksSectionProps) {
  // A count of 3 gives the blue look with a badge; 0 gives the grey look without one, and the
  // banner can still be pressed.
  const look = count ? BUSY : CALM;
  return (
    <View style={[styles.banner, style]}>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        testID={TestIds.PROJECT.VIEW._TASK_BANNER}
        style={({pressed}) => [styles.box, {backgroundColor: look.box}, pressed && styles.pressed]}
      >
        <Icon name="tasks" color={look.icon} />
        <View style={styles.texts}>
          <PaperText style={Typography.title16}>Tasks</PaperText>
          <PaperText style={[Typography.body14, styles.hint]}>Only visible to you & team members.</PaperText>
        </View>
        {count ? <CounterBadgeView count={count} countStyle={countStyle} /> : null}
        <Icon name="chevron-right-16" color={look.chevron} style={styles.chevron} />
      </Pressable>
    </View>
  );
}

/**
 * The pressed colour equals the banner's own, so the box seems to vanish under the finger. It has
 * to come after the look's colour in the style array to replace it. The texts take the free width,
 * which pushes badge and chevron to the right edge.
 */
const styles = StyleSheet.create({
  banner: {backgroundColor: Colors.WHITE._THREE},
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 10,
    marginHorizontal: 8,
    paddingVertical: 16,
    paddingLeft: 16,
    paddingRight: 12,
    borderRadius: 4,
  },
  pressed: {backgroundColor: Colors.WHITE._THREE},
  texts: {flex: 1, marginLeft: 12, gap: 6},
  hint: {color: Colors.GREY._TWO},
  chevron: {marginLeft: 4},
});
