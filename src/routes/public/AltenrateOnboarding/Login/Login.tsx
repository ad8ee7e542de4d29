import {observer} from 'mobx-react-lite';
import {useRef} from 'react';
import {Controller, useForm} from 'react-hook-form';
import {Pressable, ScrollView, StyleSheet, type TextInput, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {dismissKeyboard} from '@/platform/keyboard';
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
  const {onForgot, onSocialButtonTap, onSubmitPress, isLoginInProgress, isAddSecurityNumberSession} =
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
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Pressable accessible={false} tabIndex={-1} onPress={dismissKeyboard} style={styles.form}>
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
            testID={TestIds.LOGIN_AND_SIGNUP._FORM_LOGIN_BOTTON}
            customContainerStyle={styles.submit}
            onPress={submit}
          />
          <SocialLoginButtons login onSocialButtonTap={onSocialButtonTap} />
        </Pressable>
      </ScrollView>
      <LoginLoader componentId={props.componentId} isLoginInProgress={isLoginInProgress} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  content: {flexGrow: 1},
  form: {flex: 1, padding: 20, gap: 6, cursor: 'auto'},
  submit: {marginTop: 12},
});
