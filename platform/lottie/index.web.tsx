/*
 * Plays a Lottie animation as SVG, with a player that is loaded on demand. One effect builds the
 * animation and destroys it again, and another steers it through the shared `animation` ref, which
 * is null until the player is there. A given `progress` takes precedence over playing, and reduced
 * motion over `isPlaying`.
 */
import type {AnimationItem} from 'lottie-web';
import {useEffect, useRef} from 'react';
import {View} from 'react-native';
import type {LottieComponent} from './types';

const loadPlayer = () => import('lottie-web/build/player/lottie_light').then(module => module.default);

const isMotionReduced = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

const showMoment = (item: AnimationItem | null, progress: number) =>
  item?.goToAndStop(progress * item.totalFrames, true);

export const Lottie: LottieComponent = ({
  source,
  isPlaying = true,
  loop = false,
  speed = 1,
  progress,
  onFinish,
  style,
}) => {
  const view = useRef<View>(null);
  const animation = useRef<AnimationItem>(null);
  // Read once the player has loaded and when the animation completes, so that a new `onFinish` or
  // `isPlaying` needn't rebuild the animation.
  const latest = useRef({isPlaying, progress, onFinish});
  useEffect(() => {
    latest.current = {isPlaying, progress, onFinish};
  });

  useEffect(() => {
    let isGone = false;
    void loadPlayer().then(player => {
      // The view was unmounted, or `source`, `loop` or `speed` changed during loading; going on
      // would leave an animation that no cleanup destroys.
      if (isGone) return;
      const container = view.current as unknown as HTMLElement;
      const item = player.loadAnimation({container, animationData: source, loop, autoplay: false, renderer: 'svg'});
      animation.current = item;
      item.setSpeed(speed);
      item.addEventListener('complete', () => latest.current.onFinish?.());
      if (latest.current.progress !== undefined) {
        showMoment(item, latest.current.progress);
      } else if (isMotionReduced()) {
        // Frames count from 0, so an animation of 60 frames rests on frame 59 and counts as
        // finished at once.
        item.goToAndStop(item.totalFrames - 1, true);
        latest.current.onFinish?.();
      } else if (latest.current.isPlaying) {
        item.play();
      }
    });
    return () => {
      isGone = true;
      animation.current?.destroy();
      animation.current = null;
    };
  }, [source, loop, speed]);

  useEffect(() => {
    if (progress !== undefined) showMoment(animation.current, progress);
    else if (isPlaying && !isMotionReduced()) animation.current?.play();
    else animation.current?.pause();
  }, [isPlaying, progress]);

  return <View ref={view} style={style} />;
};
