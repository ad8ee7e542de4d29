/*
 * Shows a waiting page while an account is created, then turns into a congratulation with a button
 * that calls onWhatsNext. Named animations are registered once when the module loads, and the
 * component picks them by name. Two conditions end the wait: a local timer must have fired and
 * isCreatingUser in the store must be false, in either order. Until then four checklist lines take
 * turns on the card while a tick pops in once for each of them, and both loops depend on the same
 * total duration.
 */
import {observer} from 'mobx-react-lite';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {useOnboardingCopyByIntent} from '@/controllers/Onboarding/onboardingCopy';
import {AnimatedView, animations} from '@/platform/animation';
import type {Easing, Frame} from '@/platform/animation/types';
import {SvgImage} from '@/platform/svg';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';
import {Confetti} from '@/src/app/Components/motion/Confetti';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import phone from '@/src/assets/illustrations/create-user-phone.svg';
import card from '@/src/assets/illustrations/create-user-rectangle.svg';
import {rootStore} from '@/stores/rootStore';

/**
 * Constant speed keeps the keyframe fractions proportional to time, which is what lets the tick
 * and the checklist lines stay in step.
 */
const STEADY: Easing = [0, 0, 1, 1];
const MS_OF_CHECKLIST = 8000;
/**
 * Slightly longer than one pass of 8000 ms, so the last line has been shown in full before the
 * page can change.
 */
const MS_OF_FIRST_PASS = 8100;

const below: Frame = {translateY: 30, opacity: 0};
const shown: Frame = {translateY: 0, opacity: 1};
const above: Frame = {translateY: -30, opacity: 0};
const unticked: Frame = {scale: 0.4, opacity: 0};
const ticked: Frame = {scale: 1, opacity: 1};
// The fractions are parts of 8000 ms. This line waits 240 ms, slides in until 480 ms, rests until
// 2000 ms and has left upwards at 2240 ms, just while checklist1 slides in from below. Each line
// must enter over the same fractions in which the one before it leaves, or two texts overlap on
// the card.
animations.set('checklist0', {from: below, 0.03: below, 0.06: shown, 0.25: shown, 0.28: above, to: above});
animations.set('checklist1', {from: below, 0.25: below, 0.28: shown, 0.5: shown, 0.53: above, to: above});
animations.set('checklist2', {from: below, 0.5: below, 0.53: shown, 0.75: shown, 0.78: above, to: above});
// The last line has no successor to make room for, so it rests until the pass ends and the loop
// starts again.
animations.set('checklist3', {from: below, 0.75: below, 0.78: shown, to: shown});
// One round lasts a quarter of the checklist, 2000 ms: the tick starts to grow at 240 ms, is full
// at 720 ms and fades from 1880 ms, so it is gone when the next line enters.
animations.set('tick', {from: unticked, 0.12: unticked, 0.36: ticked, 0.94: ticked, to: unticked});
animations.set('wayOn', {from: {translateY: 200, opacity: 0}, to: shown});

interface SettingUpUserProps {
  onWhatsNext(): void;
}

/** Stays until the account has been created and the animation has run at least once. */
export const SettingUpUser = observer(function SettingUpUser({onWhatsNext}: SettingUpUserProps) {
  const {userCreatedCTA} = useOnboardingCopyByIntent();
  const {isCreatingUser, fullName, industry} = rootStore.alternateOnboardingStore.alternateOnboardingData;
  const [isFirstPassOver, setIsFirstPassOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsFirstPassOver(true), MS_OF_FIRST_PASS);
    // Without this, the timer would still set state after the page has been left.
    return () => clearTimeout(timer);
  }, []);

  // A slow server prolongs the wait by further loops, and a fast one can't cut the first pass
  // short.
  const isReady = isFirstPassOver && !isCreatingUser;
  // A missing or blank name gives an empty string, and the title is then just "Congrats!". With "
  // Ann Lee " it is "Congrats Ann!".
  const [firstName] = (fullName ?? '').trim().split(' ');
  const business = industry?.displayName || 'Your business';
  // The texts are also the React keys, so they must differ. The index selects the animation and
  // the length sets the tick's duration: a fifth entry would need its own 'checklist4' and would
  // shorten the tick's round to 1600 ms.
  const checklist = [
    `${business} invoices`,
    `${business} contracts`,
    `${business} automations`,
    'Your client pipeline',
  ];

  return (
    <View style={styles.page}>
      <PaperText accessibilityRole="header" accessibilityLiveRegion="polite" style={styles.title}>
        {isReady ? `Congrats${firstName ? ` ${firstName}` : ''}!` : 'Hold tight!\nYour account is being set up...'}
      </PaperText>
      <View style={styles.phone}>
        <SvgImage source={phone} width={SCREEN._WIDTH} />
        <View style={styles.tick}>
          <AnimatedView
            animation={isReady ? undefined : 'tick'}
            duration={MS_OF_CHECKLIST / checklist.length}
            easing={STEADY}
            iterationCount="infinite"
          >
            <Icon name="check" size={45} color={Colors.GREEN._ONE} />
          </AnimatedView>
        </View>
        {isReady ? (
          <PaperText style={[Typography.title20, styles.ready]}>{'Your account\nis ready!'}</PaperText>
        ) : (
          <View style={styles.card}>
            <SvgImage source={card} width={240} height={76} />
            {checklist.map((text, index) => (
              <AnimatedView
                key={text}
                animation={`checklist${index}`}
                duration={MS_OF_CHECKLIST}
                easing={STEADY}
                iterationCount="infinite"
                style={styles.item}
              >
                <PaperText numberOfLines={2} style={styles.text}>
                  {text}
                </PaperText>
              </AnimatedView>
            ))}
          </View>
        )}
      </View>
      <View style={styles.bottom}>
        {isReady && (
          <AnimatedView animation="wayOn" duration={500}>
            <QNActionButton text={userCreatedCTA} size="large" theme="primary alternative" onPress={onWhatsNext} />
          </AnimatedView>
        )}
      </View>
      {isReady && <Confetti />}
    </View>
  );
});

/**
 * The offsets are fractions of the screen width because the phone image is drawn at that width. On
 * a screen 400 wide the tick moves up by 20 and the card down by 96, so they keep their place on
 * the image.
 */
const styles = StyleSheet.create({
  page: {flex: 1, paddingBottom: 24},
  title: {...Typography.title20, textAlign: 'center', marginTop: 72, minHeight: 64, paddingHorizontal: 20},
  phone: {flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden'},
  // The tick lies inside the white circle of the phone's image. The other elements lie below the circle.
  tick: {position: 'absolute', transform: [{translateY: -0.05 * SCREEN._WIDTH}]},
  ready: {position: 'absolute', textAlign: 'center', transform: [{translateY: 0.2 * SCREEN._WIDTH}]},
  card: {position: 'absolute', width: 240, height: 76, transform: [{translateY: 0.24 * SCREEN._WIDTH}]},
  item: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingLeft: 64, paddingRight: 12},
  text: {...Typography.body16, textAlign: 'center', color: Colors.BLACK._ONE},
  bottom: {minHeight: 56, paddingHorizontal: 20},
});
