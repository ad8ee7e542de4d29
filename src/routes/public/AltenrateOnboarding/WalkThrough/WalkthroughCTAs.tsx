/*
 * Shows the sign-up button and, below it, a line with the login link. It keeps no state: both taps
 * go straight to the handlers from `WalkThrough`, which do the tracking and the loading.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {LOGIN_AND_SIGNUP} from '@/constants/loginTestIds';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface WalkthroughCTAsProps {
  onLogin(): void;
  onSignUp(): void;
}

/**
 * Only "Log in" can be pressed, not the question before it. The space at the end of the question
 * keeps the two texts apart, because they are separate elements in a row.
 */
export const WalkthroughCTAs = ({onLogin, onSignUp}: WalkthroughCTAsProps) => (
  <View style={styles.column}>
    <QNActionButton
      text="LET’S GET STARTED"
      theme="primary alternative"
      size="large"
      testID={LOGIN_AND_SIGNUP._SIGN_UP_BUTTON}
      customContainerStyle={styles.signUp}
      onPress={onSignUp}
    />
    <View style={styles.row}>
      <PaperText style={styles.question}>Already have an account? </PaperText>
      <Pressable
        accessibilityRole="button"
        testID={LOGIN_AND_SIGNUP._LOGIN_BUTTON}
        onPress={onLogin}
        style={({pressed}) => [styles.loginArea, pressed && styles.pressed]}
      >
        <PaperText style={styles.login}>Log in</PaperText>
      </Pressable>
    </View>
  </View>
);

/**
 * The link's text is 24 high, so `minHeight` widens the area for the finger to 44 without changing
 * the look.
 */
const styles = StyleSheet.create({
  column: {alignItems: 'center', paddingBottom: 16},
  signUp: {width: '90%'},
  row: {flexDirection: 'row', alignItems: 'center', marginTop: 8},
  question: {fontSize: 18, lineHeight: 24, fontWeight: '400', color: Colors.GREY._TWO},
  loginArea: {minHeight: 44, justifyContent: 'center'},
  login: {fontSize: 18, lineHeight: 24, fontWeight: '500', color: Colors.BLUE._THREE},
  pressed: {opacity: 0.6},
});
