/*
 * Draws the strip of one or two buttons at the bottom of a file's screen. Without a button it
 * draws nothing, so no empty strip with a border remains.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';

export interface FileButton {
  text: string;
  onPress(): void;
}

interface FileButtonsProps {
  left?: FileButton;
  right?: FileButton;
  disabled?: boolean;
}

export function FileButtons({left, right, disabled}: FileButtonsProps) {
  if (!left && !right) return null;
  // Two buttons share the row at medium size, and a single one is large. `disabled` applies to
  // both.
  const size = left && right ? 'medium' : 'large';
  return (
    <View style={styles.strip}>
      {left ? <QNActionButton {...left} size={size} theme="secondary" disabled={disabled} /> : null}
      {right ? <QNActionButton {...right} size={size} disabled={disabled} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 68,
    paddingHorizontal: 14,
    borderTopWidth: 1,
    borderTopColor: Colors.GREY._ONE,
    backgroundColor: Colors.WHITE._ONE,
  },
});
