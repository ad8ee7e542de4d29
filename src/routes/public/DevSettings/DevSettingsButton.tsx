/*
 * Shows a settings icon with the name of the current server and opens the developer settings in an
 * overlay. `WalkThrough` loads it lazily, and not at all in production builds.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet} from 'react-native';
import {TestIds} from '@/constants/TestIds';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PublicRoutes} from '@/navigation/RouteNames';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {rootStore} from '@/stores/rootStore';

const openDevSettings = () => ActionSheetPresenter.showActionSheetOverlay({screen: PublicRoutes.DevSettings});

/**
 * An observer, so the name below the icon changes as soon as another server is chosen.
 */
export const DevSettingsButton = observer(function DevSettingsButton() {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Developer settings"
      testID={TestIds.LOGIN_AND_SIGNUP._ENV_DROP_DOWN}
      onPress={openDevSettings}
      style={styles.button}
    >
      <Icon name="settings" />
      <PaperText style={styles.server}>{rootStore.devSettingsStore.devSettingsData.envTitle}</PaperText>
    </Pressable>
  );
});

/**
 * Taken out of the layout, so the logo beside it stays centred.
 */
const styles = StyleSheet.create({
  button: {position: 'absolute', left: 20, minWidth: 44, minHeight: 44, alignItems: 'center'},
  server: {fontSize: 10, lineHeight: 13},
});
