/*
 * Lays out the settings tab as one scrolling list of sections, with the time tracker bar below it.
 * The view controller hook supplies the flags that decide which optional parts appear and in what
 * order; the sections fetch their own data. Pulling the list down runs `onRefresh`, and
 * `isRefreshing` drives the spinner.
 */
import {observer} from 'mobx-react-lite';
import {RefreshControl, ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {SettingsViewActions} from '@/controllers/Settings/SettingsViewActions';
import {TimeTrackerBar} from '@/src/app/Components/domain/TimeTrackerBar';
import {SetupGuideWidget} from '@/src/routes/private/NewSetupGuide/SetupGuideWidget';
import {EnvView} from './EnvView';
import {LogOutView} from './LogOutView';
import {SettingsAccountSectionView} from './SettingsAccountSectionView';
import {SettingsAppSectionView} from './SettingsAppSectionView';
import {SettingsEnableNotificationsView} from './SettingsEnableNotificationsView';
import {SettingsInfoView} from './SettingsInfoView';
import {SettingsSocialView} from './SettingsSocialView';
import {useNewAppSettingsViewController} from './useNewAppSettingsViewController';

export const AppSettings = observer(function AppSettings({componentId}: {componentId: string}) {
  // The hook runs inside the observer, so a change to a MobX observable that it reads during
  // rendering renders this screen again.
  const {
    isPushNotificationsEnabled,
    isRefreshing,
    onRefresh,
    showSetupGuideWidget,
    userActivatedAndAddedBankAccount,
    versionText,
  } = useNewAppSettingsViewController();
  // The element is created once and placed in one of two slots with opposite conditions, so it
  // appears exactly once. When the flag changes, React sees a different slot and mounts the
  // section anew, which drops its local state.
  const appSection = <SettingsAppSectionView componentId={componentId} />;

  return (
    <View style={styles.screen}>
      <ScrollView refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}>
        {!isPushNotificationsEnabled && <SettingsEnableNotificationsView />}
        {showSetupGuideWidget && <SetupGuideWidget isSettings />}
        {userActivatedAndAddedBankAccount && appSection}
        <SettingsAccountSectionView componentId={componentId} />
        {!userActivatedAndAddedBankAccount && appSection}
        <SettingsInfoView />
        <SettingsSocialView />
        <LogOutView onPress={SettingsViewActions.onTryLogout} />
        <EnvView versionText={versionText} />
      </ScrollView>
      <TimeTrackerBar />
    </View>
  );
});

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.WHITE._THREE}});
