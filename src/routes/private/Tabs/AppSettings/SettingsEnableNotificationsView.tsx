/*
 * Draws a banner that asks the member to allow push notifications. It keeps no state: the settings
 * screen shows it while its check says that notifications are off, and removes it once a later
 * check says they are on.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PushNotificationSettingsActions} from '@/controllers/Settings/PushNotificationSettingsActions';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export const SettingsEnableNotificationsView = () => (
  <View style={styles.banner}>
    <Icon name="notifications" color={Colors.BLUE._THREE} />
    <View style={styles.texts}>
      <PaperText style={Typography.title16}>Turn on real-time updates?</PaperText>
      <PaperText style={[Typography.body14, styles.body]}>
        {"You'll be notified about new leads,\npayments, and client messages."}
      </PaperText>
      <Pressable
        accessibilityRole="button"
        onPress={PushNotificationSettingsActions.enablePushNotifications}
        style={({pressed}) => [styles.button, pressed && styles.pressed]}
      >
        <PaperText style={[Typography.title16, styles.link]}>Allow notifications</PaperText>
      </Pressable>
    </View>
  </View>
);

/**
 * `texts` takes the width left beside the icon, so long lines wrap inside the banner. The button
 * is at least 44 points high to be easy to tap, and `flex-start` keeps its touch area as wide as
 * its label, not as wide as the column.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    gap: 14,
    paddingTop: 16,
    paddingHorizontal: 12,
    borderLeftWidth: 4,
    borderLeftColor: Colors.BLUE._THREE,
    backgroundColor: Colors.WHITE._ONE,
  },
  texts: {flex: 1, gap: 4},
  body: {color: Colors.GREY._TWO},
  button: {minHeight: 44, justifyContent: 'center', alignSelf: 'flex-start'},
  link: {color: Colors.BLUE._THREE},
  pressed: {opacity: 0.6},
});
