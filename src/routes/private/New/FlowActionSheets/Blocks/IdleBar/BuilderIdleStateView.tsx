/*
 * Draws the bar with the page navigator, Preview and More, plus Undo and Redo when `isUndoRedo` is
 * set. The state comes from `builder` and is only read here. The navigator, Undo and Redo send
 * commands to the web view, while Preview and More go to the screen through `onScreenEvents`.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {SmartFileBuilderData} from '@/stores/SmartFileBuilderStore';
import type {BuilderSheetContext} from '../../builderSheet';
import {InvalidMarkIcon} from '../../Controls/InvalidMarkIcon';
import {trackAction} from '../../track';

/**
 * Only asks the web view for the pages; the command's answer isn't handled here.
 */
function showPages() {
  trackAction('pages shortcut');
  injectJavaScript(FlowBuilderCommands.getPages());
}

interface BuilderIdleStateViewProps extends Pick<BuilderSheetContext, 'onScreenEvents'> {
  builder: Readonly<SmartFileBuilderData>;
}

/**
 * The fields are read from `builder` inside the observed function, so a change to one of them
 * renders the bar again. Reading them in a parent and passing plain values would move that
 * tracking to the parent.
 */
export const BuilderIdleStateView = observer(function BuilderIdleStateView({
  builder: {pages, selectedPage, isUndoRedo, actionsStack, isFlowValidationCheckPassed},
  onScreenEvents,
}: BuilderIdleStateViewProps) {
  // An empty title is filtered out of the accessibility label: “Terms” gives “Pages, Terms”, and
  // no title gives just “Pages”.
  const title = selectedPage?.title ?? '';
  // Turns the index into a number that counts from one: the third page has index 2 and shows 3. If
  // the selected page isn't in the list, `findIndex` gives -1 and the sum is 0, which `number ||
  // 1` below shows as 1.
  const number = pages.findIndex(({page_id}) => page_id === selectedPage?.page_id) + 1;

  // Undo and Redo take the room of the title: with `isUndoRedo`, the title is hidden, the
  // navigator no longer stretches and the bar asks for more width. Without an `actionsStack`, both
  // buttons are disabled.
  return (
    <View style={[styles.bar, isUndoRedo && styles.full]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={['Pages', title].filter(Boolean).join(', ')}
        onPress={showPages}
        style={({pressed}) => [styles.pages, !isUndoRedo && styles.wide, pressed && styles.pressed]}
        testID={TestIds.FLOW.BUILDER._PAGES_NAVIGATOR}
      >
        <View>
          <Icon name="pages" size={28} color={Colors.BLACK._TWO} />
          <PaperText allowFontScaling={false} style={[Typography.emphasis12, styles.number]}>
            {number || 1}
          </PaperText>
          <InvalidMarkIcon isValid={isFlowValidationCheckPassed} containerStyle={styles.mark} />
        </View>
        {isUndoRedo ? null : (
          <PaperText numberOfLines={1} style={[Typography.title16, styles.title]}>
            {title}
          </PaperText>
        )}
      </Pressable>
      <BarButton
        icon="eye"
        label="Preview"
        onPress={() => onScreenEvents.onPreviewPress()}
        testID={TestIds.FLOW.BUILDER._PREVIEW_FLOW_BUTTON}
      />
      <BarButton
        icon="dots"
        label="More"
        onPress={() => onScreenEvents.onThreeDotsPress()}
        testID={TestIds.FLOW.BUILDER._THREE_DOTS_FLOW_BUTTON}
      />
      {isUndoRedo ? (
        <>
          <View style={styles.rule} />
          <BarButton
            icon="undo"
            label="Undo"
            disabled={!actionsStack?.isUndoAvailable}
            onPress={() => injectJavaScript(FlowBuilderCommands.flowUndoAction())}
          />
          <BarButton
            icon="redo"
            label="Redo"
            disabled={!actionsStack?.isRedoAvailable}
            onPress={() => injectJavaScript(FlowBuilderCommands.flowRedoAction())}
          />
        </>
      ) : null}
    </View>
  );
});

/**
 * `label` is never drawn. It is what a screen reader announces, since the button shows only an
 * icon.
 */
interface BarButtonProps {
  icon: string;
  label: string;
  disabled?: boolean;
  onPress(): void;
  testID?: string;
}

/**
 * A disabled button ignores presses, and its icon turns grey to show it.
 */
const BarButton = ({icon, label, disabled, onPress, testID}: BarButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={disabled}
    onPress={onPress}
    style={({pressed}) => [styles.button, pressed && styles.pressed]}
    testID={testID}
  >
    <Icon name={icon} color={disabled ? Colors.GREY._ONE : Colors.BLACK._TWO} />
  </Pressable>
);

/**
 * The basis of 140 is the room for the bar without a title: 8 of padding, 44 for the navigator and
 * two buttons of 44. With Undo and Redo the basis is 200, and the four buttons may shrink to 28
 * each: 8 + 44 + 4 × 28 + 1 for the rule makes 165, which still fits. Changing a width here shifts
 * the point at which the round button wraps.
 */
const styles = StyleSheet.create({
  // If there isn't enough room for this bar next to the round button, the button moves above it.
  bar: {
    flexBasis: 140,
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    paddingHorizontal: 4,
    borderRadius: 10,
    backgroundColor: Colors.WHITE._THREE,
    boxShadow: '0 4px 16px rgba(0, 18, 71, 0.16)',
  },
  full: {flexBasis: 200},
  pages: {flexDirection: 'row', alignItems: 'center', gap: 10, minWidth: 44, height: 56, paddingHorizontal: 8},
  wide: {flex: 1},
  number: {position: 'absolute', left: 4, top: 8, width: 16, textAlign: 'center'},
  mark: {position: 'absolute', left: -6, top: -4},
  title: {flexShrink: 1},
  button: {alignItems: 'center', justifyContent: 'center', width: 44, minWidth: 28, flexShrink: 1, height: 56},
  pressed: {opacity: 0.6},
  rule: {width: 1, height: 24, backgroundColor: Colors.GREY._FOUR},
});
