/*
 * Decides what lies over or below the web page, from the validity of the file and the state of the
 * builder. An invalid file shows the error page whatever else is true. Once loading is over, edit
 * mode gets the builder's sheets, a preview gets nothing, and the responses get the bar to edit
 * and share. Until then a progress circle is shown.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {ViewState} from '@/constants/ViewState';
import type {SmartFileScreenData} from '@/controllers/SmartFiles/SmartFileScreenData';
import {ProgressCircle} from '@/src/app/Components/motion/ProgressCircle';
import {rootStore} from '@/stores/rootStore';
import {BuilderSheets} from '../../FlowActionSheets/BuilderSheets';
import {FlowErrorView} from './FlowErrorView';
import {ShareAndEdit} from './ShareAndEdit';
import type {FlowScreen} from './useFlowViewScreenViewController';
import type {SmartFileBuilder} from './useSmartFileBuilderViewController';

interface FlowViewsProps {
  data: SmartFileScreenData;
  screen: FlowScreen;
  builder: SmartFileBuilder;
}

/** There is only one bar or sheet at a time. */
export const FlowViews = observer(function FlowViews({data, screen, builder}: FlowViewsProps) {
  if (!screen.isFlowValid()) return <FlowErrorView />;
  if (builder.builder.viewState !== ViewState.Loading) {
    // Checked before `isPreview`, so edit mode gets its sheets in either case.
    if (builder.builder.isForceEdit) return <BuilderSheets flowId={screen.flowId ?? ''} {...builder} />;
    if (data.isPreview) return null;
    return <ShareAndEdit onNavigateToEdit={builder.event.onNavigateToEdit} attachToEmail={screen.attachToEmail} />;
  }
  if (rootStore.webviewStore.hasFailedToLoad) return null; // `PersistentWebViewWrapper` shows the error
  return (
    <View style={styles.cover}>
      <ProgressCircle indeterminate progress={0} color={Colors._QUILLNEST} />
    </View>
  );
});

/**
 * The cover ignores touches, so they reach what lies under it while the circle is turning.
 */
const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
