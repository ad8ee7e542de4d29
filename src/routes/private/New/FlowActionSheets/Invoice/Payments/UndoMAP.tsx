/*
 * Asks for confirmation before a payment that was marked as paid is set back. The sheet itself
 * changes nothing: the button runs the onUndoMAP callback it was given, and closing the sheet
 * doesn't call it.
 */
import {StyleSheet, View} from 'react-native';
import {plainPrice} from '@/core/common/money';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {FlowActionSheet} from '../../FlowActionSheet';
import {useOverlaySheet} from '../../useOverlaySheet';

interface UndoMAPProps {
  componentId: string;
  /**
   * The amount appears only on the button. The isPublished flag selects the explanation and has no
   * effect on which callback runs.
   */
  data: {amount: number; isPublished: boolean; onUndoMAP(): void};
}

/**
 * Takes a single string, so it can emphasize words inside a sentence but can't wrap other
 * elements.
 */
const Strong = ({children}: {children: string}) => <PaperText style={styles.strong}>{children}</PaperText>;

export function UndoMAP({componentId, data: {amount, isPublished, onUndoMAP}}: UndoMAPProps) {
  const {sheetProps, close, answer} = useOverlaySheet(componentId);
  return (
    <FlowActionSheet {...sheetProps} withOverlay title="Undo mark as paid" callbacks={{onClose: close}}>
      <View style={styles.body}>
        {isPublished ? (
          <PaperText style={[Typography.body18, styles.text]}>
            This payment will be removed from{'\n'}
            <Strong>Payment</Strong> and <Strong>Reports.</Strong>
          </PaperText>
        ) : (
          <PaperText style={[Typography.body18, styles.text]}>
            The payment status will change{'\n'}back to upcoming.
          </PaperText>
        )}
        <QNActionButton size="large" text={`UNDO: ${plainPrice(amount)}`} onPress={answer(onUndoMAP)} />
      </View>
    </FlowActionSheet>
  );
}

const styles = StyleSheet.create({
  body: {paddingTop: 8, paddingBottom: 24, gap: 24},
  text: {textAlign: 'center'},
  strong: {fontWeight: 'bold'},
});
