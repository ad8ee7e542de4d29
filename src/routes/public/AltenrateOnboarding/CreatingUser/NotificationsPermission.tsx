/*
 * Shows the question about notifications: a picture, a text and two buttons. It asks the system
 * for nothing itself and only passes the answer on, so the parent decides what follows.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {useOnboardingCopyByIntent} from '@/controllers/Onboarding/onboardingCopy';
import {SvgImage} from '@/platform/svg';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import picture from '@/src/assets/illustrations/create-user-notifications.svg';

interface NotificationsPermissionProps {
  /**
   * Gets true from the allowing button and false from the declining one.
   */
  onPermissionsAction(isWanted: boolean): void;
}

/** In a lower window, the image would push the text under the buttons. */
const MIN_HEIGHT_WITH_PICTURE = 520;

/** Asks for permission to send push messages while the server creates the account. */
export function NotificationsPermission({onPermissionsAction}: NotificationsPermissionProps) {
  // The text depends on the member's intent in the onboarding, so it isn't fixed here.
  const {allowNotifications} = useOnboardingCopyByIntent();
  // Follows the window, so the picture goes or returns when its height changes. At 519 it's left
  // out, at 520 it's shown.
  const {height} = useWindowDimensions();
  return (
    <View style={styles.page}>
      <View style={styles.middle}>
        {height < MIN_HEIGHT_WITH_PICTURE ? null : (
          <SvgImage source={picture} width={SCREEN._WIDTH} height={SCREEN._WIDTH * 0.68} />
        )}
        <PaperText accessibilityRole="header" style={styles.description}>
          {allowNotifications}
        </PaperText>
      </View>
      <QNActionButton
        text="ALLOW NOTIFICATIONS"
        size="large"
        theme="primary alternative"
        testID="onboarding.create.user.allow.notifications"
        onPress={() => onPermissionsAction(true)}
      />
      <QNActionButton
        text="NO THANKS"
        size="large"
        theme="tertiary"
        testID="onboarding.create.user.no.thanks"
        onPress={() => onPermissionsAction(false)}
      />
    </View>
  );
}

/**
 * The middle part takes all the height that the buttons leave, which keeps them at the bottom with
 * or without the picture.
 */
const styles = StyleSheet.create({
  page: {flex: 1, gap: 8, paddingHorizontal: 20, paddingBottom: 24},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32},
  description: {...Typography.title20, textAlign: 'center'},
});
