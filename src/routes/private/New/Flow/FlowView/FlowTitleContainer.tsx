/*
 * Draws the title bar of a smart file: a button to leave, the title, the main button and sometimes
 * a menu. While a new member is still looking at the sample file, a simpler bar with a SKIP button
 * replaces it. The hooks come before that choice because React needs them in the same order in
 * each render. Leaving goes through the onboarding or the builder, depending on which of them is
 * in charge, and the Android back button follows the same path.
 */
import {observer} from 'mobx-react-lite';
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import type {SmartFileScreenData} from '@/controllers/SmartFiles/SmartFileScreenData';
import {Icon} from '@/src/app/Components/images/Icon';
import {useAndroidBackButton} from '@/src/app/Components/screens/useAndroidBackButton';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {FlowTitleView} from '@/src/routes/public/TopBar/FlowTitleView';
import {FlowEndButton} from './FlowEndButton';
import {useFlowSettings} from './FlowSettingsContext';
import type {FlowScreen} from './useFlowViewScreenViewController';
import {useIsSlow} from './useIsSlow';
import {useOnboardingFile} from './useOnboardingFile';
import type {SmartFileBuilder} from './useSmartFileBuilderViewController';

export interface FlowTitleContainerProps {
  data: SmartFileScreenData;
  screen: FlowScreen;
  builder: SmartFileBuilder;
}

export const FlowTitleContainer = observer(function FlowTitleContainer(props: FlowTitleContainerProps) {
  const {data, screen, builder} = props;
  const {isForceEdit, showTestFlow} = builder.builder;
  const onboarding = useOnboardingFile(data);
  // Used below to offer the leave button during a long load, while a quick load doesn't show it
  // early.
  const isSlow = useIsSlow(screen.status === 'loading');

  // While the test button is shown, leaving also has to end the onboarding, so the builder's own
  // close handler isn't used.
  const close = useLatestCallback(
    showTestFlow ? onboarding.onCloseOnboardingCustomizedTemplate : builder.event.closeWrapper,
  );
  // Onboarding is checked separately here, because the back button also works in the sample stage,
  // before `showTestFlow` is set.
  const onBack = useLatestCallback(() => {
    if (data.isOnboarding) onboarding.onCloseOnboardingCustomizedTemplate();
    else close();
    // Tells Android that the press was handled. Otherwise the system would go on with its own back
    // action.
    return true;
  });
  useAndroidBackButton(onBack);

  // The hook sits in the condition itself, which is reached in each render, so the order of hooks
  // stays the same.
  if (useFlowSettings().flowSettings.isOnboardingPreCustomizing) {
    return (
      <Bar>
        <PaperText accessibilityRole="header" style={[Typography.title18, styles.sampleTitle]}>
          Your personalized template
        </PaperText>
        <BarButton label="SKIP" onPress={onboarding.skipOnPress}>
          <PaperText style={[Typography.title16, styles.skip]}>SKIP</PaperText>
        </BarButton>
      </Bar>
    );
  }

  const flow = screen.getFlow();
  const isLoaded = screen.status !== 'loading';
  // Shows a cross in a modal, except when a file known not to be a draft is being edited, which
  // gets a back arrow. A file that isn't found counts as a draft here, because undefined is not
  // false.
  const isCross = data.isModal && (!isForceEdit || flow?.isDraft !== false);
  return (
    <Bar>
      {isLoaded || isSlow ? (
        <BarButton label={isCross ? 'Close' : 'Back'} onPress={close} testID={TestIds.FLOW.BUILDER._EXIT_FLOW}>
          <Icon name={isCross ? 'close' : 'back'} color={Colors.GREY._TWO} />
        </BarButton>
      ) : null}
      <View style={styles.title}>
        {flow && isLoaded ? (
          <FlowTitleView
            getFlow={() => flow}
            eventName={screen.workspace?.eventName ?? ''}
            defaultTitle={!data.hideAttachButton}
            showTestFlow={showTestFlow}
          />
        ) : null}
      </View>
      <FlowEndButton {...props} onboarding={onboarding} />
      {screen.isWithClients() && !isForceEdit ? (
        <BarButton label="More" onPress={builder.onScreenEvents.onThreeDotsPressOnResponses}>
          <Icon name="dots" color={Colors.GREY._TWO} />
        </BarButton>
      ) : null}
    </Bar>
  );
});

function Bar({children}: {children: ReactNode}) {
  const {top} = useSafeAreaInsets();
  // In React Native the height includes the padding, so the inset is added to both. With an inset
  // of 40, the bar grows by 40 and its content keeps the full `_NAV_BAR_HEIGHT`.
  return <View style={[styles.bar, {paddingTop: top, height: SCREEN._NAV_BAR_HEIGHT + top}]}>{children}</View>;
}

interface BarButtonProps {
  /**
   * Read out by screen readers, since the content may be just an icon.
   */
  label: string;
  onPress(): void;
  testID?: string;
  children: ReactNode;
}

const BarButton = ({label, onPress, testID, children}: BarButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({pressed}) => [styles.button, pressed && styles.pressed]}
    testID={testID}
  >
    {children}
  </Pressable>
);

/**
 * The `zIndex` keeps the bar's shadow above the page that is drawn after it. The left margin of
 * the sample title makes up for the SKIP button on the right, so the text looks centred.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 6,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: `0 1px 0 ${Colors.BLACK.SHADOW._FIVE}`,
    zIndex: 1,
  },
  button: {padding: 10, marginRight: 4},
  pressed: {opacity: 0.6},
  title: {flex: 1},
  sampleTitle: {flex: 1, textAlign: 'center', marginLeft: 60},
  skip: {color: Colors._QUILLNEST},
});
