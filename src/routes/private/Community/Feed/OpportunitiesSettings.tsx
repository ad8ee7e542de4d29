/*
 * Lets a member choose the vendor types, the radius and the two switches that decide which
 * opportunities they hear about. useFeedSettings loads and holds the values; each control passes
 * its new value to change, which updates the display at once but sends nothing. save runs when the
 * screen is hidden or unmounted and when the app stops being active, and an app event loads the
 * settings again. Those moments can overlap, so save records what it has sent and a later call
 * leaves it out.
 */
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {appState} from '@/platform/appState';
import {VendorTypeSelectionListView} from '@/src/app/Components/domain/VendorTypeSelectionListView';
import {SettingRowWithToggle} from '@/src/app/Components/fields/SettingRowWithToggle';
import {Slider} from '@/src/app/Components/fields/Slider';
import {ReloadView} from '@/src/app/Components/lists/ReloadView';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useIsScreenVisible} from '@/src/app/Components/screens/useIsScreenVisible';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {rootStore} from '@/stores/rootStore';
import {RADII, RadiusTrack} from './RadiusTrack';
import {useFeedSettings} from './useFeedSettings';

const PAGE = 'opportunity_settings';
const ANALYTICS = {pageName: 'Opportunities Settings View'};
/**
 * Only these names are picked from the server's answer, and only these are marked as unsent after
 * a failed save. A setting changed here but missing from this list would still count as sent after
 * its request failed.
 */
const SETTINGS = [
  'newOpportunityPushEnabled',
  'emailDigestEnabled',
  'subscribedVendorTypes',
  'notificationRadius',
] as const;

const track = (action: string, new_state: unknown) =>
  QNAnalyticsController.newTrackWithProperties('tap', action, {page: PAGE, new_state});

/** Changes are saved when the member leaves the screen. */
export function OpportunitiesSettings({componentId}: {componentId: string}) {
  // The stored radius seeds the first render, so the text and slider have a value before the
  // server answers. The other settings stay undefined until the load.
  const settings = useFeedSettings(SETTINGS, 'subscribedVendorTypes', {
    notificationRadius: rootStore.preferencesStore.notificationRadius ?? undefined,
  });
  const {values, change, save} = settings;
  const isVisible = useIsScreenVisible(componentId);
  useEffect(() => {
    if (!isVisible) save();
  }, [isVisible, save]);
  // save itself is the cleanup function, so pending changes also go out when the screen is
  // unmounted while still visible.
  useEffect(() => save, [save]);
  useOnMount(() => appState.subscribe(activity => activity !== 'active' && save()));
  // The load waits for saves under way and lays unsaved changes over the answer, so coming back to
  // the app does not undo a choice.
  useAppEvent(EVENT.APPSTATE._ACTIVE, settings.reload);

  const close = () => NavigationAdapter.dismissModal(componentId, PAGE);
  useNavigationScreen(componentId, ANALYTICS, close, id => id === Screens.OPPORTUNITIES.SETTINGS._CLOSE && close());

  const chooseTypes = () => settings.chooseTypes(true, 'toggle_vendor_type_opp_subscription');
  // While this is undefined, the text shows '…', the slider rests at 25 and no label is
  // highlighted.
  const radius = values.notificationRadius;
  const place = UserController.getConnectedUser().getUserAddress()?.name;

  // True only if no load has succeeded yet. When a later reload fails, the controls stay with the
  // values they have.
  if (settings.hasFailed) {
    return (
      <View style={styles.screen}>
        <ReloadView onReloadPress={settings.reload} />
      </View>
    );
  }
  // The slider's range must match RADII: 25 to 175 in steps of 25 gives 7 stops, one for each mark
  // and label. Dragging updates the value through onChange, while the analytics event waits for
  // onRelease.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.group}>
        <PaperText style={Typography.title18}>Industry</PaperText>
        <PaperText style={[Typography.body14, styles.text]}>
          Get notified about opportunities tagged for specific industries. Select as many as you’d like.
        </PaperText>
      </View>
      {values.subscribedVendorTypes ? (
        <VendorTypeSelectionListView
          selectedCreativeTypes={settings.types}
          openSelectVendorType={chooseTypes}
          itemOnTap={chooseTypes}
          style={styles.types}
        />
      ) : (
        <View style={styles.types} />
      )}
      <View style={[styles.group, styles.line]}>
        <PaperText style={Typography.title18}>Radius</PaperText>
        <PaperText style={[Typography.body14, styles.text]}>
          {`You'll get emails & notifications for opportunities within ${radius ?? '…'} miles${place ? ` from ${place}` : ''}`}
        </PaperText>
        <Slider
          accessibilityLabel="Radius in miles"
          value={radius ?? RADII[0]}
          minValue={RADII[0]}
          maxValue={175}
          step={25}
          track={<RadiusTrack />}
          onChange={notificationRadius => change({notificationRadius})}
          onRelease={miles => track('change_opp_radius', miles)}
        />
        <View aria-hidden style={styles.labels}>
          {RADII.map(miles => (
            <PaperText key={miles} style={[Typography.caption12, styles.label, miles === radius && styles.current]}>
              {`${miles}mi`}
            </PaperText>
          ))}
        </View>
      </View>
      <SettingRowWithToggle
        title="New Opportunities"
        body="Receive notifications for opportunities near you that match your discovery preferences."
        value={values.newOpportunityPushEnabled}
        onValueChange={newOpportunityPushEnabled => {
          track('toggle_opp_push_notifications', newOpportunityPushEnabled);
          change({newOpportunityPushEnabled});
        }}
      />
      <SettingRowWithToggle
        title="Opportunity Digest Email"
        body="Every week, you'll get an email with the most relevant opportunities for you."
        value={values.emailDigestEnabled}
        onValueChange={emailDigestEnabled => {
          track('toggle_opp_email_digest', emailDigestEnabled);
          change({emailDigestEnabled});
        }}
      />
    </ScrollView>
  );
}

/**
 * The labels line up with the marks of RadiusTrack: the first label's center is at -6 + 38 / 2 =
 * 13 and the first mark's at 12 + 2 / 2 = 13. Change these widths and margins together.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  content: {paddingVertical: 20},
  group: {gap: 6, paddingHorizontal: 14},
  line: {paddingVertical: 20, marginBottom: 12, borderTopWidth: 1, borderBottomWidth: 1, borderColor: Colors.GREY._ONE},
  text: {color: Colors.GREY._TWO},
  types: {minHeight: 44, marginVertical: 14},
  labels: {flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -6},
  label: {width: 38, textAlign: 'center', color: Colors.GREY._TWO},
  current: {color: Colors.BLACK._TWO, fontWeight: '600'},
});
