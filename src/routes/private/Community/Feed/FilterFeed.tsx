/*
 * Shows a sheet where the member chooses which creative types and which kinds of posts the feed
 * should contain. Changes collect in useFeedSettings while the sheet is open, and the close button
 * saves them before closing. The types start from the preferences store, and choosing them happens
 * through the hook, not in the list itself. Each action on a filter is tracked under the same page
 * name.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {VendorTypeSelectionListView} from '@/src/app/Components/domain/VendorTypeSelectionListView';
import {SettingRowWithToggle} from '@/src/app/Components/fields/SettingRowWithToggle';
import {Icon} from '@/src/app/Components/images/Icon';
import {LoadFailure} from '@/src/app/Components/lists/LoadFailure';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {rootStore} from '@/stores/rootStore';
import {useFeedSettings} from './useFeedSettings';

const page = 'opportunity_filter';
const ANALYTICS = {pageName: 'Filter Feed Screen View'};
/**
 * The settings this sheet deals with, passed to the hook by name. The const assertion keeps the
 * literal names, so the type checker can tell them apart from arbitrary strings.
 */
const SETTINGS = ['showOfferedServicesOpportunities', 'filteredVendorTypes'] as const;

/**
 * Adds the page to each event. The properties are spread last, so a page among them would win.
 */
const track = (action: string, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties('action', action, {page, ...properties});

/** The filters of the feed. The close button saves them. */
export function FilterFeed({componentId}: {componentId: string}) {
  // The two results have different jobs: wrapperProps sets up the sheet, and providerProps
  // supplies the close function for the button in the header.
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: undefined,
    modalType: NavigationAdapter.ORDER._MODAL,
    analytics: ANALYTICS,
  });
  // The store holds objects, but the setting is a list of their values, so they are unwrapped
  // before they serve as the starting selection.
  const settings = useFeedSettings(SETTINGS, 'filteredVendorTypes', {
    filteredVendorTypes: rootStore.preferencesStore.filteredVendorTypes.map(({value}) => value),
  });
  // The plus button and a tap on a listed type lead to the same selection; only the tracked action
  // differs. Tapping a type therefore does not remove it directly.
  const chooseTypes = (action: string, properties?: object) => {
    track(action, properties);
    settings.chooseTypes(false, 'toggle_vendor_type_filtered_opps');
  };

  // The handle, swiping down and pressing the backdrop are all turned off, because those ways out
  // would bypass the save in the close button. If the settings fail to load, a retry notice takes
  // the place of the toggle, so the member cannot switch a value that is not known. The list of
  // types stays visible in both cases.
  return (
    <ActionsUltraActionSheet
      {...wrapperProps}
      withHandle={false}
      enablePanDownToClose={false}
      backdropPressBehavior="none"
      accessibilityLabel="Filter Feed"
    >
      <View style={styles.header}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Save and close"
          onPress={() => {
            // Saving comes before closing, while the sheet and its settings are still there.
            settings.save();
            providerProps.close();
          }}
          style={({pressed}) => [styles.close, pressed && styles.pressed]}
        >
          <Icon name="close" color={Colors.GREY._TWO} />
        </Pressable>
        <PaperText accessibilityRole="header" style={[Typography.title18, styles.title]}>
          Filter Feed
        </PaperText>
        <View style={styles.close} />
      </View>
      <PaperText style={[Typography.title16, styles.text]}>Only show opportunities tagged for</PaperText>
      <VendorTypeSelectionListView
        selectedCreativeTypes={settings.types}
        openSelectVendorType={() => chooseTypes('filter_plus')}
        itemOnTap={vendor_type => chooseTypes('filter_vendor_type', {vendor_type})}
        style={styles.types}
      />
      {settings.hasFailed ? (
        <LoadFailure text="Your settings could not be loaded" onRetry={settings.reload} />
      ) : (
        <SettingRowWithToggle
          title="Services offered"
          body="Show services offered by other creatives on your feed"
          value={settings.values.showOfferedServicesOpportunities}
          onValueChange={showOfferedServicesOpportunities => {
            // The event carries the new value of the switch, and change gets only the setting that
            // was touched.
            track('services_offered', {value: showOfferedServicesOpportunities});
            settings.change({showOfferedServicesOpportunities});
          }}
        />
      )}
    </ActionsUltraActionSheet>
  );
}

/**
 * The close style is also used by an empty view at the right end of the header. Its 54 points
 * balance the button on the left, so the title sits in the true centre.
 */
const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', height: 54, borderBottomWidth: 1, borderColor: Colors.GREY._ONE},
  close: {width: 54, height: 54, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  title: {flex: 1, textAlign: 'center'},
  text: {marginTop: 20, marginHorizontal: 14, color: Colors.GREY._TWO},
  types: {minHeight: 33, marginVertical: 14},
});
