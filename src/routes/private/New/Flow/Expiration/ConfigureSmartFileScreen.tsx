/*
 * Shows a file's title and expiration as two rows that open the matching editor. The flow is
 * looked up by its id on each render, and the expiration status derived from it decides both the
 * text of the second row and where a press leads. Renaming goes through a dialog and then
 * FlowController, while expiration is handled by a sheet or by a further screen. The screen itself
 * is a modal and is dismissed as one.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {
  ExpirationStatusOptions,
  expirationStatusOf,
  expiryOf,
  formatExpiry,
} from '@/controllers/SmartFiles/Expiration/expiration';
import {reloadProject} from '@/controllers/SmartFiles/reloadProject';
import {SmartFileConfigurationNavigator} from '@/controllers/SmartFiles/SmartFileConfigurationNavigator';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {FlowController} from '@/model/controllers/FlowController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {Icon} from '@/src/app/Components/images/Icon';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

const {_EXPIRED, _EXPIRATION_ON_DATE, _EXPIRATION_TBD, _NO_INFO} = ExpirationStatusOptions;
const {_LOAD} = ANALYTICS_EVENT_NAMES;
const PAGE = 'Configure smart file Screen';

interface ConfigureSmartFileScreenProps {
  componentId: string;
  flowId: string;
}

export const ConfigureSmartFileScreen = observer(function ConfigureSmartFileScreen({
  componentId,
  flowId,
}: ConfigureSmartFileScreenProps) {
  // May be undefined, and the code below allows for that: the title row stays without text, the
  // rename dialog starts with an empty title, and no date is worked out.
  const flow = FlowController.getFlowWithId(flowId);
  const status = expirationStatusOf(flow);
  // Without a flow or an expiry, the && chain ends early and date stays undefined, which the texts
  // further down use as their sign to show no date.
  const expiry = flow && expiryOf(flow);
  const date = expiry && formatExpiry(expiry);

  // This screen is dismissed as a modal, unlike the expiration screen opened from it, which is
  // popped.
  const close = () => NavigationAdapter.dismissModal(componentId, 'ConfigureSmartFileScreen');
  useNavigationScreen(componentId, {mainEvent: _LOAD, eventName: 'flow_configure', pageName: PAGE}, close, buttonId => {
    if (buttonId === Screens.NEW.FLOW.CONFIGURE._CLOSE) close();
  });
  // This is the flow's own status field, not the expiration status computed above.
  useOnMount(() => QNAnalyticsController.newTrackWithProperties(_LOAD, 'configure', {status: flow?.status}));

  const rename = () =>
    SmartFileConfigurationNavigator.openSmartFileRenaming({
      title: flow?.title ?? '',
      id: flowId,
      // Uses flowId and not an id from the dialog, so the rename applies to the file this screen
      // was opened for. reloadProject is handed on to rename and isn't called here.
      onSubmit: ({title}) => FlowController.rename({id: flowId, title}, reloadProject),
    });
  // The status picks the way: without information a press does nothing, an expired file gets its
  // own sheet, and the remaining statuses lead to the expiration screen.
  const openExpiration = () => {
    if (status === _NO_INFO) return;
    if (status === _EXPIRED) return void SmartFileConfigurationNavigator.openExpiredSmartFileActionSheet({flowId});
    // True with a known date as well as with one still to be determined, as both mean that an
    // expiration is already set up. Of the statuses that get this far, _NO_EXPIRATION gives false.
    const isSet = status === _EXPIRATION_ON_DATE || status === _EXPIRATION_TBD;
    void SmartFileConfigurationNavigator.openSmartFileExpirationScreen(componentId, flowId, isSet);
  };

  // Builds the texts for the five statuses and picks one by key, so a new status needs an entry
  // here or the row stays without text. The text for _EXPIRED starts with a space because it
  // follows the EXPIRED badge: with a date the row reads "EXPIRED on" and the date, without one
  // just the badge. A file due on a date that can't be told falls back to "TBD".
  const expiration = {
    [_EXPIRED]: date ? ` on ${date}` : '',
    [_EXPIRATION_ON_DATE]: `Expires: ${date ?? 'TBD'}`,
    [_EXPIRATION_TBD]: 'Expires: TBD',
    [ExpirationStatusOptions._NO_EXPIRATION]: 'No expiration set',
    [_NO_INFO]: 'no available information...',
  }[status];

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <PaperText style={[Typography.body16, styles.quiet, styles.description]}>
        {`These settings directly affect your clients' experience and interaction with this ${EntityUINames.FILE_SINGLE}.` +
          "\nLet's put your best foot forward!"}
      </PaperText>
      <Row
        icon="text"
        title="Title"
        text={flow?.title}
        onPress={() => void rename()}
        testID={TestIds.FLOW.CONFIGURE._TITLE_SECTION}
      />
      <Row
        icon="clock"
        title="File expiration"
        text={expiration}
        isExpired={status === _EXPIRED}
        onPress={openExpiration}
        testID={TestIds.FLOW.CONFIGURE._FILE_EXPIRATION_SECTION}
      />
    </ScrollView>
  );
});

interface RowProps {
  icon: string;
  title: string;
  text?: string;
  /**
   * Puts the EXPIRED badge in front of the text, which must then read as its continuation.
   */
  isExpired?: boolean;
  onPress(): void;
  testID: string;
}

/**
 * The whole row is the button; the pencil at its end is just a picture without a press handler of
 * its own.
 */
const Row = ({icon, title, text, isExpired = false, onPress, testID}: RowProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
    testID={testID}
  >
    <Icon name={icon} size={18} color={Colors.BLACK._TWO} />
    <View style={styles.texts}>
      <PaperText style={Typography.body18}>{title}</PaperText>
      <View style={styles.line}>
        {isExpired ? <PaperText style={styles.expired}>EXPIRED</PaperText> : null}
        <PaperText style={[Typography.body14, styles.quiet]}>{text}</PaperText>
      </View>
    </View>
    <Icon name="edit" size={16} color={Colors.BLUE._THREE} />
  </Pressable>
);

/**
 * The texts take the free width between the two icons, which keeps the pencils of both rows below
 * each other at the right edge.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  content: {padding: 20},
  quiet: {color: Colors.GREY._TWO},
  description: {paddingBottom: 20, borderBottomWidth: 1, borderBottomColor: Colors.GREY._ONE},
  row: {
    minHeight: 85,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GREY._ONE,
  },
  pressed: {opacity: 0.6},
  texts: {flex: 1, gap: 5},
  line: {flexDirection: 'row', alignItems: 'center'},
  expired: {
    paddingHorizontal: 6,
    borderRadius: 10,
    fontSize: 11,
    lineHeight: 18,
    fontWeight: '600',
    color: Colors._QUILLNEST_RED,
    backgroundColor: Colors._QUILLNEST_RED_OPACITY_15,
  },
});
