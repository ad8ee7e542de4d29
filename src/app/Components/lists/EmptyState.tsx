/*
 * Shows a centered message where content is missing: a picture, a title, a text and a button, from
 * top to bottom. Each part is optional and leaves no gap when it's left out, because the space
 * between the parts comes from their own margins.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {SvgImage} from '@/platform/svg';
import type {Shape} from '@/platform/svg/types';
import {QNActionButton, type QNActionButtonProps} from '@/src/app/Components/buttons/QNActionButton';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export interface EmptyStateProps {
  picture?: Shape;
  /**
   * An empty string counts as missing, here and in `text`.
   */
  title?: string;
  text?: string;
  /**
   * Spread after the defaults, so a `customContainerStyle` in it replaces the default one as a
   * whole and isn't merged with it.
   */
  button?: QNActionButtonProps;
  testID?: string;
}

export const EmptyState = ({picture, title, text, button, testID}: EmptyStateProps) => (
  <View style={styles.place} testID={testID}>
    {picture ? <SvgImage source={picture} width={220} height={168} /> : null}
    {title ? <PaperText style={[Typography.title20, styles.text]}>{title}</PaperText> : null}
    {text ? <PaperText style={[Typography.body16, styles.text, styles.lines]}>{text}</PaperText> : null}
    {button ? <QNActionButton size="large" customContainerStyle={styles.button} {...button} /> : null}
  </View>
);

const styles = StyleSheet.create({
  place: {alignItems: 'center', paddingTop: 58, paddingBottom: 32, paddingHorizontal: 20},
  text: {marginTop: 10, textAlign: 'center'},
  lines: {color: Colors.GREY._TWO},
  button: {width: 'auto', marginTop: 30, paddingHorizontal: 24},
});
