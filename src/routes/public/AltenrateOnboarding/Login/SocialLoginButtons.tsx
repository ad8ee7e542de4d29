/*
 * Offers sign-in through other services below an "OR" divider. The list of providers depends on
 * the platform and on whether the member is signing in, and every button reports its provider to
 * the same callback. The login flag also decides the wording and the theme.
 */
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {IS_IPHONE} from '@/platform/device';
import type {SocialProvider} from '@/platform/integrations/socialSignIn';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {memoDeep} from '@/src/app/Components/fields/memoDeep';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface SocialLoginButtonsProps {
  onSocialButtonTap(provider: SocialProvider): void;
  /** Whether the buttons are for signing in, and not for signing up. */
  login: boolean;
}

/**
 * Looked up by provider name, as is the icon, so a new provider needs an entry here and an icon of
 * the same name.
 */
const testIds = {
  google: TestIds.LOGIN_AND_SIGNUP._LOGIN_BUTTON_GOOGLE,
  apple: TestIds.LOGIN_AND_SIGNUP._LOGIN_BUTTON_APPLE,
  facebook: TestIds.LOGIN_AND_SIGNUP._LOGIN_BUTTON_FACEBOOK,
};

/**
 * For google the text is "SIGN IN WITH GOOGLE" with login set and "CONTINUE WITH GOOGLE" without
 * it.
 */
export const SocialLoginButton = ({
  type,
  login,
  onSocialButtonTap,
}: SocialLoginButtonsProps & {type: SocialProvider}) => (
  <QNActionButton
    text={`${login ? 'SIGN IN' : 'CONTINUE'} WITH ${type.toUpperCase()}`}
    size="large"
    theme={login ? 'secondary' : 'secondary gray'}
    CustomLeftElement={<Icon name={type} size={24} />}
    testID={testIds[type]}
    onPress={() => onSocialButtonTap(type)}
  />
);

export const SocialLoginButtons = memoDeep(function SocialLoginButtons(props: SocialLoginButtonsProps) {
  // The array order is the order on screen. Signing in on an iPhone gives google, apple and
  // facebook, while signing up on another device leaves google alone.
  const providers: SocialProvider[] = [
    'google',
    ...(IS_IPHONE ? (['apple'] as const) : []),
    ...(props.login ? (['facebook'] as const) : []),
  ];

  return (
    <View testID={TestIds.LOGIN_AND_SIGNUP._SOCIAL_BUTTONS} style={styles.column}>
      <View style={styles.divider}>
        <View style={styles.line} />
        <PaperText style={styles.or}>OR</PaperText>
        <View style={styles.line} />
      </View>
      {providers.map(type => (
        <SocialLoginButton key={type} type={type} {...props} />
      ))}
    </View>
  );
});

/**
 * The divider lines are sized by the screen, not by their parent. At a width of 400 they take
 * 144.8 each and the two gaps 28, which leaves 42.4 for "OR" inside a page with 20 padding on both
 * sides.
 */
const styles = StyleSheet.create({
  column: {gap: 12},
  divider: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 14, marginVertical: 8},
  line: {width: SCREEN._WIDTH * 0.362, height: 0.5, backgroundColor: Colors.GREY._THREE},
  or: {fontSize: 14, lineHeight: 18, color: Colors.GREY._TWO},
});
