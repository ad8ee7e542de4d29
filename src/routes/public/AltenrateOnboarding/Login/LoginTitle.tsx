/*
 * Supplies the two headings of the login page and the link for a forgotten password. The usual
 * title carries the link in its own row, while the identity check has a centred text without it,
 * so Login places the same link under the password field there.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {memoDeep} from '@/src/app/Components/fields/memoDeep';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export const ForgotLink = ({text, onPress}: {text: string; onPress(): void}) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.forgot, pressed && styles.pressed]}
  >
    <PaperText style={styles.link}>{text}</PaperText>
  </Pressable>
);

/**
 * This variant includes the link, so a page that uses it must not add a second one.
 */
export const LoginTitleView = memoDeep(({onForgot}: {onForgot(): void}) => (
  <View style={styles.row}>
    <Header style={styles.header}>Login</Header>
    <ForgotLink text="Forgot?" onPress={onForgot} />
  </View>
));

export const AddSecurityNumberTitleView = () => (
  <View style={styles.identity}>
    <PaperText accessibilityRole="header" style={styles.bold}>
      Log in to verify your identity
    </PaperText>
    <PaperText style={[Typography.body16, styles.centred]}>
      You’re about to add bank and business info, 2FA verification lets us know it’s you.
    </PaperText>
  </View>
);

/**
 * The link's text is only 22 high, so the pressable area is held to at least 44 by 44 to be easy
 * to hit.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 2},
  header: {marginBottom: 0},
  forgot: {minWidth: 44, minHeight: 44, justifyContent: 'center', alignSelf: 'flex-end'},
  link: {fontSize: 16, lineHeight: 22, fontWeight: '500', color: Colors.BLUE._THREE},
  pressed: {opacity: 0.6},
  identity: {alignItems: 'center', gap: 8, marginBottom: 20},
  bold: {...Typography.title20, fontWeight: 'bold'},
  centred: {textAlign: 'center', color: Colors.GREY._TWO},
});
