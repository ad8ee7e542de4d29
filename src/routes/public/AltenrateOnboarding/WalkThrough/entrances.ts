/*
 * Registers the walkthrough's animations by name when it is imported, and exports nothing. `Page`
 * imports it, so the names exist before a picture asks for them. Distances based on `R` scale with
 * the image, while those of 100 are fixed.
 */
import {WALKTHROUGH_IMAGE_RATIO as R} from '@/constants/AppConstants/WALKTHROUGH_IMAGE_RATIO';
import {animations} from '@/platform/animation/animations';

/**
 * The animations of the three pages. Those of the moving hand and of the things that it touches all take two seconds,
 * so that their keyframes match.
 */
animations.set('bounceIn', {
  from: {opacity: 0, scale: 0.3},
  0.2: {scale: 1.1},
  0.4: {scale: 0.9},
  0.6: {opacity: 1, scale: 1.03},
  0.8: {scale: 0.97},
  to: {opacity: 1, scale: 1},
});
// The name tells the side from which the picture comes: it starts 100 to the left and moves right.
animations.set('fadeInLeft', {from: {opacity: 0, translateX: -100}, to: {opacity: 1, translateX: 0}});
animations.set('fadeInRight', {from: {opacity: 0, translateX: 100}, to: {opacity: 1, translateX: 0}});
animations.set('grow', {from: {scale: 0}, to: {scale: 1}});

// The press begins at 0.05, when the hand has become fully visible, and is over at 0.15, before
// the blocks appear.
animations.set('pressPlus', {from: {scale: 1}, 0.05: {scale: 1}, 0.1: {scale: 0.7}, 0.15: {scale: 1}, to: {scale: 1}});
// Between 0.75 and 0.8 the hand rests. Then it comes down by 0.025 of the image, from -0.2 to
// -0.175.
animations.set('moveHand', {
  from: {opacity: 0},
  0.05: {opacity: 1},
  0.5: {opacity: 1},
  0.75: {opacity: 1, translateX: 0.19 * R, translateY: -0.2 * R},
  0.8: {opacity: 1, translateX: 0.19 * R, translateY: -0.2 * R},
  to: {opacity: 1, translateX: 0.19 * R, translateY: -0.175 * R},
});
// The repeated values at 0.25 hold the blocks back. Without them the blocks would start to move in
// before the plus is pressed.
animations.set('slideBlocks', {
  from: {opacity: 0, translateX: 100},
  0.25: {opacity: 0, translateX: 100},
  0.55: {opacity: 1, translateX: 0},
  to: {opacity: 1, translateX: 0},
});
// Stays at zero until 0.55, when the blocks have arrived, then overshoots to 1.2 and settles at 1.
animations.set('popBlockImage', {
  from: {scale: 0},
  0.55: {scale: 0},
  0.625: {scale: 1.2},
  0.7: {scale: 1},
  0.8: {scale: 1},
  to: {scale: 1, rotate: -20},
});
