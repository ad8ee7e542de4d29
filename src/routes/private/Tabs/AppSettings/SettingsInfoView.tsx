import {observer} from 'mobx-react-lite';
import {UserController} from '@/model/controllers/UserController';
import {SettingsRow} from './SettingsRow';
import {SettingsRowWithIconView} from './SettingsRowWithIconView';
import {SettingsSection} from './SettingsSection';
import {useInfoViewController} from './useInfoViewController';

export const SettingsInfoView = observer(function SettingsInfoView() {
  const {infoProps} = useInfoViewController();
  if (!UserController.getConnectedUser().id) return null;

  return (
    <SettingsSection title="GENERAL">
      <SettingsRowWithIconView iconObject={{name: 'chat'}} text="Chat With Us" onPress={infoProps.onChatWithUsPress} />
      <SettingsRowWithIconView iconObject={{name: 'faq'}} text="FAQ" onPress={infoProps.onFAQPress} />
      <SettingsRowWithIconView iconObject={{name: 'rate'}} text="Rate the App" onPress={infoProps.onRateAppPress} />
      <SettingsRow text="Cancel account" onPress={infoProps.onRemoveAccountPress} />
      <SettingsRow text="Terms & privacy" onPress={infoProps.onTermsAndPrivacyPress} shouldShowSeparator={false} />
    </SettingsSection>
  );
});
