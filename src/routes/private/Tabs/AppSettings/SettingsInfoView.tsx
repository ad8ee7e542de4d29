/*
 * Builds the general section of the settings, with help, rating, account removal and terms. The
 * rows hold no logic; their handlers come from the shared `infoProps`. The whole section is hidden
 * while the connected user has no id.
 */
import {observer} from 'mobx-react-lite';
import {TestIds} from '@/constants/TestIds';
import {UserController} from '@/model/controllers/UserController';
import {SettingsRow} from './SettingsRow';
import {SettingsRowWithIconView} from './SettingsRowWithIconView';
import {SettingsSection} from './SettingsSection';
import {useInfoViewController} from './useInfoViewController';

const ids = TestIds.SETTINGS;

export const SettingsInfoView = observer(function SettingsInfoView() {
  // Stays above the early return, since React needs hooks to run in the same order on each render.
  const {infoProps} = useInfoViewController();
  // Being read inside the observer, an observable id brings the section back by itself when it is
  // set.
  if (!UserController.getConnectedUser().id) return null;

  return (
    <SettingsSection title="GENERAL">
      <SettingsRowWithIconView
        iconObject={{name: 'chat'}}
        text="Chat With Us"
        onPress={infoProps.onChatWithUsPress}
        testID={ids._CHAT_BUTTON}
      />
      <SettingsRowWithIconView
        iconObject={{name: 'faq'}}
        text="FAQ"
        onPress={infoProps.onFAQPress}
        testID={ids._FAQ_BUTTON}
      />
      <SettingsRowWithIconView
        iconObject={{name: 'rate'}}
        text="Rate the App"
        onPress={infoProps.onRateAppPress}
        testID={ids._RATE_BUTTON}
      />
      <SettingsRow text="Cancel account" onPress={infoProps.onRemoveAccountPress} />
      <SettingsRow text="Terms & privacy" onPress={infoProps.onTermsAndPrivacyPress} shouldShowSeparator={false} />
    </SettingsSection>
  );
});
