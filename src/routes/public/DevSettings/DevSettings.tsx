/*
 * Shows the developer settings in an action sheet: two switches, the choice of a server, and
 * either an editable address or the address in use. The values come from stores through the view
 * controller, and every change goes back through its functions, so the sheet has no state of its
 * own. The component must stay an observer, or changes in the stores wouldn't show up here.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {TestIds} from '@/constants/TestIds';
import {onChooseEnvClicked} from '@/controllers/DevSettings/onChooseEnvClicked';
import {LocalConfigController} from '@/core/LocalConfigController';
import {NetworkController} from '@/core/NetworkController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperTextInput} from '@/src/app/Components/fields/PaperTextInput';
import {SettingRowWithToggle} from '@/src/app/Components/fields/SettingRowWithToggle';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {useDevSettingsViewController} from './useDevSettingsViewController';

/** The builds that members use have no button for these settings. */
export const DevSettings = observer(function DevSettings({componentId}: {componentId: string}) {
  // `close` is for closing from code. The overlay that holds the sheet is dismissed in `onClose`.
  const {actionSheetRef, close} = useUltraActionSheet();
  const settings = useDevSettingsViewController();
  // Read during the render, which is what makes the observer follow these fields. With
  // `showLocalHost` the address becomes a text field, and each typed character goes to the store
  // and returns as `value`.
  const {envTitle, showLocalHost, localHostAddress} = settings.devSettingsData;

  const chooseEnv = () => {
    // The sheet closes before the list of servers opens. The callback passed on is a module
    // function that works on stores, so it still does its job when this sheet is gone.
    close();
    void onChooseEnvClicked(settings.dropDownOnPress);
  };

  return (
    <UltraActionSheet
      actionSheetRef={actionSheetRef}
      onClose={() => NavigationAdapter.dismissOverlay(componentId)}
      accessibilityLabel="Developer settings"
    >
      <SettingRowWithToggle
        title="Analytics events"
        value={settings.isAnalyticsEnabled}
        onValueChange={settings.toggleAnalytics}
      />
      <SettingRowWithToggle
        title="Report button"
        value={settings.isReportButtonEnabled}
        onValueChange={settings.toggleReportButton}
      />
      <View style={styles.server}>
        <QNActionButton
          text={envTitle || 'Choose env'}
          isCapitalized={false}
          size="large"
          testID={TestIds.LOGIN_AND_SIGNUP._ENV_DROP_DOWN}
          onPress={chooseEnv}
        />
        {showLocalHost ? (
          <PaperTextInput
            accessibilityLabel="Address"
            multiline
            autoCapitalize="none"
            value={localHostAddress}
            onChangeText={settings.onChangeText}
            contentStyle={styles.address}
          />
        ) : (
          <PaperText>{LocalConfigController.getApiAddress(NetworkController._getApiServer())}</PaperText>
        )}
      </View>
    </UltraActionSheet>
  );
});

const styles = StyleSheet.create({
  server: {gap: 16, padding: 14, paddingBottom: 24},
  address: {fontSize: 24, lineHeight: 30},
});
