/*
 * Draws the bar with the agree button that both terms screens share. A press tells the owner
 * first, then tracks the click, sends the acceptance and dismisses the modal, without waiting for
 * the request to finish.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';

/** A failed request does no harm, because the server will ask for the acceptance again. */
export function AgreeBar({componentId, page, onAgree}: {componentId: string; page: string; onAgree?(): void}) {
  const onPress = () => {
    // Must run before the modal is dismissed: BlockingTOS sets a flag here that it reads when it
    // unmounts, and a later call could leave it false.
    onAgree?.();
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._CLICK, 'accepted terms of service', {page});
    UserController.acceptTos();
    NavigationAdapter.dismissModal(componentId, 'TermsOfService');
  };

  return (
    <View style={styles.bar}>
      <QNActionButton text="I AGREE" size="large" onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {padding: 14, borderTopWidth: 1, borderColor: Colors.GREY._ONE, backgroundColor: Colors.WHITE._ONE},
});
