/*
 * Shows a modal in which the member types or draws a signature, accepts the agreement and signs.
 * `useSignatureDialog` holds the tab, the text and the acknowledgement, and decides when signing
 * is possible, while this component lays out the controls and connects them to it. The header
 * reports how far it's pulled, and that distance shifts the whole dialog. The hook is called
 * outside the modal's content, so its state outlasts the content when the dialog is hidden.
 */
import {type ReactNode, useState} from 'react';
import {Modal, Pressable, ScrollView, StyleSheet, TextInput, View} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets} from 'react-native-safe-area-context';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {useCover} from '@/platform/doubleTaps/covers';
import {ControlTabs} from '@/src/app/Components/buttons/ControlTabs';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperCheckbox} from '@/src/app/Components/fields/PaperCheckbox';
import {useAndroidBackButton} from '@/src/app/Components/screens/useAndroidBackButton';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {PannableHeader} from './PannableHeader';
import {SignatureDraw} from './SignatureDraw';
import {type Signature, useSignatureDialog} from './useSignatureDialog';

/**
 * Serves both as the visible text and as the checkbox's accessibility label. The visible copy is
 * hidden from screen readers, so they meet the sentence once. It quotes the caption of the button
 * below, so the two must change together.
 */
const AGREEMENT = 'By clicking “Accept and sign”, I acknowledge my signature here as legally binding.';

interface SignatureDialogProps {
  visible: boolean;
  hideDialog(): void;
  /** Must hide the dialog. */
  onPressSign(signature: Signature): void;
}

export function SignatureDialog({visible, hideDialog, onPressSign}: SignatureDialogProps) {
  // `canSign` depends on the open tab: besides the acknowledgement, it needs a text that isn't
  // empty on the first tab and a drawing on the second.
  const dialog = useSignatureDialog({visible, onPressSign});
  const {isTyping, text, isAcknowledged, setAcknowledged} = dialog;
  useCover(visible);
  // The distance in points that the dialog is shifted down. `PannableHeader` sets it back to 0
  // when a drag ends or is interrupted.
  const [pulled, setPulled] = useState(0);
  // Only needed in browsers, where the back button would also close the screen behind the dialog. On phones, the modal
  // handles the back button itself.
  useAndroidBackButton(() => {
    // The handler is registered even while the dialog is hidden, so it returns `visible` to claim
    // the press only when there is a dialog to close. It depends on `visible` too, or it would go
    // on using an old value.
    if (visible) hideDialog();
    return visible;
  }, [visible]);
  // Shared by the checkbox and the text beside it, so that a tap on either one toggles the
  // acknowledgement.
  const onAcknowledge = () => setAcknowledged(!isAcknowledged);

  return (
    <Modal transparent visible={visible} animationType="fade" onRequestClose={hideDialog}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <BetweenBars>
          <View accessibilityLabel="Add your signature" style={[styles.dialog, {transform: [{translateY: pulled}]}]}>
            <PannableHeader onPan={setPulled} onXPress={hideDialog} />
            <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll} contentContainerStyle={styles.body}>
              <ControlTabs values={['Type', 'Draw']} selectedIndex={dialog.tab} onTabPress={dialog.setTab} />
              <View style={styles.panel}>
                {isTyping ? (
                  <TextInput
                    accessibilityLabel="Your signature"
                    multiline
                    placeholder="Type your name here"
                    placeholderTextColor={Colors.GREY._THREE}
                    value={text}
                    onChangeText={dialog.setText}
                    style={[styles.name, !!text && styles.written]}
                  />
                ) : (
                  <SignatureDraw pad={dialog.pad} setSignatureExists={dialog.setDrawn} />
                )}
              </View>
              <View style={styles.agreement}>
                <PaperCheckbox
                  accessibilityLabel={AGREEMENT}
                  color={Colors._QUILLNEST}
                  status={isAcknowledged ? 'checked' : 'unchecked'}
                  onPress={onAcknowledge}
                />
                <Pressable aria-hidden focusable={false} onPress={onAcknowledge} style={styles.agreementText}>
                  <PaperText style={Typography.body14}>{AGREEMENT}</PaperText>
                </Pressable>
              </View>
              <QNActionButton
                text="ACCEPT AND SIGN"
                size="large"
                disabled={!dialog.canSign}
                onPress={() => void dialog.onSubmit()}
              />
            </ScrollView>
          </View>
        </BetweenBars>
      </SafeAreaProvider>
    </Modal>
  );
}

/** Keeps the dialog between the system's bars. A modal is a separate window, which extends behind them. */
function BetweenBars({children}: {children: ReactNode}) {
  // This has to be a component of its own, below the `SafeAreaProvider` inside the modal. Called
  // in `SignatureDialog`, the hook would look for a provider outside the modal instead. The
  // provider starts with `initialWindowMetrics`, so the insets are there from the first render and
  // the dialog doesn't jump.
  const {top, bottom} = useSafeAreaInsets();
  return <View style={[styles.screen, {paddingTop: top, paddingBottom: bottom}]}>{children}</View>;
}

/**
 * `flexShrink` on the dialog lets it give way on a low screen, where its body then scrolls.
 * `flexGrow: 0` keeps the scroll view from taking more height than its content needs. `written`
 * applies once there is text, so the placeholder keeps the regular font.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.BLACK._ONE_OPACITY_2},
  dialog: {flexShrink: 1, margin: 8, borderRadius: 16, backgroundColor: Colors.WHITE._ONE},
  scroll: {flexGrow: 0},
  body: {padding: 14, gap: 14},
  panel: {height: 120, borderRadius: 6, overflow: 'hidden', backgroundColor: Colors.GREY._ONE},
  name: {flex: 1, padding: 14, fontFamily: FONTS.PROXIMA_NOVA._REGULAR, fontSize: 20, textAlignVertical: 'top'},
  written: {fontFamily: FONTS._ALLURA, fontSize: 24},
  agreement: {flexDirection: 'row', alignItems: 'center', marginLeft: -10},
  agreementText: {flex: 1},
});
