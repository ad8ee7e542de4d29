/*
 * Lays out the screen of the test flow, with the mock document above the area for actions. One
 * view controller supplies both the document and the handlers.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PersistentWebViewLater} from '@/src/app/Components/pages/persistentWebView/PersistentWebViewLater';
import {SendTestFlowActionsArea} from './ActionsArea/SendTestFlowActionsArea';
import {SendTestFlowCanvas} from './Canvas/SendTestFlowCanvas';
import {useSendTestFlowViewController} from './useSendTestFlowViewController';

/**
 * The hook reads the store while this component renders, so without observer a new color, logo or
 * step wouldn't reach the document.
 */
export const SendTestFlow = observer(function SendTestFlow({componentId}: {componentId: string}) {
  const {document, handlers} = useSendTestFlowViewController(componentId);
  return (
    <View style={styles.screen}>
      <PersistentWebViewLater componentId={componentId} name="_2onboarding" />
      <SendTestFlowCanvas {...document} />
      <SendTestFlowActionsArea componentId={componentId} {...handlers} />
    </View>
  );
});

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.WHITE._THREE}});
