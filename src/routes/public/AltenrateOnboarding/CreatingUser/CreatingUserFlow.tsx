/*
 * Runs a full-screen cover through its steps: it rises, asks about notifications if wanted, shows
 * the setting up of the account, and sinks again. Two flags drive this, one for the page inside
 * and one for the animation. The way out has a fixed order: the document opens, the cover sinks,
 * and only then is the overlay dismissed.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {openFirstDocument} from '@/controllers/Onboarding/openFirstDocument';
import {requestPermissions} from '@/controllers/PushNotifications/pushPermission';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {AnimatedView, afterAnimations, animations} from '@/platform/animation';
import {BottomInset} from '@/src/app/Components/screens/BottomInset';
import {useAndroidBackButton} from '@/src/app/Components/screens/useAndroidBackButton';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {NotificationsPermission} from './NotificationsPermission';
import {SettingUpUser} from './SettingUpUser';

const {_ACTION, _LOAD, _SUCCESS} = ANALYTICS_EVENT_NAMES;
/**
 * ASKING and CREATED name the two steps in analytics. track uses ASKING unless told otherwise.
 */
const {_SIGNUP_ENABLE_NOTIFICATIONS: ASKING, _SIGNUP_USER_CREATED: CREATED} = ANALYTICS_PAGES.ONBOARDING;
const track = (kind: string, name: string, page: string = ASKING) =>
  QNAnalyticsController.newTrackWithProperties(kind, name, {page});

animations.set('coverRises', {from: {translateY: 900}, to: {translateY: 0}});
// Moving down by the height of the screen takes the cover fully out of view.
animations.set('coverSinks', {from: {translateY: 0}, to: {translateY: SCREEN._HEIGHT}});

interface CreatingUserFlowProps {
  componentId: string;
  /** The id of the screen with the questions, which then opens the test file. */
  parentComponentId: string;
  askNotificationsPermissions: boolean;
}

/** Covers the questions while the server creates the account, and then opens the first document. */
export function CreatingUserFlow(props: CreatingUserFlowProps) {
  const {componentId, parentComponentId, askNotificationsPermissions} = props;
  // The prop only sets the start. With false, the cover begins with the setting up.
  const [isAsking, setIsAsking] = useState(askNotificationsPermissions);
  const [isLeaving, setIsLeaving] = useState(false);
  useOnMount(() => track(_LOAD, ASKING));
  useAndroidBackButton(() => true); // Android's back button does nothing while the account is being created

  const onPermissionsAction = async (isWanted: boolean) => {
    track(_ACTION, isWanted ? 'enable_notifications' : 'skip_enable_notifications');
    try {
      // Success is tracked only if the permission was granted. A refusal, like a "no thanks",
      // still goes on to the next page.
      if (isWanted && (await requestPermissions())) track(_SUCCESS, 'enable_notifications');
      setIsAsking(false);
    } catch (error) {
      // After an error, isAsking is still true, so the question stays and can be answered again.
      Log.log('create user ask permission error', error);
    }
  };

  // The first document opens before this cover is removed. Otherwise the questions below would be visible for a moment.
  const leadOn = async () => {
    // If this fails, the lines below don't run and the cover stays up.
    await openFirstDocument(parentComponentId);
    setIsLeaving(true);
    // The new animation needs time to play. Dismissing the overlay right away would cut it off.
    await afterAnimations();
    NavigationAdapter.dismissOverlay(componentId);
  };
  // The account exists at this step, so the press is tracked under CREATED and not under the
  // default page.
  const onWhatsNext = useSinglePress(leadOn)(() => track(_ACTION, 'continue_to_onboarding', CREATED));

  return (
    <AnimatedView animation={isLeaving ? 'coverSinks' : 'coverRises'} duration={500} style={styles.cover}>
      {isAsking ? (
        <NotificationsPermission onPermissionsAction={onPermissionsAction} />
      ) : (
        <SettingUpUser onWhatsNext={onWhatsNext} />
      )}
      <BottomInset />
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  cover: {...StyleSheet.absoluteFill, backgroundColor: Colors.WHITE._ONE},
});
