/*
 * Offers four ways to move a block within its page and sends the chosen one to the web view as a
 * command. Each row's callback is wrapped by `answer`, which also closes the sheet. The move
 * itself happens in the web view; nothing is reordered here.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {trackAction} from '../../track';

/**
 * `direction` tells which way the block goes, and `isToFirstLast` whether it goes all the way or
 * by one place. So 'bottom' with false moves it one block down, and 'bottom' with true moves it to
 * the end. `action` is tracked and is also the React key of the row, so it has to be unique.
 */
const ways = [
  {text: 'Move to the very top', icon: 'move-top', action: 'move to top', direction: 'top', isToFirstLast: true},
  {text: 'Move one block up', icon: 'move-up', action: 'move up', direction: 'top', isToFirstLast: false},
  {text: 'Move one block down', icon: 'move-down', action: 'move down', direction: 'bottom', isToFirstLast: false},
  {
    text: 'Move to the very bottom',
    icon: 'move-bottom',
    action: 'move to bottom',
    direction: 'bottom',
    isToFirstLast: true,
  },
] as const;

interface MoveProps {
  block: ReportedBlock;
  /** Returns to the sheet of the block. */
  onClose(): void;
}

export function Move({block, onClose}: MoveProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // All four rows share this one guard, so a quick second tap, even on another row, doesn't send a
  // second move.
  const answer = useSinglePress(close);
  // Serves as both the heading and the accessibility label. A block named “Image” gives “Move
  // Image”; without a name, only the word “Move” and a space remain.
  const title = `Move ${block.block_name ?? ''}`;

  // Doesn't close the sheet itself, because `answer` takes care of that.
  const move = ({action, direction, isToFirstLast}: (typeof ways)[number]) => {
    trackAction('move block', {type: block.type, action});
    // Names the block by its id, so the command carries its own target.
    injectJavaScript(FlowBuilderCommands.moveBlock(block.block_id, direction, isToFirstLast));
  };
  return (
    <UltraActionSheet actionSheetRef={actionSheetRef} accessibilityLabel={title} onClose={onClose}>
      <View style={styles.body}>
        <Header isBigHeader style={styles.header}>
          {title}
        </Header>
        {ways.map(way => (
          <IconText key={way.action} icon={way.icon} text={way.text} onPress={answer(() => move(way))} />
        ))}
      </View>
    </UltraActionSheet>
  );
}

const IconText = ({icon, text, onPress}: {icon: string; text: string; onPress(): void}) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    <Icon name={icon} color={Colors.GREY._TWO} />
    <PaperText style={Typography.body18}>{text}</PaperText>
  </Pressable>
);

const styles = StyleSheet.create({
  body: {paddingBottom: 24},
  header: {paddingHorizontal: 14},
  row: {flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 50, paddingHorizontal: 14},
  pressed: {backgroundColor: Colors.BLUE._THREE_OPACITY_08},
});
