/*
 * Draws the page on which a member enters the verification code, with links to get another one by
 * text message or by phone. State and actions come from useTwoFactorAuthViewController, and this
 * component turns them into one of three views: a spinner alone while the controller starts, the
 * form, or the form under a veil while a login runs. As an observer, it redraws when observables
 * that the hook reads during rendering change.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {TwoFactorCodeInput} from '@/src/app/Components/fields/TwoFactorCodeInput';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {FormPage} from '@/src/app/Components/screens/FormPage';
import {Header} from '@/src/app/Components/texts/Header';
import {LinkableText} from '@/src/app/Components/texts/LinkableText';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {type TwoFactorAuthProps, useTwoFactorAuthViewController} from './useTwoFactorAuthViewController';

const testIds = TestIds.LOGIN_AND_SIGNUP._2FA;

export const TwoFactorAuth = observer(function TwoFactorAuth(props: TwoFactorAuthProps) {
  // isResending only fades the links; the hook itself ignores a second request while one is under
  // way.
  const {loading, input, code, error, isResending, isLoginInProgress, onCodeChange, submit, resend, onLearnMorePress} =
    useTwoFactorAuthViewController(props);

  if (loading) {
    return (
      <View style={styles.veil}>
        <Spinner size={48} />
      </View>
    );
  }
  // The veil is the last child, so it lies over the form and its buttons, which stay mounted
  // beneath it. “Next” isn't disabled for an incomplete code: submit then asks for the six digits.
  return (
    <View style={styles.screen}>
      <FormPage
        style={styles.page}
        bottom={
          <View style={styles.bottom}>
            <LinkableText
              fullText="Need a code? Resend or get it by phone"
              clickableTexts={[
                {text: 'Resend', onPress: () => void resend('sms'), testId: testIds._RESEND_CODE_SMS},
                {text: 'get it by phone', onPress: () => void resend('call'), testId: testIds._RESEND_CODE_CALL},
              ]}
              defaultStyle={styles.question}
              clickableTextStyle={[styles.link, isResending && styles.faded]}
            />
            <LinkableText
              fullText="Can’t access your phone? Learn more"
              clickableTexts={[{text: 'Learn more', onPress: onLearnMorePress, testId: testIds._LEARN_MORE}]}
              defaultStyle={styles.question}
              clickableTextStyle={styles.link}
            />
            <QNActionButton text="Next" size="large" testID={testIds._CONTINUE} onPress={submit} />
          </View>
        }
      >
        <Header>Confirm your phone number</Header>
        <PaperText style={Typography.body16} testID={testIds._CODE_SENT_TO_PHONE}>
          A text message with a 6-digit verification code was sent to your phone.
        </PaperText>
        <PaperText style={[Typography.body14, styles.label]}>Enter verification code</PaperText>
        <TwoFactorCodeInput input={input} code={code} error={error} onCodeChange={onCodeChange} />
      </FormPage>
      {isLoginInProgress && (
        <View style={[StyleSheet.absoluteFill, styles.veil]}>
          <Spinner size={48} />
        </View>
      )}
    </View>
  );
});

/**
 * The veil serves two cases: flex: 1 lets it fill the screen when it's the only view, and
 * absoluteFill is added when it lies over the form.
 */
const styles = StyleSheet.create({
  screen: {flex: 1},
  page: {padding: 20},
  label: {marginTop: 24, marginBottom: 8, color: Colors.GREY._TWO},
  bottom: {alignItems: 'center', gap: 20},
  question: {...Typography.body16, textAlign: 'center'},
  link: {color: Colors.BLUE._THREE},
  faded: {color: Colors.BLUE._THREE_OPACITY_60},
  veil: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.WHITE._OPACITY_40},
});
