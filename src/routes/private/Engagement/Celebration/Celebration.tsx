/*
 * Shows a birthday sheet under falling confetti and records that the user has seen it. Mounting
 * notes the greeting, raises the shared `BirthdayCardHelper.isShown` flag and hides the in-app
 * notification; unmounting lowers the flag and asks for the terms check. The sheet and the screen
 * are tied together both ways: the screen hook receives the sheet's `close`, and the sheet's
 * `onClose` calls the `dismiss` that the hook returns.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Colors} from '@/constants/Colors';
import {BirthdayCardHelper} from '@/controllers/Birthday/BirthdayCardHelper';
import {AppEventBus} from '@/core/AppEventBus';
import {tryAndLog} from '@/core/tryAndLog';
import {UserController} from '@/model/controllers/UserController';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {SvgImage} from '@/platform/svg';
import {Confetti} from '@/src/app/Components/motion/Confetti';
import {useModalScreen} from '@/src/app/Components/screens/useModalScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import cake from '@/src/assets/illustrations/birthday-cake.svg';

/**
 * Kept outside the component so that the hook gets the same object on every render.
 */
const ANALYTICS = {
  mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
  eventName: 'celebration_overlay',
  pageName: 'Birthday Screen View',
};

/** Greets a member on their birthday, once a year. */
export function Celebration({componentId}: {componentId: string}) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const [dismiss] = useModalScreen(componentId, ANALYTICS, close, NavigationAdapter.ORDER._LIGHT_BOX);
  // The empty object lets the destructuring work when no user is connected. `firstName` is then
  // undefined and the greeting falls back to 'Happy Birthday!' without a name.
  const {firstName} = UserController.getConnectedUser() ?? {};

  useOnMount(() => {
    const userId = UserController.getConnectedUserID();
    // Without a user ID nothing is recorded, but the greeting still appears. The async wrapper
    // turns a synchronous throw into a rejected promise, and the result is not awaited, so the
    // lines below run regardless.
    if (userId) void tryAndLog('Noting the greeting', async () => BirthdayCardHelper.onWatchedBirthdayCard(userId));

    // While this is shown, new terms of service don't open. They are checked again when it closes.
    BirthdayCardHelper.isShown = true;
    hideInAppNotification();
    return () => {
      // The flag must be lowered before the event goes out, or a listener that reads it would
      // still find the greeting on screen.
      BirthdayCardHelper.isShown = false;
      AppEventBus.syncEmit(EVENT.SETTINGS._CHECK_TOS);
    };
  });

  return (
    <View style={StyleSheet.absoluteFill}>
      <UltraActionSheet actionSheetRef={actionSheetRef} onClose={dismiss} accessibilityLabel="Happy Birthday">
        <View style={styles.card}>
          <SvgImage source={cake} width={180} height={180} />
          <PaperText accessibilityRole="header" style={styles.greeting}>
            {firstName ? `Happy Birthday,\n ${firstName}!` : 'Happy Birthday!'}
          </PaperText>
          <PaperText style={[Typography.body16, styles.text]}>
            There aren't many days you get to sit back and just relax. Make sure you get a little you time today!
          </PaperText>
        </View>
      </UltraActionSheet>
      <Confetti />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {alignItems: 'center', gap: 16, paddingHorizontal: 20, paddingVertical: 20},
  greeting: {...Typography.emphasis24, fontSize: 28, lineHeight: 30, textAlign: 'center', color: Colors.BLUE._FOUR},
  text: {textAlign: 'center'},
});
