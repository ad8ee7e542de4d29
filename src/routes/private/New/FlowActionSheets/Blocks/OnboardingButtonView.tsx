/*
 * Shows the strip with the one button that ends the onboarding preview and moves the member on to
 * editing the flow. A press first logs the tap, then tells the web page to close the preview and
 * show the flow, and last updates the flow settings and the builder store. The store change is
 * what takes this view away, because the sheets are chosen by `viewState`.
 */
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {FileInteractionCommands} from '@/bridge/FileInteractionCommands';
import {FlowPreviewActions} from '@/bridge/FlowPreviewActions';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {ViewState} from '@/constants/ViewState';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {useFlowSettings} from '../../Flow/FlowView/FlowSettingsContext';

export function OnboardingButtonView({flowId}: {flowId: string}) {
  const {setFlowSettings} = useFlowSettings();
  // The inset is added to the strip's own padding, so the button stays above the home indicator:
  // an inset of 34 gives 14 + 34 = 48 below it, and an inset of 0 leaves 14.
  const {bottom} = useSafeAreaInsets();
  const startCustomizing = () => {
    const page = 'onboarding_builder';
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'get_started', {page});
    injectJavaScript(FlowPreviewActions.closePreview());
    injectJavaScript(FileInteractionCommands.showFlowAfterOnboarding());
    setFlowSettings({isOnboardingPreCustomizing: false});
    // With `BottomView` set, the sheet table picks `BottomDefault` in place of this button.
    SmartFileBuilderBridge.setSmartFileBuilderData(flowId, {showTestFlow: true, viewState: ViewState.BottomView});
  };
  return (
    <View style={[styles.strip, {paddingBottom: 14 + bottom}]}>
      <QNActionButton
        size="large"
        text="START CUSTOMIZING"
        onPress={startCustomizing}
        testID={TestIds.FLOW.BUILDER._START_CUSTOMIZING}
      />
    </View>
  );
}

const styles = StyleSheet.create({strip: {alignItems: 'center', padding: 14, backgroundColor: Colors.WHITE._ONE}});
