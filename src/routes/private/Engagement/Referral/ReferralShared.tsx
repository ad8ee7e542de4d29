/*
 * Shows a thank-you sheet once a referral link has been shared, and takes the referral screen away
 * with it. The DONE button calls the hook's close, which works on the sheet through
 * actionSheetRef. Navigation is touched only in onClose, which the sheet receives as a callback.
 */
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {SvgImage} from '@/platform/svg';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import picture from '@/src/assets/illustrations/referral-shared.svg';

interface ReferralSharedProps {
  componentId: string;
  /** `parentComponentId` is the referral screen, which closes together with this sheet. */
  data: {parentComponentId: string};
}

/**
 * Two ids are needed because two separate things go away: componentId belongs to this overlay,
 * while parentComponentId belongs to the modal beneath it.
 */
export function ReferralShared({componentId, data: {parentComponentId}}: ReferralSharedProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const onClose = () => {
    // The sheet is an overlay and the referral screen a modal, so each needs its own dismiss call
    // with its own id.
    NavigationAdapter.dismissOverlay(componentId);
    NavigationAdapter.dismissModal(parentComponentId, 'Referral');
  };

  // The picture is a square whose side is half the screen width, so a width of 390 gives 195 by
  // 195.
  return (
    <UltraActionSheet actionSheetRef={actionSheetRef} onClose={onClose} accessibilityLabel="Amazing!">
      <View style={styles.content}>
        <SvgImage source={picture} width={SCREEN._WIDTH / 2} height={SCREEN._WIDTH / 2} />
        <PaperText accessibilityRole="header" style={Typography.emphasis24}>
          Amazing!
        </PaperText>
        <PaperText style={Typography.body18}>Thanks for spreading the love.</PaperText>
        <QNActionButton text="DONE" size="large" customContainerStyle={styles.button} onPress={close} />
      </View>
    </UltraActionSheet>
  );
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: 12, paddingHorizontal: 14, paddingBottom: 24},
  button: {marginTop: 16},
});
