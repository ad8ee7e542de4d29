/*
 * Shows an alert over a blank page, 300 ms after the page has mounted. The texts and buttons are
 * read once on mounting, so props that change later don't reach the alert.
 */
import {Component} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {showAlert} from '@/platform/dialogs';
import type {AlertButton} from '@/platform/dialogs/types';

interface DeadEndErrorScreenProps {
  title: string;
  body?: string;
  buttons?: AlertButton[];
}

/** An empty screen with an alert. The buttons of the alert decide what happens next. */
export class DeadEndErrorScreen extends Component<DeadEndErrorScreenProps> {
  private timer?: ReturnType<typeof setTimeout>;

  constructor(props: DeadEndErrorScreenProps) {
    super(props);
    QNAnalyticsController.startScreen('Dead End Screen View');
  }

  componentDidMount() {
    const {title, body, buttons} = this.props;
    this.timer = setTimeout(() => showAlert(title, body, buttons), 300);
  }

  componentWillUnmount() {
    // Cancels an alert that is still waiting when the screen goes away. One that is already open
    // isn't closed by this.
    clearTimeout(this.timer);
  }

  render() {
    return <View style={styles.page} />;
  }
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: Colors.WHITE._THREE}});
