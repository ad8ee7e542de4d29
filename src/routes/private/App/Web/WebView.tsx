/*
 * Shows a web page over the whole screen and hands it the controller's `onClose`, so the page can
 * close the modal as the top bar does.
 */
import {StyleSheet} from 'react-native';
import type {WebPageData} from '@/bridge/webPage';
import {QNWebView} from '@/src/app/Components/pages/QNWebView';
import {useWebViewViewController} from './useWebViewViewController';

export function WebView({componentId, data}: {componentId: string; data: WebPageData}) {
  const {onClose} = useWebViewViewController({componentId});
  return <QNWebView data={data} close={onClose} style={styles.page} />;
}

const styles = StyleSheet.create({page: {flex: 1}});
