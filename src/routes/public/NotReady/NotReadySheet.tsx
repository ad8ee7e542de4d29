/*
 * Shows the notice as a sheet that slides up over a dimmed backdrop. A tap on the backdrop, the
 * Close button and Android's back button all run the same close function, which plays the exit
 * animations before it tells the opener.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {AnimatedView, afterAnimations} from '@/platform/animation';
import {PaperText} from '@/src/app/Components/PaperText';
import {QNActionButton} from '@/src/app/Components/QNActionButton';
import {Typography} from '@/src/app/Components/Typography';
import {useAndroidBackButton} from '@/src/app/Components/useAndroidBackButton';

export function NotReadySheet({onClose}: {onClose?(): void}) {
  // Selects the animations of both the backdrop and the sheet, so that they enter and leave
  // together.
  const [isClosing, setClosing] = useState(false);

  const close = () => {
    setClosing(true);
    // The opener may remove the sheet as soon as onClose runs. Called without this wait, it could
    // cut the 300 ms exit short.
    void afterAnimations().then(onClose);
    // By React Native's convention, true tells the system that the back press is handled, so it
    // doesn't also leave the screen below.
    return true;
  };
  useAndroidBackButton(close);

  return (
    <View style={styles.screen}>
      <AnimatedView animation={isClosing ? 'fadeOut' : 'fadeIn'} duration={300} style={styles.backdrop}>
        <Pressable accessibilityLabel="Close" onPress={close} style={styles.backdrop} />
      </AnimatedView>
      <AnimatedView animation={isClosing ? 'fadeOutDown' : 'fadeInUp'} duration={300} style={styles.sheet}>
        <View style={styles.handle} />
        <PaperText accessibilityRole="header" style={Typography.display24}>
          This part of Quillnest is not ready yet
        </PaperText>
        <QNActionButton text="Close" size="large" onPress={close} />
      </AnimatedView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'flex-end'},
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: Colors.BLACK._ONE_OPACITY_2},
  sheet: {
    gap: 24,
    paddingHorizontal: 14,
    paddingBottom: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.WHITE._ONE,
  },
  handle: {
    alignSelf: 'center',
    width: 30,
    height: 4,
    marginTop: 10,
    borderRadius: 2,
    backgroundColor: Colors.GREY._FOUR,
  },
});
