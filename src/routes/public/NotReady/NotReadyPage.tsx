/*
 * Fills a screen with a drawing, a heading and, when there is an onClose, a button that calls it.
 * One effect rewrites the top bar of the screen with the given componentId, and another makes the
 * bar's remaining button close the page too.
 */
import {useEffect, useLayoutEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Drawing} from '@/platform/drawing';
import {Navigation} from '@/platform/navigation';
import {PaperText} from '@/src/app/Components/PaperText';
import {QNActionButton} from '@/src/app/Components/QNActionButton';
import {Typography} from '@/src/app/Components/Typography';
import nest from '@/src/assets/illustrations/empty-generic.svg';

export function NotReadyPage({componentId, onClose}: {componentId: string; onClose?(): void}) {
  // The buttons that the opener laid into the top bar act on the real screen. Only the way back stays.
  useLayoutEffect(() => {
    // An empty list takes the left buttons away when the page can't be closed. With undefined, no
    // new list is given, so a back button that is already there can stay.
    const leftButtons = onClose ? undefined : [];
    Navigation.mergeOptions(componentId, {topBar: {leftButtons, rightButtons: []}});
  }, [componentId, onClose]);

  // The events cover other screens too, hence the comparison of ids. The button's own id isn't
  // checked, because the bar holds nothing but the way back by now.
  useEffect(
    () => Navigation.events().subscribe('buttonPressed', event => event.componentId === componentId && onClose?.()),
    [componentId, onClose],
  );

  return (
    <View style={styles.page}>
      <Drawing source={nest} width={220} height={168} />
      <PaperText accessibilityRole="header" style={[Typography.title20, styles.text]}>
        This part of Quillnest is not ready yet
      </PaperText>
      {onClose ? (
        <View style={styles.button}>
          <QNActionButton text="Go back" size="large" onPress={onClose} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 20,
    backgroundColor: Colors.WHITE._THREE,
  },
  text: {textAlign: 'center'},
  button: {width: 170},
});
