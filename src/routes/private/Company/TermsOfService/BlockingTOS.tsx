/*
 * Shows the terms as scrolling text above the agree bar and blocks the Android back button. A flag
 * set by the bar's onAgree is read when the screen unmounts, and its value decides whether the
 * check for terms is switched on again.
 */
import {useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {NetworkController} from '@/core/NetworkController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useAndroidBackButton} from '@/src/app/Components/screens/useAndroidBackButton';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {AgreeBar} from './AgreeBar';

/** Shows new terms, and can only be closed by accepting them. */
export function BlockingTOS({componentId, data}: {componentId: string; data: {text: string}}) {
  // A ref, not state, because the cleanup is created once on mount. It would keep seeing a state
  // value of false, while it reads the ref's current value at the end.
  const hasAgreed = useRef(false);
  useOnMount(() => {
    QNAnalyticsController.startScreen('TOS Pop Up Page');
    // if the screen was removed without an acceptance, the app checks again
    return () => NetworkController.setIsCheckForTOS(!hasAgreed.current);
  });
  // True marks the back press as handled, so the system doesn't close the screen.
  useAndroidBackButton(() => true);

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <PaperText selectable style={Typography.body16}>
          {data.text}
        </PaperText>
      </ScrollView>
      <AgreeBar componentId={componentId} page="tos_blocking" onAgree={() => (hasAgreed.current = true)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  content: {padding: 14},
});
