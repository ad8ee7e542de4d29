import {observer} from 'mobx-react-lite';
import {useRef} from 'react';
import {Controller, useForm} from 'react-hook-form';
import {StyleSheet, type TextInput, View} from 'react-native';
import {TestIds} from '@/constants/TestIds';
import {FormPage} from '@/src/app/Components/FormPage';
import {PresetTextInput} from '@/src/app/Components/PresetTextInput';
import {QNActionButton} from '@/src/app/Components/QNActionButton';
import {AlternatePassword} from './AlternatePassword';
import {LoginLoader} from './LoginLoader';
import {AddSecurityNumberTitleView, ForgotLink, LoginTitleView} from './LoginTitle';
import {formValidation, type LoginForm} from './loginForm';
import {SocialLoginButtons} from './SocialLoginButtons';
import {type LoginProps, useLoginViewController} from './useLoginViewController';

/** The form on which a member signs in. */
export const Login = observer(function Login(props: LoginProps) {
  const {onForgot, onSocialButtonTap, onSubmitPress, isAddSecurityNumberSession, ...login} =
    useLoginViewController(props);
  const {control, getValues, handleSubmit} = useForm<LoginForm>({
    defaultValues: {email: props.defaultEmail ?? '', password: ''},
    resolver: formValidation,
  });
  const passwordRef = useRef<TextInput>(null);
  const submit = handleSubmit(onSubmitPress);
  const forgot = () => onForgot(getValues('email'));

  return (
    <View style={styles.screen}>
      <FormPage style={styles.page}>
        <View style={styles.form}>
          {isAddSecurityNumberSession ? <AddSecurityNumberTitleView /> : <LoginTitleView onForgot={forgot} />}
          <Controller
            control={control}
            name="email"
            render={({field, fieldState}) => (
              <PresetTextInput
                label="Email"
                placeholder="name@business.com"
                autoCapitalize="none"
                autoComplete="email"
                clearButtonMode="always"
                inputMode="email"
                keyboardType="email-address"
                textContentType="emailAddress"
                returnKeyType="next"
                submitBehavior="submit"
                testID={TestIds.LOGIN_AND_SIGNUP._LOGIN_EMAIL_TEXT_INPUT}
                value={field.value}
                onChangeText={text => field.onChange(text.trim())}
                onSubmitEditing={() => passwordRef.current?.focus()}
                error={fieldState.error?.message}
              />
            )}
          />
          <AlternatePassword
            control={control}
            fieldName="password"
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
          <SocialLoginButtons login onSocialButtonTap={onSocialButtonTap} />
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
