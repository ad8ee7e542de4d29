import {useEffect, useState} from 'react';
import {StyleSheet, View, type ViewProps} from 'react-native';
import {AnimatedView} from '@/platform/animation';

interface BarAnimationProps extends ViewProps {
  colors: string[];
  /** The duration of a fade, and the time between two fades, in milliseconds. */
  duration: number;
  /** The index of the color that is shown while `loop` is false. */
  activeIndex: number;
  loop: boolean;
}

/** Fades from one color to the next behind its content. */
export function BarAnimation({colors, duration, activeIndex, loop, children, ...props}: BarAnimationProps) {
  const active = useActiveColor(colors.length, duration, activeIndex, loop);

  return (
    <View {...props}>
      {colors.map((backgroundColor, index) => (
        <AnimatedView
          key={backgroundColor}
          animation={active === undefined ? undefined : index === active ? 'fadeIn' : 'fadeOut'}
          duration={duration}
          isDecoration
          style={[StyleSheet.absoluteFill, {backgroundColor, opacity: index === activeIndex ? 1 : 0}]}
        />
      ))}
      {children}
    </View>
  );
}

/** Returns the index of the color that is fading in, or `undefined` until the first change. */
function useActiveColor(count: number, duration: number, activeIndex: number, loop: boolean) {
  const [active, setActive] = useState<number>();

  useEffect(() => {
    if (!loop) {
      setActive(color => (color === undefined ? color : activeIndex));
      return;
    }
    let next = (activeIndex + 1) % count;
    const timer = setInterval(() => {
      setActive(next);
      next = (next + 1) % count;
    }, duration);
    return () => clearInterval(timer);
  }, [count, duration, activeIndex, loop]);

  return active;
}
