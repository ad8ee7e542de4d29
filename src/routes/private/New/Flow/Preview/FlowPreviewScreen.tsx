/*
 * Puts the mobile and desktop tabs above the view of a smart file and hands `data` on to that
 * view. Nothing is sent on mount; the screen only tells the web page to close the preview when it
 * goes away.
 */
import {StyleSheet, View} from 'react-native';
import {FlowPreviewActions} from '@/bridge/FlowPreviewActions';
import {injectJavaScript} from '@/bridge/WebViewController';
import {Screens} from '@/constants/Screens';
import type {SmartFileScreenData} from '@/controllers/SmartFiles/SmartFileScreenData';
import {useCloseScreen} from '@/src/app/Components/screens/useCloseScreen';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {FlowViewScreen} from '../FlowView/FlowViewScreen';
import {FlowPreviewButtons} from './FlowPreviewButtons';

const {_CLOSE, _PREVIEW} = Screens.WORKSPACE_FILE.FLOW.SELECT;

interface FlowPreviewScreenProps {
  componentId: string;
  data: SmartFileScreenData;
}

export function FlowPreviewScreen({componentId, data}: FlowPreviewScreenProps) {
  const {close} = useCloseScreen(componentId);
  useNavigationScreen(componentId, {}, close, buttonId => {
    // Either button leaves the screen, and nothing happens while `close` is undefined.
    if (buttonId === _CLOSE || buttonId === _PREVIEW) close?.();
  });
  // The outer function does nothing but return the cleanup, which runs on unmount.
  useOnMount(() => () => injectJavaScript(FlowPreviewActions.closePreview()));
  return (
    <View style={styles.screen}>
      <FlowPreviewButtons />
      <FlowViewScreen componentId={componentId} data={data} />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
