/*
 * Draws the login page and connects its parts. Field values and their errors live in the form
 * state, while the login itself and its progress come from the view controller. A submit passes
 * through the form to onSubmitPress, and the two progress flags go on to LoginLoader, which lies
 * over the page as a sibling of the form. In a session for adding a security number the title
 * changes and the forgot link moves below the password.
 */
import {observer} from 'mobx-react-lite';
import {useRef} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {TestIds} from '@/constants/TestIds';
import {useAfterFirstFrame} from '@/platform/useAfterFirstFrame';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {useFormState} from '@/src/app/Components/fields/useFormState';
import {FormPage} from '@/src/app/Components/screens/FormPage';
import {AlternatePassword} from './AlternatePassword';
import {EmailField} from './EmailField';
import {LoginLoader} from './LoginLoader';
import {AddSecurityNumberTitleView, ForgotLink, LoginTitleView} from './LoginTitle';
import {validate} from './loginForm';
import {SocialLoginButtons} from './SocialLoginButtons';
import {type LoginProps, useLoginViewController} from './useLoginViewController';

export const Login = observer(function Login(props: LoginProps) {
  // The rest object holds exactly isLoginInProgress and isLoginAccepted. It is spread into
  // LoginLoader below, so a further value returned by the controller would end up there too unless
  // it is named here.
  const {onForgot, onSocialButtonTap, onSubmitPress, isAddSecurityNumberSession, ...login} =
    useLoginViewController(props);
  // The default email is only an initial value, and a missing one becomes an empty string so that
  // the field has a text to show from the start.
  const form = useFormState({initialValues: {email: props.defaultEmail ?? '', password: ''}, validate});
  // Errors stay hidden until the form counts as touched, so the member doesn't meet complaints
  // about fields not yet filled in.
  const errors = form.isTouched ? form.errors : {};
  const passwordRef = useRef<TextInput>(null);
  // The fields are rendered first, so that the member can start to type at once
  const isFormDrawn = useAfterFirstFrame();
  // Shared by the button and the password keyboard's done key, so both ways go through the same
  // form submit.
  const submit = () => form.submit(onSubmitPress);
  // Takes along the email typed so far, so that it needn't be entered again for the reset.
  const forgot = () => onForgot(form.values.email);

  return (
    <View style={styles.screen}>
      <FormPage style={styles.page}>
        <View style={styles.form}>
          {isAddSecurityNumberSession ? <AddSecurityNumberTitleView /> : <LoginTitleView onForgot={forgot} />}
          <EmailField
            label="Email"
            placeholder="name@business.com"
            clearButtonMode="always"
            next={passwordRef}
            testID={TestIds.LOGIN_AND_SIGNUP._LOGIN_EMAIL_TEXT_INPUT}
            value={form.values.email}
            onChangeText={form.handleChange('email')}
            error={errors.email}
          />
          <AlternatePassword
            value={form.values.password}
            onChangeText={form.handleChange('password')}
            error={errors.password}
            label="Password"
            placeholder="Password"
            returnKeyType="done"
            inputRef={passwordRef}
            onSubmitEditing={submit}
            testID={TestIds.LOGIN_AND_SIGNUP._LOGIN_PASSWORD_TEXT_INPUT}
          />
          {isAddSecurityNumberSession && <ForgotLink text="Forgot password?" onPress={forgot} />}
          <QNActionButton
            text="LOG IN"
            size="large"
            theme="primary alternative"
            isBusy={login.isLoginInProgress}
            testID={TestIds.LOGIN_AND_SIGNUP._FORM_LOGIN_BOTTON}
            customContainerStyle={styles.submit}
            onPress={submit}
          />
          {isFormDrawn && <SocialLoginButtons login onSocialButtonTap={onSocialButtonTap} />}
        </View>
      </FormPage>
      <LoginLoader componentId={props.componentId} {...login} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1},
  page: {padding: 20},
  form: {gap: 6},
  submit: {marginTop: 12},
});
