import {observer} from 'mobx-react-lite';
import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';
import {WebViewController} from '@/bridge/WebViewController';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';
import {PersistentWebViewWrapper} from './PersistentWebViewWrapper';

const FIRST_PROBE_AFTER_MS = 2000;

/**
 * Loads the hosted page while it is hidden, and checks that it still responds, so that the first file opens quickly.
 */
export const PersistentWebViewInit = observer(function PersistentWebViewInit(props: {
  componentId: string;
  name: string;
}) {
  // If another screen already shows the page, this component only takes it when that screen has closed.
  const isFree = (rootStore.webviewStore.currentActionLayerId ?? null) === null;
  const [isHolding, setHolding] = useState(isFree);
  useEffect(() => {
    if (isFree) setHolding(true);
  }, [isFree]);

  useOnMount(() => {
    void WebViewController.navigate('firstLoad');
    const timer = setTimeout(() => WebViewController.testAlive('load'), FIRST_PROBE_AFTER_MS);
    const onActive = () => WebViewController.testAlive('onActive');
    const subscription = AppEventBus.instance.addListener(EVENT.APPSTATE._ACTIVE, onActive);
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  });

  return isHolding ? <PersistentWebViewWrapper {...props} style={styles.hidden} /> : null;
});

const styles = StyleSheet.create({hidden: {display: 'none'}});
