/*
 * Shows the field for the 6-digit code and the ways to get a new one. The hook supplies the text,
 * the error and the actions, and its isByEmail flag picks the wording and the help links. The
 * button only hands over to verify, which opens the phone number screen.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {IntercomController} from '@/core/IntercomController';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {TwoFactorCodeInput} from '@/src/app/Components/fields/TwoFactorCodeInput';
import {FormPage} from '@/src/app/Components/screens/FormPage';
import {LinkableText} from '@/src/app/Components/texts/LinkableText';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {TitleSection} from './TitleSection';
import {useCodeVerificationViewController} from './useCodeVerificationViewController';

export const CodeVerificationScreen = observer(function CodeVerificationScreen({componentId}: {componentId: string}) {
  const {input, code, error, refusals, onCodeChange, phoneNumber, isByEmail, resend, verify} =
    useCodeVerificationViewController(componentId);

  // The mask in front of the phone number is fixed text, and phoneNumber is inserted after it
  // unchanged: a value of 0134 reads (***) ***-0134. The keyboard is kept open on submit, since
  // verify dismisses it itself once the code is complete.
  return (
    <FormPage
      bottom={
        <QNActionButton
          text="VERIFY"
          theme="primary alternative"
          size="large"
          testID={TestIds.SETTINGS.SECURITY_NUMBER._VERIFY_CODE_BUTTON}
          onPress={verify}
        />
      }
    >
      <TitleSection
        title={`Let's verify your ${isByEmail ? 'email' : 'phone number'}`}
        subtitle={`2FA verification keeps your info secure.${isByEmail ? '\nEnter the 6-digit code sent in an email.' : ''}`}
      />
      {!isByEmail && <PaperText style={styles.grey}>Enter the 6-digit code sent to (***) ***-{phoneNumber}.</PaperText>}
      <TwoFactorCodeInput
        key={refusals} // after a wrong code, the field is mounted again to get the focus
        input={input}
        code={code}
        error={error}
        onCodeChange={onCodeChange}
        blurOnSubmit={false}
        customContainerStyle={styles.code}
        errorTextStyle={styles.error}
      />
      <View style={styles.help}>{isByEmail ? <EmailHelp resend={resend} /> : <PhoneHelp resend={resend} />}</View>
    </FormPage>
  );
});

/**
 * The channel for the new code. In the hook, "email" has its own request, while "sms" and "call"
 * share one and are passed on as they are.
 */
type Resend = {resend(how: 'email' | 'sms' | 'call'): void};

const EmailHelp = ({resend}: Resend) => (
  <Help
    fullText={"Didn't get the email?\nResend email"}
    clickableTexts={[{text: 'Resend email', onPress: () => resend('email')}]}
  />
);

/**
 * Each clickable text repeats a part of fullText word for word, so the two have to be changed
 * together.
 */
const PhoneHelp = ({resend}: Resend) => (
  <>
    <Help
      fullText={'Didn’t get the code?\nResend code or get a phone call'}
      clickableTexts={[
        {text: 'Resend code', onPress: () => resend('sms')},
        {text: 'get a phone call', onPress: () => resend('call')},
      ]}
    />
    <Help
      fullText="Lost access to your phone? Contact support"
      clickableTexts={[{text: 'Contact support', onPress: () => IntercomController.instance.openIntercomChat()}]}
    />
  </>
);

/**
 * The props are spread first, so the styles given here win. The types are taken from LinkableText
 * itself, so a change of its props shows up here when compiling.
 */
const Help = (props: Pick<Parameters<typeof LinkableText>[0], 'fullText' | 'clickableTexts'>) => (
  <LinkableText {...props} defaultStyle={styles.grey} clickableTextStyle={styles.link} />
);

/**
 * In grey, the line height comes after the spread typography and so replaces any line height it
 * brings along.
 */
const styles = StyleSheet.create({
  code: {marginTop: 30},
  error: {textAlign: 'left', paddingLeft: 10},
  help: {marginTop: 12, gap: 20},
  grey: {...Typography.body16, lineHeight: 26, textAlign: 'center', color: Colors.GREY._TWO},
  link: {color: Colors.BLUE._THREE},
});
