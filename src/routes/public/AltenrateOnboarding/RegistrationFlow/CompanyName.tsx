/*
 * Asks for the business name as one page of the sign-up. The typed text is kept locally and
 * reaches the rest of the flow only through answer, when the member presses NEXT or the keyboard's
 * done key. The page can stay mounted while hidden, so isShown, not mounting, decides when the
 * field gets the focus.
 */
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, type TextInput} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {dismissKeyboard} from '@/platform/keyboard';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {FormPage} from '@/src/app/Components/screens/FormPage';
import {rootStore} from '@/stores/rootStore';
import {OnboardingTitleAndSubtitle} from './OnboardingTitleAndSubtitle';
import type {Answer} from './useRegistrationFlowViewController';

const MS_OF_TURN = 300;
const ids = TestIds.ONBOARDING.COMPANY_NAME;

export function CompanyName({isShown, answer}: {isShown: boolean; answer: Answer}) {
  // The store only supplies the first value, so a name given earlier is filled in again on mount.
  // Later changes in the store don't overwrite what is being typed.
  const [companyName, setCompanyName] = useState(
    rootStore.alternateOnboardingStore.alternateOnboardingData.companyName,
  );
  const [error, setError] = useState('');
  const field = useRef<TextInput>(null);

  // Runs whenever the page is shown or hidden, so an old error is gone on return. Focus waits 300
  // ms, and hiding the page sooner cancels it, which keeps the keyboard from opening over another
  // page. Clearing an undefined timer does nothing.
  useEffect(() => {
    setError('');
    const timer = isShown ? setTimeout(() => field.current?.focus(), MS_OF_TURN) : undefined;
    return () => clearTimeout(timer);
  }, [isShown]);

  const onPressNext = () => {
    // An empty name stops here, before the keyboard closes, so the member can correct it at once.
    if (!companyName) return setError('Please fill in your company name');
    dismissKeyboard();
    answer({companyName}, 'select_business_name');
  };

  return (
    <FormPage
      backgroundColor={Colors._TRANSPARENT}
      style={styles.page}
      bottom={
        <QNActionButton
          text="NEXT"
          size="large"
          theme="primary alternative"
          onPress={onPressNext}
          testID={ids.NEXT_BUTTON}
        />
      }
    >
      <OnboardingTitleAndSubtitle
        titleText="What’s your business called?"
        subTitleText="This is the name your clients will see."
      />
      <PresetTextInput
        mode="flat"
        inputRef={field}
        testID={ids._NAME_TEXT_INPUT}
        accessibilityLabel="Business name"
        placeholder="Enter business name"
        maxLength={150}
        returnKeyType="done"
        value={companyName}
        error={error}
        contentStyle={styles.name}
        onChangeText={text => {
          // The message goes with the first change and is not checked again until the next submit.
          setError('');
          setCompanyName(text);
        }}
        onSubmitEditing={onPressNext}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  page: {paddingTop: 0, paddingHorizontal: 20},
  name: {fontSize: 20, lineHeight: 28},
});
