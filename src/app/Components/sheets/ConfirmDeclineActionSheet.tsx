/*
 * Draws a sheet with a title, a text or element, and up to two buttons. A press goes through the
 * small view controller below straight to the caller's callback, while `onClose` is also handed to
 * the sheet. The caller therefore owns the closing: it has to act on `actionSheetRef` or remove
 * the screen. `useConfirmSheet` returns a ref and callbacks under the same names as the props
 * here, and it does close the sheet.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import type {ButtonTheme} from '@/src/app/Components/buttons/actionButton/getStylesByTheme';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import type {ActionSheetRef} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface ConfirmDeclineActionSheetProps {
  actionSheetRef: ActionSheetRef;
  onClose?(): void;
  title?: string;
  /** A text, or an element that is shown instead. */
  text?: ReactNode;
  /** If a button has no text, it isn't shown. */
  confirmButtonText?: string;
  confirmButtonTestID?: string;
  declineButtonText?: string;
  /** Neither `onDone` nor `onDecline` closes the sheet by itself. */
  onDone?(): void;
  /** By default, `onClose` is called. */
  onDecline?(): void;
  /**
   * Applies to the confirm button alone, since the decline button has the fixed theme "secondary".
   */
  confirmButtonTheme?: ButtonTheme;
  /**
   * Replaces just the background of the button. If it is missing or empty, no extra style is
   * passed and the theme decides.
   */
  confirmButtonColor?: string;
  declineButtonColor?: string;
  isCapitalizedButtonText?: boolean;
}

export function ConfirmDeclineActionSheet({
  actionSheetRef,
  onClose,
  title,
  text,
  confirmButtonText,
  confirmButtonTestID,
  declineButtonText,
  confirmButtonTheme,
  confirmButtonColor,
  declineButtonColor,
  isCapitalizedButtonText = true,
  onDone,
  onDecline,
}: ConfirmDeclineActionSheetProps) {
  // The handlers hold no state, so each press they receive is passed on. A caller whose action
  // must run once has to guard it, as `useConfirmSheet` does with its `isAnswered` ref.
  const {onConfirmButtonPress, onDeclineButtonPress} = useConfirmDeclineViewController({onClose, onDecline, onDone});

  return (
    <PagesActionSheet actionSheetRef={actionSheetRef} onClose={onClose} title={title}>
      <View style={styles.body}>
        {typeof text === 'string' && text ? <PaperText style={styles.text}>{text}</PaperText> : text}
        {confirmButtonText ? (
          <QNActionButton
            text={confirmButtonText}
            testID={confirmButtonTestID}
            size="large"
            theme={confirmButtonTheme}
            isCapitalized={isCapitalizedButtonText}
            customContainerStyle={confirmButtonColor ? {backgroundColor: confirmButtonColor} : undefined}
            onPress={onConfirmButtonPress}
          />
        ) : null}
        {declineButtonText ? (
          <QNActionButton
            text={declineButtonText}
            size="large"
            theme="secondary"
            isCapitalized={isCapitalizedButtonText}
            customContainerStyle={declineButtonColor ? {backgroundColor: declineButtonColor} : undefined}
            onPress={onDeclineButtonPress}
          />
        ) : null}
      </View>
    </PagesActionSheet>
  );
}

type Answers = Pick<ConfirmDeclineActionSheetProps, 'onClose' | 'onDecline' | 'onDone'>;

const useConfirmDeclineViewController = ({onClose, onDecline, onDone}: Answers) => ({
  onConfirmButtonPress: () => onDone?.(),
  // Calls one of the two, not both: with an `onDecline`, `onClose` is left to the sheet. Without
  // either, the press does nothing.
  onDeclineButtonPress: () => (onDecline ?? onClose)?.(),
});

const styles = StyleSheet.create({
  body: {paddingHorizontal: 14, paddingBottom: 24, gap: 12},
  text: {
    fontFamily: FONTS.PROXIMA_NOVA._REGULAR,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: '400',
    color: Colors.BLACK._TWO,
    marginBottom: 12,
  },
});
