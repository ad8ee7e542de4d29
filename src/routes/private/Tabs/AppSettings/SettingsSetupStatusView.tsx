/*
 * Shows how much of the setup guide is done, as a row that opens the guide. The percentage and the
 * press handler come from separate hooks.
 */
import {observer} from 'mobx-react-lite';
import {SettingsRowWithIconView} from './SettingsRowWithIconView';
import {useInfoViewController} from './useInfoViewController';
import {useSettingsSetupStatusViewController} from './useSettingsSetupStatusViewController';

export const SettingsSetupStatusView = observer(function SettingsSetupStatusView() {
  // Already a whole percentage; only the % sign is added here.
  const {progress} = useSettingsSetupStatusViewController();
  const {onSetupStatusPress} = useInfoViewController().infoProps;

  return (
    <SettingsRowWithIconView
      iconObject={{name: 'setup'}}
      text="Setup status"
      subText={`Tap to review content. Completed: ${progress}%`}
      onPress={onSetupStatusPress}
    />
  );
});
