import {observer} from 'mobx-react-lite';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {useOnboardingCopyByIntent} from '@/controllers/Onboarding/onboardingCopy';
import {PagerCarousel} from '@/src/app/Components/pages/PagerCarousel';
import {ActionPage} from './ActionPage';
import {ActionsAreaHeader} from './ActionsAreaHeader';
import {useSendTestFlowActionsAreaViewController} from './useSendTestFlowActionsAreaViewController';

interface SendTestFlowActionsAreaProps {
  componentId: string;
  onEditColorPressed(): void;
  onUploadOrTakePhotoPressed(fromGallery: boolean): void;
  onEditServicesPressed(): void;
  onSendTestPressed(): void;
  onCustomizePressed(): void;
}

const {BRANDING} = TestIds.ONBOARDING;
const BELOW = 16;

export const SendTestFlowActionsArea = observer(function SendTestFlowActionsArea({
  componentId,
  ...on
}: SendTestFlowActionsAreaProps) {
  const {currentStep, onBack, onSkip} = useSendTestFlowActionsAreaViewController(componentId);
  const copy = useOnboardingCopyByIntent();
  const {bottom} = useSafeAreaInsets();
  const pageHeight = useWindowDimensions().height * 0.39 - 50 - BELOW;

  const pages = [
    {
      title: copy.editColorTitle,
      subtitle: 'Add a splash of color to show your style.',
      actions: [
        {text: 'EDIT COLOR', icon: 'brand', testID: BRANDING.BRAND_COLOR._EDIT_COLOR, onPress: on.onEditColorPressed},
      ],
    },
    {
      title: 'Show your logo',
      subtitle: 'Upload your logo to add a recognition factor.',
      actions: [
        {
          text: 'UPLOAD LOGO',
          icon: 'upload',
          testID: BRANDING._UPLOAD_LOGO,
          onPress: () => on.onUploadOrTakePhotoPressed(true),
        },
        {
          text: 'TAKE A PHOTO',
          icon: 'camera',
          testID: BRANDING._TAKE_A_PHOTO,
          onPress: () => on.onUploadOrTakePhotoPressed(false),
        },
      ],
    },
    {
      title: copy.editServicesTitle,
      subtitle: 'Name and price 1 or 2 of your top services.\nYou can customize them later.',
      actions: [
        {
          text: 'EDIT SERVICES',
          icon: 'edit',
          testID: BRANDING.EDIT_SERVICES._EDIT_BUTTON,
          onPress: on.onEditServicesPressed,
        },
      ],
    },
    {
      title: copy.finalStepTitle,
      subtitle: copy.finalStepSubTitle,
      actions: [
        {text: copy.finalStepSendTestCTA, testID: BRANDING._SEND_MYSELF_A_TEST, onPress: on.onSendTestPressed},
        {text: copy.finalStepCustomizeCTA, testID: BRANDING._CUSTOMIZE_INVOICE, onPress: on.onCustomizePressed},
      ],
    },
  ];

  return (
    <View style={[styles.panel, {paddingBottom: BELOW + bottom}]}>
      <ActionsAreaHeader currentStep={currentStep} onBack={onBack} onSkip={onSkip} />
      <PagerCarousel position={currentStep - 1}>
        {pages.map(page => (
          <ActionPage key={page.title} minHeight={pageHeight} {...page} />
        ))}
      </PagerCarousel>
    </View>
  );
});

const styles = StyleSheet.create({
  panel: {backgroundColor: Colors.WHITE._ONE, boxShadow: '0 -2px 12px rgba(0, 18, 71, 0.06)'},
});
