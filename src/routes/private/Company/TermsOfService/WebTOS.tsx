/*
 * Places the web page with the terms above the agree bar. The ways out without agreeing share one
 * close function, while the agree button dismisses the modal from within AgreeBar.
 */
import {StyleSheet, View} from 'react-native';
import type {WebPageData} from '@/bridge/webPage';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {QNWebView} from '@/src/app/Components/pages/QNWebView';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {AgreeBar} from './AgreeBar';

/** Shows the web page with the terms. It can be closed without accepting them. */
export function WebTOS({componentId, data}: {componentId: string; data: WebPageData}) {
  // Shared by the navigation hook, the close button of the top bar and the web view, so that they
  // leave the screen in the same way.
  const close = () => NavigationAdapter.dismissModal(componentId, 'WebTOS');
  // The options are empty, so no analytics names are passed here; the call on mount below reports
  // the screen instead.
  useNavigationScreen(componentId, {}, close, buttonId => {
    if (buttonId === Screens.TOS.WEB._CLOSE) close();
  });
  useOnMount(() => QNAnalyticsController.startScreen('Web TOS Page'));

  return (
    <View style={styles.screen}>
      <QNWebView data={data} close={close} style={styles.page} />
      <AgreeBar componentId={componentId} page="tos_web" />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  page: {flex: 1},
});
