import {Pressable, StyleSheet, View} from 'react-native';
import type {ReportedBlock} from '@/bridge/PageReports';
import {TBlockType} from '@/constants/BlockEnums';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

const {_TRASH, _VI} = TestIds.FLOW.BUILDER.TOOLBAR;

interface InnerViewProps {
  block: ReportedBlock;
  onClose(): void;
  /** The buttons for deleting and moving are only shown if their callback is set. */
  onDelete?(): void;
  onMove?(): void;
}

/** The header of a block's sheet. For a text block, it's the whole sheet. */
export const InnerView = ({block, onClose, onDelete, onMove}: InnerViewProps) => (
  <View style={styles.row}>
    <View style={styles.titleArea}>
      <PaperText numberOfLines={1} style={Typography.title18}>
        {block.block_name}
      </PaperText>
    </View>
    <HeadButton label="Delete" icon="trash" onPress={onDelete} testID={_TRASH} />
    <HeadButton label="Move" icon="move" onPress={onMove} />
    <View style={styles.room} />
    <HeadButton
      label="Done"
      icon={block.type === TBlockType.InvoiceServiceItemImageBlock ? undefined : 'check'}
      color={Colors.BLUE._THREE}
      onPress={onClose}
      testID={_VI}
    />
  </View>
);

interface HeadButtonProps {
  label: string;
  /** Without an icon, the button shows its label in capitals. */
  icon?: string;
  color?: string;
  onPress?(): void;
  testID?: string;
}

function HeadButton({label, icon, color = Colors.BLACK._TWO, onPress, testID}: HeadButtonProps) {
  if (!onPress) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => onPress()}
      style={({pressed}) => [styles.button, pressed && styles.pressed]}
      testID={testID}
    >
      {icon ? (
        <Icon name={icon} color={color} />
      ) : (
        <PaperText style={[Typography.title16, {color}]}>{label.toUpperCase()}</PaperText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: 4,
    backgroundColor: Colors.WHITE._ONE,
  },
  // Lies behind the buttons, so that the title is centred whatever their widths are.
  titleArea: {
    position: 'absolute',
    left: 100,
    right: 100,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  room: {flex: 1},
  button: {minWidth: 46, height: 48, paddingHorizontal: 10, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
});
