/*
 * Connects the developer settings to the stores and the network controller. The actions are module
 * functions, because all they change lives in shared stores, and they can run without a mounted
 * sheet. Choosing a server sets it in the network controller and then records its title for the
 * button and the sheet.
 */
import {QN_DOMAIN_SELECT} from '@/constants/AppConstants/QN_DOMAIN_SELECT';
import {showReporterElement} from '@/controllers/DevSettings/showReporterElement';
import {DevLocalConfig} from '@/core/DevLocalConfig';
import {defaultEnv} from '@/core/Environments';
import {Log} from '@/core/Log';
import {NetworkController} from '@/core/NetworkController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';

const {devSettingsStore, featureFlagStore} = rootStore;
const {_LOCALHOST_DEVICE} = QN_DOMAIN_SELECT;
const setApiServer = NetworkController.setApiServer;

/** Each change of the address takes effect at once. */
function talkToLocalServer(localHostAddress: string) {
  devSettingsStore.updateDevSettingsData({localHostAddress});
  setApiServer(_LOCALHOST_DEVICE, true, localHostAddress);
}

function dropDownOnPress(title: string) {
  Log.log('dropDownOnPress', title);
  const showLocalHost = title === _LOCALHOST_DEVICE;
  // The local server starts with a preset address, which replaces one typed earlier. Other servers
  // are set by title alone.
  if (showLocalHost) talkToLocalServer(DevLocalConfig.BASE_URL_OFFICE);
  else setApiServer(title, true);
  devSettingsStore.updateDevSettingsData({showLocalHost, envTitle: title});
}

function toggleReportButton(isOn: boolean) {
  featureFlagStore.setIsReportButtonEnabled(isOn);
  const {reporterComponentId} = featureFlagStore;
  if (isOn) void showReporterElement();
  else if (reporterComponentId) NavigationAdapter.dismissOverlay(reporterComponentId);
}

export function useDevSettingsViewController() {
  useOnMount(() => {
    // A title is already there when a server was chosen or the sheet was opened before, and it
    // must not be overwritten.
    if (devSettingsStore.devSettingsData.envTitle) return;
    const current = NetworkController.getCurrEnvDescription();
    if (!current) setApiServer(defaultEnv.description);
    // If the controller knows its server, only the title is filled in. If not, the server and the
    // title both take the default, so the two agree.
    devSettingsStore.updateDevSettingsData({envTitle: current ?? defaultEnv.description});
  });

  return {
    devSettingsData: devSettingsStore.devSettingsData,
    isAnalyticsEnabled: featureFlagStore.analyticsEnabled,
    toggleAnalytics: (isOn: boolean) => featureFlagStore.setIsAnalyticsEnabled(isOn),
    isReportButtonEnabled: featureFlagStore.reportButtonEnabled,
    toggleReportButton,
    dropDownOnPress,
    onChangeText: talkToLocalServer,
  };
}
