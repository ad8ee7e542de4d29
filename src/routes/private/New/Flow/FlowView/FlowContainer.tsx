/*
 * Lays out the screen of a smart file and connects its parts. The `screen` object comes from the
 * parent and the `builder` object is made here, and both are passed down so that the title bar,
 * the web page and the sheets work on the same state. Messages from the web page go to
 * `builder.onMessage`, and the observers among the children redraw from what changes there.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {SmartFileScreenData} from '@/controllers/SmartFiles/SmartFileScreenData';
import {PersistentWebViewWrapper} from '@/src/app/Components/pages/persistentWebView/PersistentWebViewWrapper';
import {FlowTitleContainer} from './FlowTitleContainer';
import {FlowViews} from './FlowViews';
import {TitleActionSheet} from './TitleActionSheet';
import type {FlowScreen} from './useFlowViewScreenViewController';
import {useSmartFileBuilderViewController} from './useSmartFileBuilderViewController';

interface FlowContainerProps {
  componentId: string;
  data: SmartFileScreenData;
  screen: FlowScreen;
}

/** The web page of a smart file, with the title bar above it, and the builder's bars and sheets over it. */
export const FlowContainer = observer(function FlowContainer({componentId, data, screen}: FlowContainerProps) {
  // Call this hook once per screen and pass its result on, since the children share this one
  // object.
  const builder = useSmartFileBuilderViewController(componentId, data, screen);

  return (
    <View style={styles.screen}>
      {data.isPreview ? null : <FlowTitleContainer data={data} screen={screen} builder={builder} />}
      {screen.action && screen.isFlowValid() ? (
        <PersistentWebViewWrapper
          name="flow_builder_or_responses"
          componentId={componentId}
          action={screen.action}
          onMessage={builder.onMessage}
          style={styles.page}
        />
      ) : null}
      <TitleActionSheet builder={builder} />
      <FlowViews data={data} screen={screen} builder={builder} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  page: {flex: 1},
});
