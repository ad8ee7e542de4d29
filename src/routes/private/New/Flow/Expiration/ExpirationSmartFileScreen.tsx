/*
 * Lets the user switch automatic expiration of a file on or off, set it up, or expire the file at
 * once. The switch changes local state and decides which part is shown: the settings with their
 * footer, or the footer alone. Nothing is sent until SAVE & EXIT, which saves the settings or
 * switches the expiration off, depending on that state. The way back is handed to the actions and
 * not called beside them, so they decide when the screen is left.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {URLS} from '@/constants/AppConstants/URLS';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {SmartFileExpirationActions} from '@/controllers/SmartFiles/Expiration/SmartFileExpirationActions';
import {showFlowPreview} from '@/controllers/SmartFiles/flowMenuActions';
import {SmartFileConfigurationNavigator} from '@/controllers/SmartFiles/SmartFileConfigurationNavigator';
import {openExternalUrl} from '@/core/openExternalUrl';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {FlowController} from '@/model/controllers/FlowController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {dismissKeyboard} from '@/platform/keyboard';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {SettingRowWithToggle} from '@/src/app/Components/fields/SettingRowWithToggle';
import {FormScrollView} from '@/src/app/Components/screens/FormScrollView';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {AutoExpirationForm} from './AutoExpirationForm';
import {useAutoExpiration} from './useAutoExpiration';

const {EXPIRATION} = Screens.NEW.FLOW.CONFIGURE;
const ids = TestIds.FLOW.CONFIGURE.EXPIRATION.MAIN;
const {_LOAD, _ACTION} = ANALYTICS_EVENT_NAMES;
const PAGE = 'File expiration screen';

interface ExpirationSmartFileScreenProps {
  componentId: string;
  flowId: string;
  /** Whether the file already has an automatic expiration. The screen then opens with its settings. */
  isSettingsOpen?: boolean;
}

export function ExpirationSmartFileScreen({
  componentId,
  flowId,
  isSettingsOpen = false,
}: ExpirationSmartFileScreenProps) {
  // The prop gives just the first value; from then on the switch is in charge. Turning it off
  // removes the settings and the hook state in them, so turning it on again mounts them anew.
  const [isAutoExpiration, setAutoExpiration] = useState(isSettingsOpen);
  // Used for analytics alone; the layout doesn't depend on it.
  const status = FlowController.getFlowWithId(flowId)?.status;

  const goBack = () => void NavigationAdapter.pop(componentId);
  useNavigationScreen(componentId, {mainEvent: _LOAD, eventName: PAGE, pageName: PAGE}, goBack, buttonId => {
    if (buttonId === EXPIRATION._BACK) goBack();
    // Going back ends here too, as its id isn't the preview's, so the lines below run for the
    // preview button alone.
    if (buttonId !== EXPIRATION._PREVIEW) return;
    QNAnalyticsController.newTrackWithProperties(_ACTION, 'preview_expiration', {status});
    dismissKeyboard();
    void showFlowPreview(flowId);
  });
  // Tells how the screen was opened, not what the user did with the switch later.
  useOnMount(() =>
    QNAnalyticsController.newTrackWithProperties(_LOAD, 'smarf_expiration', {
      status,
      auto_expiration: isSettingsOpen ? 'on' : 'off',
    }),
  );

  const toggle = () => {
    // Still the value from before the press: if the switch was on, the event says
    // "tapped_to_disable" and the next line but one turns it off.
    const type = isAutoExpiration ? 'tapped_to_disable' : 'tapped_to_enable';
    QNAnalyticsController.newTrackWithProperties(_ACTION, 'auto_expire_toggled', {type});
    setAutoExpiration(!isAutoExpiration);
  };
  const openArticle = () => {
    // Puts the keyboard away before leaving for the article, as the count field may still have the
    // focus.
    dismissKeyboard();
    void openExternalUrl(URLS._FILE_EXPIRATION);
  };

  // Both branches below need the same two props, and the footer without settings gets them
  // directly.
  const ways = {flowId, goBack};
  return (
    <FormScrollView style={styles.content}>
      <PaperText style={Typography.body16}>
        {'Add an expiration to encourage clients to respond quickly. '}
        <PaperText accessibilityRole="link" onPress={openArticle} style={styles.link} testID={ids._LEARN_MORE_BUTTON}>
          Learn more
        </PaperText>
      </PaperText>
      <SettingRowWithToggle
        title="Automatically expire file..."
        value={isAutoExpiration}
        onValueChange={toggle}
        containerStyle={styles.toggle}
      />
      {isAutoExpiration ? (
        <Automatic {...ways} />
      ) : (
        <Footer {...ways} onSave={() => void SmartFileExpirationActions.switchOffAutoExpiration(flowId, goBack)} />
      )}
    </FormScrollView>
  );
}

interface Ways {
  flowId: string;
  /** Returns to the previous screen, before the request is sent. */
  goBack(): void;
}

/**
 * A component of its own, so that useAutoExpiration runs just while the switch is on. A hook can't
 * be called under a condition, but a component can be rendered under one.
 */
function Automatic({flowId, goBack}: Ways) {
  const form = useAutoExpiration(flowId);
  // Given to saveAutoExpiration instead of being run on the press, so a save that doesn't go
  // through to leaving keeps the form open. onSending comes first, while the form is still on the
  // screen; goBack then takes the screen away.
  const leave = () => {
    form.onSending();
    goBack();
  };
  return (
    <>
      <AutoExpirationForm form={form} />
      <Footer
        flowId={flowId}
        goBack={goBack}
        text={form.description}
        onSave={() => void SmartFileExpirationActions.saveAutoExpiration(flowId, form.values, leave)}
      />
    </>
  );
}

/**
 * Shared by both states of the switch. They differ in what onSave does and in the text, which
 * comes from the form's description and is left out when there is none.
 */
function Footer({flowId, goBack, text, onSave}: Ways & {text?: string; onSave(): void}) {
  // Opens a sheet that asks first. It gets goBack so that, once the user confirms, this screen can
  // be left as well.
  const expireNow = () =>
    void SmartFileConfigurationNavigator.openExpireNowSmartFileActionSheet({flowId, goBackToConfigureScreen: goBack});
  return (
    <View style={styles.footer}>
      {text ? <PaperText style={[Typography.body14, styles.expiry]}>{text}</PaperText> : null}
      <View style={styles.buttons}>
        <QNActionButton
          theme="secondary"
          text="EXPIRE NOW"
          onPress={expireNow}
          testID={ids._AUTO_OPEN_EXPIRE_NOW_BUTTON}
        />
        <QNActionButton text="SAVE & EXIT" onPress={onSave} testID={ids._AUTO_OPEN_SAVE_EXIT_BUTTON} />
      </View>
    </View>
  );
}

/**
 * The footer's automatic top margin takes up the free height that flexGrow gives the content. It
 * therefore sits at the bottom when the settings are short and follows them when they are long.
 */
const styles = StyleSheet.create({
  content: {flexGrow: 1, paddingVertical: 20},
  toggle: {marginLeft: 0, paddingRight: 0},
  link: {textDecorationLine: 'underline', color: Colors.BLUE._THREE},
  footer: {marginTop: 'auto', paddingTop: 24, gap: 12},
  expiry: {textAlign: 'center', color: Colors.GREY._TWO},
  buttons: {flexDirection: 'row', justifyContent: 'space-between'},
});
