/*
 * Offers an update in a sheet that the member may close without installing it. The store button
 * leaves the sheet open; only the sheet's own closing is tracked as a dismissal and removes the
 * overlay. Unlike `ForceUpdate`, it doesn't take over the back button, and its removal doesn't set
 * off another check for updates.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {TestIds} from '@/constants/TestIds';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {UpdateBanner} from './UpdateBanner';
import {useUpdateGate} from './useUpdateGate';

export function SoftUpdate({componentId}: {componentId: string}) {
  const {actionSheetRef} = useUltraActionSheet();
  const {track, onGoToStore} = useUpdateGate('soft_update');

  // Runs on closing whatever happened before, so a member who visits the store and then closes the
  // sheet sends both events. `track` gets no action here and falls back to 'update_banner'.
  const onClose = () => {
    track(ANALYTICS_EVENT_NAMES._DISMISS);
    NavigationAdapter.dismissOverlay(componentId);
  };

  return (
    <UltraActionSheet actionSheetRef={actionSheetRef} onClose={onClose} accessibilityLabel="Update">
      <View style={styles.content}>
        <UpdateBanner />
        <Header style={styles.title}>Don’t miss out, upgrade now!</Header>
        <PaperText style={[Typography.body18, styles.centred]}>
          Discover new features and improvements in the latest version!
        </PaperText>
        <QNActionButton
          text="UPDATE NOW"
          size="large"
          testID={TestIds._FORCE_UPDATE_UPDATE_NOW}
          onPress={onGoToStore}
        />
      </View>
    </UltraActionSheet>
  );
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingBottom: 24},
  title: {marginTop: 8, marginBottom: 0, textAlign: 'center'},
  centred: {textAlign: 'center'},
});
