/*
 * Shows the payments page of one workspace event in the persistent web view, by giving it a
 * navigation action built from the screen's data. The back route and the close button share one
 * handler.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {WebAppNavigationCommands} from '@/bridge/WebAppNavigationCommands';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PersistentWebViewWrapper} from '@/src/app/Components/pages/persistentWebView/PersistentWebViewWrapper';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';

const analytics = {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'file_payments', pageName: 'Payments Web'};

interface PaymentsWebViewScreenProps {
  componentId: string;
  data: {workspaceId: string; eventId: string};
}

export function PaymentsWebViewScreen({componentId, data}: PaymentsWebViewScreenProps) {
  // The initializer function runs on the first render only, so later renders pass the same action
  // object to the web view. A change in data after that does not produce a new action.
  const [action] = useState(() => WebAppNavigationCommands.goToWorkspacePayments(data));
  const close = () => NavigationAdapter.dismissModal(componentId, 'AC21');
  useNavigationScreen(componentId, analytics, close, id => {
    if (id === Screens.WORKSPACE_FILE.PAYMENTS._CLOSE) close();
  });
  return <PersistentWebViewWrapper name="payments" componentId={componentId} action={action} style={styles.screen} />;
}

const styles = StyleSheet.create({screen: {flex: 1}});
