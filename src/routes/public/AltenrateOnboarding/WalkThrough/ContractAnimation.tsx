/*
 * Plays a hand that presses a plus, after which blocks slide in and an image pops up on them. The
 * hand, the plus, the blocks and the image share one duration, easing and delay through
 * `withHand`, because their keyframes in `entrances` are matched to each other by progress.
 * Changing the timing of just one of them would break the illusion of touch.
 */
import {StyleSheet} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {WALKTHROUGH_IMAGE_RATIO as R} from '@/constants/AppConstants/WALKTHROUGH_IMAGE_RATIO';
import {AnimatedView} from '@/platform/animation';
import type {Easing} from '@/platform/animation/types';
import blockImage from '@/src/assets/illustrations/walkthrough-block-image.svg';
import blocks from '@/src/assets/illustrations/walkthrough-blocks.svg';
import hand from '@/src/assets/illustrations/walkthrough-hand.svg';
import phone from '@/src/assets/illustrations/walkthrough-phone-contract.svg';
import plus from '@/src/assets/illustrations/walkthrough-plus.svg';
import stars from '@/src/assets/illustrations/walkthrough-stars.svg';
import {Page, Picture} from './Page';

const EASE: Easing = [0.25, 0.1, 0.25, 1];
/**
 * The shared movement starts 400 ms later, at 1600 ms, and ends at 3600 ms, before `Carousel`
 * turns the page at 5000 ms.
 */
const PLUS_FADES_IN_AT = 1200;
/** The animation of the hand starts when the plus is visible. */
const withHand = {duration: 2000, easing: EASE, delay: PLUS_FADES_IN_AT + 400};

/**
 * The plus needs two nested views, because one view plays one animation: the outer one fades in at
 * 1200 ms, the inner one is pressed from 1600 ms on. The block image lies inside the sliding view,
 * so it travels along with the blocks.
 */
export const ContractAnimation = () => (
  <Page headline={'Give clients interactive,\neasy-to-sign contracts'} phone={phone}>
    <Picture
      source={stars}
      size={0.15}
      place={{left: 0.1 * SCREEN._WIDTH}}
      animation="bounceIn"
      duration={1000}
      delay={700}
    />
    <AnimatedView animation="slideBlocks" {...withHand} style={styles.blocks}>
      <Picture source={blocks} size={0.53} />
      <Picture
        source={blockImage}
        size={0.212}
        place={{left: 0.159 * R, top: 0.053 * R}}
        animation="popBlockImage"
        {...withHand}
      />
    </AnimatedView>
    <AnimatedView animation="fadeIn" delay={PLUS_FADES_IN_AT} style={styles.plus}>
      <Picture source={plus} size={0.085} animation="pressPlus" {...withHand} />
    </AnimatedView>
    <Picture source={hand} size={0.08} place={{bottom: 0.1 * R, left: 0.46 * R}} animation="moveHand" {...withHand} />
  </Page>
);

/**
 * Both boxes need a fixed size, because the pictures in them are absolute and give them none. The
 * sizes repeat the `size` of the picture inside, 0.53 and 0.085. The plus is centred in the
 * square: 0.4575 + 0.085 / 2 = 0.5, which is also the middle of the hand, 0.46 + 0.08 / 2.
 */
const styles = StyleSheet.create({
  blocks: {
    position: 'absolute',
    bottom: 0,
    right: -0.03 * SCREEN._WIDTH,
    width: 0.53 * R,
    height: 0.53 * R,
  },
  plus: {
    position: 'absolute',
    bottom: 0.1 * SCREEN._WIDTH,
    left: 0.4575 * R,
    width: 0.085 * R,
    height: 0.085 * R,
  },
});
