/*
 * Shows a sheet with one button that starts enabling push notifications and another that only
 * closes. Both buttons close the sheet through its hook, and the overlay that hosts the sheet is
 * dismissed in the onClose callback.
 */
import {StyleSheet, View} from 'react-native';
import {PushNotificationSettingsActions} from '@/controllers/Settings/PushNotificationSettingsActions';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';

/** Asks for the system's permission. Without it, the member gets no push messages, whatever the settings here are. */
export function NotificationSettingsActionSheet({componentId}: {componentId: string}) {
  const {actionSheetRef, close} = useUltraActionSheet();

  // The request is not awaited, so the sheet closes at once, whatever its outcome is.
  const allow = () => {
    void PushNotificationSettingsActions.enablePushNotifications();
    close();
  };

  // The buttons must go through close and leave the overlay to onClose. Dismissing it from a
  // button would take the sheet away without closing it first.
  return (
    <UltraActionSheet
      actionSheetRef={actionSheetRef}
      onClose={() => NavigationAdapter.dismissOverlay(componentId)}
      useScrollView={false}
      accessibilityLabel="Notifications"
    >
      <View style={styles.content}>
        <Header>{'Quillnest mobile\nnotifications are disabled'}</Header>
        <QNActionButton text="ALLOW NOTIFICATIONS" size="large" onPress={allow} />
        <QNActionButton text="CANCEL" theme="secondary" size="large" onPress={close} />
      </View>
    </UltraActionSheet>
  );
}

const styles = StyleSheet.create({content: {gap: 16, paddingHorizontal: 14, paddingBottom: 30}});
