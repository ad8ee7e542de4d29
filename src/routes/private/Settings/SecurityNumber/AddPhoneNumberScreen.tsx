/*
 * Draws the form for the phone number, while the hook holds the text, checks it and saves it. What
 * the field shows is the hook's version of the typed text, so typing 4155550134 ends up as (415)
 * 555-0134.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet} from 'react-native';
import {TestIds} from '@/constants/TestIds';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {FormPage} from '@/src/app/Components/screens/FormPage';
import {TitleSection} from './TitleSection';
import {type AddPhoneNumberProps, useAddPhoneNumberViewController} from './useAddPhoneNumberViewController';

export const AddPhoneNumberScreen = observer(function AddPhoneNumberScreen(props: AddPhoneNumberProps) {
  const {
    phoneNumberInput,
    error,
    phoneNumberForTwoFactorAuth,
    isAddBankDetailsSession,
    onPhoneNumberInputChange,
    onSavePhoneNumber,
  } = useAddPhoneNumberViewController(props);

  // The two choices of wording are independent. The button follows the bank details session and
  // the title follows the saved number, so a member with a saved number sees "Edit phone number"
  // above NEXT during such a session. The autofill type tel-national asks for a number without its
  // country code, which matches the ten digits that are saved.
  return (
    <FormPage
      bottom={
        <QNActionButton
          text={isAddBankDetailsSession ? 'NEXT' : 'SAVE'}
          theme="primary alternative"
          size="large"
          testID={TestIds.SETTINGS.SECURITY_NUMBER._SAVE_PHONE_NUMBER_BUTTON}
          onPress={onSavePhoneNumber}
        />
      }
    >
      {phoneNumberForTwoFactorAuth ? (
        <TitleSection title="Edit phone number" subtitle="Your number is needed for 2FA verification." />
      ) : (
        <TitleSection
          title="Enter your phone number"
          subtitle={'You’ll get a code to verify your mobile number\nafter you enter your business and bank info.'}
        />
      )}
      <PresetTextInput
        label="Mobile phone number"
        placeholder="(555) 555-5555"
        keyboardType="phone-pad"
        inputMode="tel"
        autoComplete="tel-national"
        returnKeyType="done"
        autoFocus
        value={phoneNumberInput}
        onChangeText={onPhoneNumberInputChange}
        error={error}
        style={styles.field}
      />
    </FormPage>
  );
});

const styles = StyleSheet.create({field: {marginTop: 24}});
