import {useRef, useState} from 'react';
import {Pressable, StyleSheet, type TextInput, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {URLS} from '@/constants/AppConstants/URLS';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {AlternateOnboardingController} from '@/controllers/Onboarding/AlternateOnboardingController';
import {signUpDraft} from '@/controllers/Onboarding/signUpDraft';
import {openExternalUrl} from '@/core/openExternalUrl';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {skipWhileRunning} from '@/core/skipWhileRunning';
import {CollapsibleView} from '@/platform/animation/CollapsibleView';
import {dismissKeyboard} from '@/platform/keyboard';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {useFormState} from '@/src/app/Components/fields/useFormState';
import {FormScrollView} from '@/src/app/Components/screens/FormScrollView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {rootStore} from '@/stores/rootStore';
import {AlternatePassword} from '../Login/AlternatePassword';
import {EmailField} from '../Login/EmailField';
import {SocialLoginButtons} from '../Login/SocialLoginButtons';
import {type AccountForm, validate} from './accountForm';
import {OnboardingTitleAndSubtitle} from './OnboardingTitleAndSubtitle';
import {pageOf} from './useRegistrationFlowViewController';

const {FILL_NAME, REGISTRATION} = TestIds.ONBOARDING;

const HINTS: AccountForm = {
  email: 'Important! Register using your company email.',
  fullName: 'This is the name your clients and team members will see.',
  password: 'Use 8 or more characters: Upper/Lowercase/Special.',
};

/** Shows a hint below the field that has the focus. The other fields appear when the first one gets the focus. */
function useHints(isBegun: boolean) {
  const [field, setField] = useState<keyof AccountForm>();
  const [isUnfolded, setUnfolded] = useState(isBegun);
  const unfold = () => setUnfolded(true);

  return {
    isUnfolded,
    unfold,
    hintOf: (name: keyof AccountForm) => ({
      hint: field === name ? HINTS[name] : undefined,
      onFocus() {
        setField(name);
        unfold();
      },
      onBlur: () => setField(undefined),
    }),
  };
}

export function Registration({componentId}: {componentId: string}) {
  const {alternateOnboardingStore: store} = rootStore;
  const {alternateOnboardingData: known} = store;
  const form = useFormState({
    initialValues: {email: known.email, fullName: known.fullName, password: ''},
    validate,
  });
  const errors = form.isTouched ? form.errors : {};
  const fullNameRef = useRef<TextInput>(null);
  const passwordRef = useRef<TextInput>(null);
  const [once] = useState(skipWhileRunning); // prevents a second account, whichever button is tapped
  const {isUnfolded, unfold, hintOf} = useHints(!!known.email);

  const change = (name: 'email' | 'fullName') => (text: string) => {
    form.setFieldValue(name, text);
    store.setAlternateOnboardingData({[name]: text});
    signUpDraft.keep();
  };

  const create = (account: AccountForm) =>
    once(async () => {
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'signup_submit_business_details', {
        page: pageOf(5),
      });
      dismissKeyboard();
      store.setAlternateOnboardingData(account);
      const {email, fullName} = account;
      return AlternateOnboardingController.alternateCreateUser({email, fullName}, componentId);
    });
  const submit = () => {
    if (!form.submit(create)) unfold();
  };

  return (
    <FormScrollView backgroundColor={Colors._TRANSPARENT} style={styles.page}>
      <OnboardingTitleAndSubtitle titleText="Create your account" subTitleText="You’re almost there." />
      <EmailField
        {...hintOf('email')}
        label="Business email"
        testID={REGISTRATION._EMAIL_TEXT_INPUT}
        placeholder="Enter your business email to sign up"
        next={fullNameRef}
        value={form.values.email}
        error={errors.email}
        onChangeText={change('email')}
      />
      <CollapsibleView isOpen={isUnfolded} maxHeight={200} style={styles.others}>
        <PresetTextInput
          {...hintOf('fullName')}
          inputRef={fullNameRef}
          label="Full name"
          testID={FILL_NAME._FULL_NAME_TEXT_INPUT}
          placeholder="Enter your full name"
          autoCapitalize="words"
          autoCorrect={false}
          autoComplete="name"
          next={passwordRef}
          value={form.values.fullName}
          error={errors.fullName}
          onChangeText={change('fullName')}
        />
        <AlternatePassword
          {...hintOf('password')}
          value={form.values.password}
          onChangeText={form.handleChange('password')}
          error={errors.password}
          inputRef={passwordRef}
          label="Password"
          testID={REGISTRATION._PASSWORD_TEXT_INPUT}
          placeholder="Create a password"
          returnKeyType="done"
          onSubmitEditing={submit}
        />
      </CollapsibleView>
      <QNActionButton
        text="CREATE ACCOUNT"
        size="large"
        theme="primary alternative"
        customContainerStyle={styles.button}
        onPress={submit}
      />
      <SocialLoginButtons
        login={false}
        onSocialButtonTap={provider =>
          void once(() => AlternateOnboardingController.alternateSignupWithSSO(provider, componentId))
        }
      />
      <Pressable
        accessibilityRole="link"
        onPress={() => void openExternalUrl(URLS._TOS)}
        testID={REGISTRATION._TOS_BUTTON}
        style={({pressed}) => [styles.terms, pressed && styles.pressed]}
      >
        <PaperText style={styles.small}>
          By signing up, I agree to Quillnest <PaperText style={styles.underlined}>TOS</PaperText>
        </PaperText>
      </Pressable>
      <View style={styles.end} />
    </FormScrollView>
  );
}

const styles = StyleSheet.create({
  page: {gap: 6, paddingTop: 0, paddingHorizontal: 20},
  others: {gap: 6},
  button: {marginVertical: 10},
  small: {...Typography.caption12, textAlign: 'center', color: Colors.GREY._TWO, marginBottom: 12},
  terms: {alignItems: 'center', justifyContent: 'center', minHeight: 44},
  underlined: {textDecorationLine: 'underline'},
  pressed: {opacity: 0.6},
  end: {height: 24},
});
