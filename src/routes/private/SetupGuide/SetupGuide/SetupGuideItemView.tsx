/*
 * Renders one step of the setup guide as a pressable row with its icon, name and state. A done
 * step is greyed and struck through but can still be pressed.
 */
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface SetupGuideItemViewProps {
  item: {type: string; displayName: string; icon: string};
  onPress(type: string): void;
  style?: StyleProp<ViewStyle>;
}

export function SetupGuideItemView({item: {type, displayName, icon}, onPress, style}: SetupGuideItemViewProps) {
  // Read afresh on each render, with no subscription here. The mark only changes because the
  // parent renders again after an update event; wrapping this component in memo would leave it
  // outdated, as its props can stay the same.
  const isDone = SetupGuideController.isItemChecked(type);
  // The label says "done" in words, since the strike-through and the icon are only visual.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isDone ? `${displayName}, done` : displayName}
      onPress={() => onPress(type)}
      style={({pressed}) => [styles.row, style, pressed && styles.pressed]}
    >
      <Icon name={icon} color={isDone ? Colors.GREY._THREE : Colors.GREY._TWO} />
      <PaperText numberOfLines={1} style={[Typography.body16, styles.name, isDone && styles.done]}>
        {displayName}
      </PaperText>
      <Icon name={isDone ? 'step-done' : 'step-open'} color={isDone ? Colors.BLUE._THREE : Colors.GREY._FOUR} />
    </Pressable>
  );
}

/**
 * The flexible name takes up the free width, which pushes the state icon to the end of the row.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 64, marginHorizontal: 15},
  pressed: {opacity: 0.6},
  name: {flex: 1},
  done: {color: Colors.GREY._THREE, textDecorationLine: 'line-through'},
});
