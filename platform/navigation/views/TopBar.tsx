/*
 * Draws the top bar of a screen: buttons on the left, the title, buttons on the right. A centred
 * title needs sides of equal width, so the widths of the buttons are estimated from their options
 * and an empty view fills up the narrower side. Presses go to the tree together with the screen
 * and the button's id.
 */
import {StyleSheet, View} from 'react-native';
import type {Screen} from '@/platform/navigation/tree/Screen';
import {tree} from '@/platform/navigation/tree/tree';
import type {ButtonOptions} from '@/platform/navigation/types';
import {useInsets} from './insets';
import {LINE, TOP_BAR_HEIGHT} from './look';
import {TopBarButton} from './TopBarButton';
import {TopBarTitle} from './TopBarTitle';
import {useSubscribableValue} from './useSubscribableValue';

export function TopBar({screen}: {screen: Screen}) {
  const {topBar = {}} = useSubscribableValue(screen.options);
  const insets = useInsets();
  const {title, background, drawBehind, noBorder, elevation, rightButtons = []} = topBar;
  const {leftButtons} = screen;
  // A plain title is centred. A component is only centred if it asks for it.
  const isCentred = !title?.component || title.component.alignment === 'center';
  // An icon on the left counts 44. "Save" in size 16 on the right counts 20 + 0.69 * 16 * 4 =
  // 64.16. The view after the left side then gets 20.16, and the one before the right side 0. If
  // the title isn't centred, zeros switch off both these views and the minimum widths.
  const [leftWidth, rightWidth] = isCentred ? [widthOf(leftButtons), widthOf(rightButtons)] : [0, 0];

  // The id is also the key, so it must be unique among the buttons of one side.
  const draw = (buttons: ButtonOptions[]) =>
    buttons.map(button => (
      <TopBarButton
        key={button.id}
        button={button}
        componentId={screen.id}
        fontFamily={title?.fontFamily}
        onPress={id => tree.press(screen, id)}
      />
    ));

  // The top inset is added to the height and to the padding, so the buttons sit below the status
  // bar and keep the full `TOP_BAR_HEIGHT`.
  return (
    <View
      style={[
        styles.bar,
        drawBehind && styles.floating,
        !drawBehind && !noBorder && elevation !== 0 && styles.line,
        {height: TOP_BAR_HEIGHT + insets.top, paddingTop: insets.top, backgroundColor: background?.color},
      ]}
    >
      <View style={[styles.side, {minWidth: leftWidth}]}>{draw(leftButtons)}</View>
      <View style={[styles.balance, {width: Math.max(rightWidth - leftWidth, 0)}]} />
      <View style={[styles.title, isCentred && styles.centred]}>
        <TopBarTitle screen={screen} title={title} />
      </View>
      <View style={[styles.balance, {width: Math.max(leftWidth - rightWidth, 0)}]} />
      <View style={[styles.side, styles.right, {minWidth: rightWidth}]}>{draw(rightButtons)}</View>
    </View>
  );
}

/** An estimate, because nothing has been measured yet. */
const widthOf = (buttons: ButtonOptions[]) =>
  buttons.reduce(
    (width, {component, text = '', fontSize = 16}) =>
      width + (component ? 64 : Math.max(44, 20 + 0.69 * fontSize * text.length)),
    0,
  );

/**
 * The content comes after the bar and would be drawn over it without the `zIndex`. `floating`
 * takes the bar out of the layout, so that the content starts at the upper edge, and lets touches
 * between the buttons through.
 */
const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6, zIndex: 1},
  floating: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'},
  line: {borderBottomWidth: 1, borderBottomColor: LINE},
  side: {flexDirection: 'row', alignItems: 'center'},
  right: {justifyContent: 'flex-end'},
  // Makes both sides equally wide, so that the title is in the middle. If the space gets too small, this view shrinks
  // before the title is cut off.
  balance: {flexShrink: 100_000},
  title: {flexGrow: 1, flexShrink: 1, alignSelf: 'stretch', justifyContent: 'center', pointerEvents: 'box-none'},
  centred: {alignItems: 'center'},
});
