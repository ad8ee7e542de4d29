/*
 * Runs the entry of the code: sending it again, checking that it is complete and opening the phone
 * number screen with it. The code travels through the user store, and a refusal comes back later
 * through setError, which the next screen receives. When the member returns with an error set, the
 * refusal count goes up and the field is mounted anew.
 */
import {useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import {SecurityNumberController} from '@/controllers/SecurityNumber/SecurityNumberController';
import {SecurityNumberData} from '@/controllers/SecurityNumber/SecurityNumberData';
import {SecurityNumberScreens} from '@/controllers/SecurityNumber/SecurityNumberScreens';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {dismissKeyboard} from '@/platform/keyboard';
import {isWholeCode, useCodeEntry} from '@/src/app/Components/fields/useCodeEntry';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useOnReturn} from '@/src/app/Components/screens/useOnReturn';
import {rootStore} from '@/stores/rootStore';

const {CODE_VERIFICATION} = Screens.SETTINGS.SECURITY_NUMBER;

export function useCodeVerificationViewController(componentId: string) {
  const {input, code, error, setError, onCodeChange, refuse, askForCode} = useCodeEntry();
  const [refusals, setRefusals] = useState(0);
  // Owned by this screen because it outlives the phone number screen, which mirrors its text here
  // and starts from it when it is opened again.
  const typedNumber = useRef('');
  const phoneNumber = SecurityNumberData.getPhoneNumberForTwoFactorAuth();
  const page = phoneNumber ? 'edit_security_number' : 'add_security_number';
  const track = (event: string, action: string) => QNAnalyticsController.newTrackWithProperties(event, action, {page});

  const close = () => NavigationAdapter.dismissModal(componentId, 'CodeVerificationScreen');
  // During a bank details session, going back only pops this screen; otherwise it dismisses the
  // modal. The _CLOSE button dismisses the modal in both cases.
  const goBack = () => (rootStore.settingsStore.isAddBankDetailsSession ? NavigationAdapter.pop(componentId) : close());

  useNavigationScreen(componentId, undefined, goBack, buttonId => {
    if (buttonId === CODE_VERIFICATION._BACK) goBack();
    if (buttonId === CODE_VERIFICATION._CLOSE) close();
  });
  useOnMount(() => track(ANALYTICS_EVENT_NAMES._LOAD, 'security_number_2fa_verification'));
  // Without an error, the count and so the field stay as they are, for example when the member
  // just steps back from the phone number screen.
  useOnReturn(componentId, () => error && setRefusals(refusals + 1));

  return {
    input,
    code,
    error,
    refusals,
    onCodeChange,
    phoneNumber,
    isByEmail:
      rootStore.userStore.securityPhoneNumberCodeKey === SecurityNumberController.TWO_FACTOR_AUTH_CODE_PARAM.EMAIL,

    async resend(how: 'email' | 'sms' | 'call') {
      // Both functions are called without the controller in front of them, so they must not rely
      // on "this".
      const {sendVerificationCode, sendVerificationCodeEmail} = SecurityNumberController;
      const isSent = await (how === 'email' ? sendVerificationCodeEmail() : sendVerificationCode(how));
      if (isSent) setError('');
      else refuse('Error, please try again');
    },

    /** Opens the next screen with the code. The server only checks the code when the phone number is saved. */
    verify() {
      // An incomplete code stops here, before anything is stored, tracked or opened.
      if (!isWholeCode(code)) {
        askForCode('Please enter code');
        return;
      }
      dismissKeyboard();
      // Has to be stored before the next screen opens, since the code is not among the props
      // passed to it.
      rootStore.userStore.setSecurityPhoneNumberCode(code);
      track(ANALYTICS_EVENT_NAMES._ACTION, `continue_to_${phoneNumber ? 'edit' : 'add'}_phone_number`);
      void SecurityNumberScreens.openAddPhoneNumberScreen({
        componentId,
        typedNumber,
        setCodeInputError: setError,
      });
    },
  };
}
