/*
 * Lays out the breathing exercise with a mark on top, changing content in the middle and a close
 * button at the bottom. The controller's step selects a spinner, the breathing circle or the
 * quote. When Pulse reports its end, the controller moves the step on and the quote takes its
 * place. The close button is present in every step.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {SvgImage} from '@/platform/svg';
import {Icon} from '@/src/app/Components/images/Icon';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import mark from '@/src/assets/illustrations/mark.svg';
import {Pulse} from './Pulse';
import {Quote} from './Quote';
import {useZenViewController} from './useZenViewController';

/** A breathing exercise with five breaths, followed by a quote. */
export function ZenScreen({componentId}: {componentId: string}) {
  // The quote is already chosen while the spinner shows, so the last step has nothing to wait for.
  const {step, quote, onBreathingEnd, close} = useZenViewController(componentId);

  // The step values exclude each other, so one child at a time is mounted in the middle. Pulse
  // mounts when breathing starts, which is what starts its count at the first breath, and leaving
  // that step unmounts it and clears its timer.
  return (
    <View style={styles.page}>
      <SvgImage source={mark} width={84} height={84} color={Colors.BLUE._THREE} style={styles.mark} />
      <View style={styles.middle}>
        {step === 'waiting' ? <Spinner size={64} color={Colors.BLUE._THREE} /> : null}
        {step === 'breathing' ? <Pulse onEnd={onBreathingEnd} /> : null}
        {step === 'quote' ? <Quote quote={quote} /> : null}
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={close}
        style={({pressed}) => [styles.exit, pressed && styles.pressed]}
      >
        <Icon name="close" color={Colors.WHITE._ONE} />
      </Pressable>
    </View>
  );
}

/**
 * The middle takes up the free height, so the mark and the button keep their places while the
 * content changes. The button's radius of 32 is half its side of 64, which makes it a circle.
 */
const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', paddingTop: 90, paddingBottom: 30, backgroundColor: Colors._QUILLNEST},
  mark: {flexShrink: 0},
  middle: {flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center'},
  exit: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,.12)',
  },
  pressed: {backgroundColor: 'rgba(255,255,255,.3)'},
});
