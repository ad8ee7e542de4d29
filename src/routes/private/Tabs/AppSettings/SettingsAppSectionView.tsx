/*
 * Builds the app section of the settings: switching company, preferences, notifications and
 * referral. The company row is there only for users with several companies. The pages for
 * preferences and notifications are opened with this screen's `componentId`, which is why it is
 * passed down from the settings screen.
 */
import {observer} from 'mobx-react-lite';
import {TestIds} from '@/constants/TestIds';
import {PushNotificationSettingsActions} from '@/controllers/Settings/PushNotificationSettingsActions';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {SettingsRowWithIconView} from './SettingsRowWithIconView';
import {SettingsSection} from './SettingsSection';
import {useSwitchCompanyViewController} from './useSwitchCompanyViewController';
import {useTouchablesViewController} from './useTouchablesViewController';

export const SettingsAppSectionView = observer(function SettingsAppSectionView({componentId}: {componentId: string}) {
  // Called on each render, even when the company row is hidden, because a hook must not depend on
  // a condition.
  const {onSwitchCompanyPress} = useSwitchCompanyViewController();
  const {referralProps} = useTouchablesViewController();
  // An undefined name makes `subText` undefined as well, so the row has no second line and falls
  // back to the lower minimum height.
  const companyName = CompanyController.getConnectedCompanyName();

  // The rows that open a page set `isSidePushOpen` to get an arrow. The referral row has no
  // condition and stays last, so it alone turns its separator off; a row added after it would need
  // to take that over.
  return (
    <SettingsSection title="APP SETTINGS">
      {UserController.isMultiCompany() ? (
        <SettingsRowWithIconView
          iconObject={{name: 'switch'}}
          text="Switch company"
          subText={companyName && `Signed into: ${companyName}`}
          onPress={onSwitchCompanyPress}
        />
      ) : null}
      <SettingsRowWithIconView
        iconObject={{name: 'preferences'}}
        text="App preferences"
        subText="Manage AI, calendar, and support settings."
        isSidePushOpen
        onPress={() => void PushNotificationSettingsActions.openAppPreferencesPage(componentId)}
      />
      <SettingsRowWithIconView
        iconObject={{name: 'notifications'}}
        text="Mobile notifications"
        subText="Manage your real-time updates."
        isSidePushOpen
        onPress={() => void PushNotificationSettingsActions.openMobileNotificationsPage(componentId)}
      />
      <SettingsRowWithIconView
        iconObject={{name: 'refer'}}
        text="Refer & earn"
        subText="Share your personal referral link."
        onPress={referralProps.onReferralPressed}
        testID={TestIds.SETTINGS._REFERRAL_BUTTON}
        shouldShowSeparator={false}
      />
    </SettingsSection>
  );
});
