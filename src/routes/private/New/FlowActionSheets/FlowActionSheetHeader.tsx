/*
 * Draws the top row of a sheet: buttons on the left, a centred title and buttons on the right. Two
 * tables define the buttons, and each entry names the callback prop that makes it appear and that
 * it calls. The same `onBack` also serves Android's back button. With `hidden` set, a badge
 * replaces the whole left group, but Android's back button still calls `onBack`.
 */
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {InvoiceHiddenTypes} from '@/constants/InvoiceEnums';
import {Icon} from '@/src/app/Components/images/Icon';
import {useAndroidBackButton} from '@/src/app/Components/screens/useAndroidBackButton';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {Hidden} from './Hidden';

/** The buttons in their order on screen. A button is only shown if the sheet sets its callback. */
const LEFT = [
  {name: 'back', icon: 'back', label: 'Back', callback: 'onBack'},
  {name: 'close', icon: 'close', label: 'Close', callback: 'onClose'},
  {name: 'delete', icon: 'trash', label: 'Delete', callback: 'onDelete'},
  {name: 'move', icon: 'move', label: 'Move', callback: 'onMove'},
] as const;
/**
 * An entry without an icon shows its label as text. `as const` keeps the callback names as literal
 * types, from which the header's props are derived.
 */
const RIGHT = [
  {name: 'select', icon: 'check', label: 'Select', callback: 'onSelect'},
  {name: 'done', label: 'DONE', callback: 'onDone'},
  {name: 'save', label: 'SAVE', callback: 'onSave'},
  {name: 'submit', label: 'SUBMIT', callback: 'onSubmit'},
  {name: 'share', icon: 'share', label: 'Share', callback: 'onShare'},
] as const;

/**
 * A new table entry automatically becomes an optional callback prop of the header.
 */
type Action = (typeof LEFT)[number] | (typeof RIGHT)[number];

interface FlowActionSheetHeaderProps extends Partial<Record<Action['callback'], () => void>> {
  title?: string;
  titleElement?: ReactNode;
  /** Whether the invoice hides this field. A badge then says so in place of the buttons on the left. */
  hidden?: boolean;
  type?: string;
}

export function FlowActionSheetHeader({title, titleElement, hidden, type, ...callbacks}: FlowActionSheetHeaderProps) {
  const {onBack} = callbacks;
  // Returns true if there was an `onBack` to call, and false if the press wasn't used here.
  const goBack = useLatestCallback(() => {
    onBack?.();
    return !!onBack;
  });
  // Android's back button calls the newest handler. Without this one, the back button would close the whole sheet
  // instead of returning to the sheet's previous page.
  useAndroidBackButton(goBack);

  // Entries aren't filtered first: a callback that isn't set arrives as undefined, and
  // `ActionButton` then renders nothing.
  const buttons = (actions: readonly Action[], color: string) =>
    actions.map(action => (
      <ActionButton key={action.name} {...action} color={color} onPress={callbacks[action.callback]} />
    ));

  // Decides how much room the title leaves at both sides. One button of the minimum width ends at
  // 10 + 44 = 54, within the usual 76; two end at 98, which needs the 100 of `narrow`. The badge
  // counts as crowded too.
  const isCrowded = hidden || LEFT.filter(({callback}) => callbacks[callback]).length > 1;

  return (
    <View style={styles.row}>
      {title ? (
        <View style={[styles.titleArea, isCrowded && styles.narrow]}>
          <PaperText numberOfLines={1} style={[Typography.title18, styles.title]}>
            {title}
          </PaperText>
          {titleElement}
        </View>
      ) : null}
      <View style={styles.group}>
        {hidden ? <Hidden type={type ?? InvoiceHiddenTypes.None} /> : buttons(LEFT, Colors.GREY._TWO)}
      </View>
      <View style={[styles.group, styles.right]}>{buttons(RIGHT, Colors.BLUE._THREE)}</View>
    </View>
  );
}

interface ActionButtonProps {
  name: string;
  label: string;
  icon?: string;
  color: string;
  onPress?(): void;
}

/**
 * The label is read out even when an icon is shown in its place. The callback runs without the
 * press event, in line with its type.
 */
function ActionButton({name, label, icon, color, onPress}: ActionButtonProps) {
  if (!onPress) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => onPress()}
      style={({pressed}) => [styles.button, pressed && styles.pressed]}
      testID={name}
    >
      {icon ? <Icon name={icon} color={color} /> : <PaperText style={[Typography.title16, {color}]}>{label}</PaperText>}
    </Pressable>
  );
}

/**
 * The title area ignores touches, because it can overlap the button groups. Both groups have the
 * same minimum width, and `right` moves its buttons to the outer edge of theirs.
 */
const styles = StyleSheet.create({
  row: {height: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 10},
  group: {flexDirection: 'row', alignItems: 'center', minWidth: 100},
  right: {justifyContent: 'flex-end'},
  // Lies behind the buttons, so that the title is centred whatever their widths are.
  titleArea: {
    position: 'absolute',
    left: 76,
    right: 76,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  narrow: {left: 100, right: 100},
  title: {flexShrink: 1, fontWeight: '500', textAlign: 'center', color: Colors.BLACK._TWO},
  button: {minWidth: 44, height: 44, paddingHorizontal: 10, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
});
