import type {ComponentType} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

interface LottieProps {
  /** An animation document. */
  source: object;
  isPlaying?: boolean;
  loop?: boolean;
  speed?: number;
  onFinish?(): void;
  style?: StyleProp<ViewStyle>;
}

export type LottieComponent = ComponentType<LottieProps>;
