/*
 * Gives the shared action button the look of the pipeline's pages; its two styles follow the
 * spread, so they replace a caller's own.
 */
import {StyleSheet} from 'react-native';
import {QNActionButton, type QNActionButtonProps} from '@/src/app/Components/buttons/QNActionButton';

export const StageButton = (props: QNActionButtonProps) => (
  <QNActionButton {...props} customContainerStyle={styles.button} customTextStyle={styles.text} />
);

const styles = StyleSheet.create({
  button: {width: 'auto', height: 48, marginTop: 30, paddingHorizontal: 18, borderRadius: 3},
  text: {fontSize: 20, lineHeight: 24, fontWeight: 'bold'},
});
