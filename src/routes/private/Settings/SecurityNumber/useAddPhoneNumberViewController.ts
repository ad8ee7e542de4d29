/*
 * Holds the text of the phone number field and saves the number. Typing passes through
 * typedPhoneNumber and saving through wholePhoneNumber, so brackets and spaces never reach the
 * server call. After a successful save, it goes on to the bank details or dismisses the modal.
 */
import {useEffect, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import {showPrepareFewThings} from '@/controllers/Finance/bankAccountScreens';
import {SecurityNumberController} from '@/controllers/SecurityNumber/SecurityNumberController';
import {SecurityNumberData} from '@/controllers/SecurityNumber/SecurityNumberData';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {skipWhileRunning} from '@/core/skipWhileRunning';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';
import {typedPhoneNumber, wholePhoneNumber} from './typedPhoneNumber';

export interface AddPhoneNumberProps {
  componentId: string;
  /** Keeps the typed number when a wrong code closes this screen. */
  typedNumber: {current: string};
  /**
   * The code screen passes the setter of its own error, so the message appears there and not in
   * this form.
   */
  setCodeInputError(error: string): void;
}

export function useAddPhoneNumberViewController({componentId, typedNumber, setCodeInputError}: AddPhoneNumberProps) {
  const [phoneNumberInput, setPhoneNumberInput] = useState(typedNumber.current);
  const [error, setError] = useState('');
  // React calls skipWhileRunning as the initial value and keeps its result, so all renders share
  // one guard. A new guard on each render would know nothing of a save that is still running.
  const [once] = useState(skipWhileRunning); // the code is only valid for one number
  const {isAddBankDetailsSession} = rootStore.settingsStore;
  // Read on the first render only, so the title does not switch from "Enter" to "Edit" if the
  // saved number changes while the screen is open.
  const [phoneNumberForTwoFactorAuth] = useState(SecurityNumberData.getPhoneNumberForTwoFactorAuth);

  useEffect(() => {
    typedNumber.current = phoneNumberInput;
  }, [typedNumber, phoneNumberInput]);

  const onBack = () => NavigationAdapter.pop(componentId);
  useNavigationScreen(componentId, undefined, onBack, buttonId => {
    if (buttonId === Screens.SETTINGS.SECURITY_NUMBER.ADD_PHONE_NUMBER._BACK) onBack();
  });
  useOnMount(() =>
    QNAnalyticsController.newTrackWithProperties(
      ANALYTICS_EVENT_NAMES._LOAD,
      phoneNumberForTwoFactorAuth ? 'edit_security_number' : 'add_security_number',
      {page: 'settings'},
    ),
  );

  return {
    phoneNumberInput,
    error,
    phoneNumberForTwoFactorAuth,
    isAddBankDetailsSession,

    onPhoneNumberInputChange(text: string) {
      setError('');
      // The previous text is needed to tell a change in the middle from typing at the end, and the
      // updater form supplies the latest one.
      setPhoneNumberInput(before => typedPhoneNumber(before, text));
    },

    async onSavePhoneNumber() {
      const digits = wholePhoneNumber(phoneNumberInput);
      // Undefined stands for too few digits, too many, or a foreign number. For example, (4125)
      // 555-0134 has eleven digits and does not begin with 1, so the member gets the error and
      // nothing is sent.
      if (!digits) {
        setError('Enter a 10-digit telephone number.');
        return;
      }
      await once(async () => {
        try {
          // Must finish before the navigation below. If it throws, the catch is reached and
          // neither of the two next steps runs.
          await SecurityNumberController.onUpdateSecurityNumber(digits, onBack, setCodeInputError);
          if (isAddBankDetailsSession) await showPrepareFewThings(componentId, true);
          else NavigationAdapter.dismissModal(componentId, 'Add security phone number');
        } catch (failure) {
          Log.log('The security phone number was not saved', failure);
        }
      });
    },
  };
}
