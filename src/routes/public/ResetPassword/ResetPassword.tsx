/*
 * Asks for an email address in a sheet and hands it to the opener together with a captcha token.
 * Submitting goes through the form to startRecaptcha, which makes renderRecaptcha show the captcha
 * inside the sheet. Its token then closes the sheet and calls onSubmit. The component sends no
 * reset request itself.
 */
import {StyleSheet, View} from 'react-native';
import {emailError} from '@/controllers/Login/emailError';
import type {ResetRequest} from '@/controllers/Login/LoginNavigation';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {useFormState} from '@/src/app/Components/fields/useFormState';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {EmailField} from '../AltenrateOnboarding/Login/EmailField';
import {useRecaptcha} from './useRecaptcha';

interface ResetPasswordProps {
  /**
   * Identifies the overlay that is dismissed once the sheet reports that it has closed.
   */
  componentId: string;
  data: {
    email: string;
    title: string;
    subTitle: string;
    ctaText: string;
    /**
     * Runs after the captcha has returned a token, not at the tap on the button.
     */
    onSubmit(request: ResetRequest): void;
  };
}

export function ResetPassword({componentId, data: {email, title, subTitle, ctaText, onSubmit}}: ResetPasswordProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const {startRecaptcha, renderRecaptcha} = useRecaptcha({email});
  // The field starts with the address that the opener passed in, and emailError checks whatever it
  // holds later.
  const form = useFormState({initialValues: {email}, validate: values => ({email: emailError(values.email)})});
  // Until the form counts as touched, no error is shown, so the sheet doesn't open with a
  // complaint about an address that nobody has edited yet.
  const errors = form.isTouched ? form.errors : {};
  // Shared by the button and the keyboard's done key, so that neither gets round the form or the
  // captcha.
  const submit = () => form.submit(startRecaptcha);

  return (
    <UltraActionSheet
      actionSheetRef={actionSheetRef}
      onClose={() => NavigationAdapter.dismissOverlay(componentId)}
      keyboardShouldPersistTaps="always"
      accessibilityLabel={title}
    >
      <View style={styles.form}>
        <Header>{title}</Header>
        <PaperText style={[Typography.body16, styles.subTitle]}>{subTitle}</PaperText>
        <EmailField
          label="Email"
          placeholder="name@business.com"
          returnKeyType="done"
          value={form.values.email}
          onChangeText={form.handleChange('email')}
          onSubmitEditing={submit}
          error={errors.email}
        />
        <QNActionButton text={ctaText} size="large" customContainerStyle={styles.button} onPress={submit} />
      </View>
      {renderRecaptcha(recaptchaToken => {
        // The sheet is told to close before the opener takes over, so whatever onSubmit shows
        // doesn't have to compete with it. The address comes from the form as last rendered, not
        // from the initial data.
        close();
        onSubmit({email: form.values.email, recaptchaToken});
      })}
    </UltraActionSheet>
  );
}

const styles = StyleSheet.create({
  form: {paddingHorizontal: 20, paddingBottom: 24},
  subTitle: {marginBottom: 16},
  button: {marginTop: 12},
});
