/*
 * Lays out a sheet that confirms a sent email: an animation, a title, a subtitle and one button.
 * The texts and actions come from the caller, and the sheet keeps no state. Only the animation is
 * loaded on demand.
 */
import {StyleSheet, View} from 'react-native';
import {QNActionButton, type QNActionButtonProps} from '@/src/app/Components/buttons/QNActionButton';
import {lazyComponent} from '@/src/app/Components/screens/lazyComponent';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import type {ActionSheetRef} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {reflow} from '@/src/app/Components/texts/reflow';
import {Typography} from '@/src/app/Components/texts/Typography';

interface EmailedSheetProps {
  actionSheetRef: ActionSheetRef;
  title: string;
  subtitle: string;
  buttonText: string;
  /**
   * Falls back to 'primary alternative' if the caller names no theme.
   */
  buttonTheme?: QNActionButtonProps['theme'];
  testID: string;
  /**
   * The button does nothing beyond this call, so a caller that wants the sheet to go away must see
   * to it here.
   */
  onButtonPress(): void;
  onClose(): void;
}

/** Loaded separately, so that the text doesn't have to wait for it: it's as large as several screens. */
const SuccessAnimation = lazyComponent(() => import('./SuccessAnimation').then(module => module.SuccessAnimation));

/**
 * After the named props are taken out, sheet holds just actionSheetRef and onClose, which go to
 * UltraActionSheet unchanged. A prop added to the interface would land there too unless it is
 * named here. The title doubles as the sheet's accessibility label.
 */
export const EmailedSheet = ({
  title,
  subtitle,
  buttonText,
  buttonTheme = 'primary alternative',
  testID,
  onButtonPress,
  ...sheet
}: EmailedSheetProps) => (
  <UltraActionSheet {...sheet} accessibilityLabel={title}>
    <View style={styles.body}>
      <View style={styles.animation}>
        <SuccessAnimation />
      </View>
      <PaperText accessibilityRole="header" style={[Typography.title20, styles.text]}>
        {title}
      </PaperText>
      <PaperText style={[Typography.body16, styles.text]}>{reflow(subtitle)}</PaperText>
      <QNActionButton
        size="large"
        theme={buttonTheme}
        text={buttonText}
        testID={testID}
        customContainerStyle={styles.button}
        onPress={onButtonPress}
      />
    </View>
  </UltraActionSheet>
);

/**
 * The animation has a fixed box of 180 by 180, so the text below doesn't jump when it arrives. It
 * also needs that box, because it has no size of its own and fills its parent.
 */
const styles = StyleSheet.create({
  body: {alignItems: 'center', gap: 12, paddingHorizontal: 24, paddingBottom: 24},
  animation: {width: 180, height: 180},
  text: {textAlign: 'center'},
  button: {marginTop: 12},
});
