/*
 * Introduces the community with a title, four selling points and one button. Pressing the button
 * stores that the introduction was read, then either closes the view or, for a member without an
 * address, opens the location screen. In that second case this view stays open until the location
 * event arrives and closes it.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Colors} from '@/constants/Colors';
import {OpportunitiesViewController} from '@/controllers/Community/OpportunitiesViewController';
import {AsyncUtils} from '@/core/AsyncUtils';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {UserController} from '@/model/controllers/UserController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {QNGradientButtonWrapper} from '@/src/app/Components/buttons/QNGradientButtonWrapper';
import {Icon} from '@/src/app/Components/images/Icon';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useModalScreen} from '@/src/app/Components/screens/useModalScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/**
 * Each pair is an icon name and its text. The icon name is also the React key, so no icon may
 * appear twice.
 */
const LINES = [
  ['pin', 'Target opportunities to specific locations & industries'],
  ['notifications', 'Get notified of relevant opportunities to YOU'],
  ['team-project', 'The epicenter of creative collaboration - styled shoots, workshops & more…'],
  ['shield', 'No SPAM + join FREE'],
];

/** Shown only once. If the member has no business location yet, the next screen asks for it. */
export function OpportunityFirstGlanceView({componentId}: {componentId: string}) {
  // The callback uses close before it has been assigned. That works as long as the hook calls it
  // later, not while this line is still running.
  const [close] = useModalScreen(componentId, {}, () => close());
  useOnMount(() => QNAnalyticsController.startScreen('Community First Glance View'));
  useAppEvent(EVENT.COMMUNITY._USER_LOCATION_IS_BEING_CHANGED, close);

  const goOn = () => {
    const key = ASYNC_STORAGE._WATCHED_OPPORTUNITIES_MODAL_KEY;
    // Not awaited, so a slow or failed write does not hold the member back. It comes before the
    // branch, so the note is made even if the member then gives no location.
    void tryAndLog('Noting that the introduction was read', () => AsyncUtils.setByKey(key, 'true'));
    if (UserController.getConnectedUser().getUserAddress()) close();
    else
      void OpportunitiesViewController.openSetUserLocationScreen(componentId, undefined, NavigationAdapter.ORDER._PUSH);
  };

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <PaperText accessibilityRole="header" style={styles.title}>
          {'The Creative Community to\nGet & Share Opportunities'}
        </PaperText>
        {LINES.map(([icon, text]) => (
          <View key={icon} style={styles.line}>
            <Icon name={icon} color={Colors.PURPLE._ONE} />
            <PaperText style={[Typography.body16, styles.text]}>{text}</PaperText>
          </View>
        ))}
      </ScrollView>
      <QNGradientButtonWrapper isFloating isEnabled buttonText="GOT IT!" onPress={goOn} />
    </View>
  );
}

/**
 * The bottom padding lets the last line scroll clear of the floating button, and flex: 1 makes
 * long texts wrap beside their icon.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  content: {gap: 20, paddingTop: 58, paddingBottom: 100, paddingHorizontal: 14},
  title: {marginBottom: 14, ...Typography.display24, lineHeight: 29, textAlign: 'center'},
  line: {flexDirection: 'row', gap: 14},
  text: {flex: 1},
});
