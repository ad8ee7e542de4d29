import type {AnimationItem} from 'lottie-web';
import {useEffect, useRef} from 'react';
import {View} from 'react-native';
import type {LottieComponent} from './types';

const loadPlayer = () => import('lottie-web/build/player/lottie_light').then(module => module.default);

const isMotionReduced = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

export const Lottie: LottieComponent = ({source, isPlaying = true, loop = false, speed = 1, onFinish, style}) => {
  const view = useRef<View>(null);
  const animation = useRef<AnimationItem>(null);
  const latest = useRef({isPlaying, onFinish});
  useEffect(() => {
    latest.current = {isPlaying, onFinish};
  });

  useEffect(() => {
    let isGone = false;
    void loadPlayer().then(player => {
      if (isGone) return;
      const container = view.current as unknown as HTMLElement;
      const item = player.loadAnimation({container, animationData: source, loop, autoplay: false, renderer: 'svg'});
      animation.current = item;
      item.setSpeed(speed);
      item.addEventListener('complete', () => latest.current.onFinish?.());
      if (isMotionReduced()) {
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
    if (isPlaying && !isMotionReduced()) animation.current?.play();
    else animation.current?.pause();
  }, [isPlaying]);

  return <View ref={view} style={style} />;
};
