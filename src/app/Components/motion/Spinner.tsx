import {AnimatedView} from '@/platform/animation';
import type {Easing} from '@/platform/animation/types';
import {SvgImage} from '@/platform/svg';
import {DesignColors} from '@/src/app/Components/colors/DesignColors';
import ring from '@/src/assets/icons/ring.svg';

interface SpinnerProps {
  /** Use 35 in a part of a screen, and 14 next to a title. */
  size?: number;
  color?: string;
}

const STEADY: Easing = [0, 0, 1, 1];

export const Spinner = ({size = 35, color = DesignColors.BLUE._THREE}: SpinnerProps) => (
  <AnimatedView
    animation="spin"
    duration={900}
    easing={STEADY}
    iterationCount="infinite"
    accessibilityRole="progressbar"
    accessibilityLabel="Loading"
    style={{width: size, height: size}}
  >
    <SvgImage source={ring} width={size} color={color} />
  </AnimatedView>
);
