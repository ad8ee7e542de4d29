/*
 * Lets the member pick a number by touch, by key or by accessibility action. A touch runs through
 * `onGrant`, `moveTo` and `onEnd`, which share `grip`, while keys and actions go through `stepBy`.
 * Both ways round and limit the number with `within` before they report it. The thumb is drawn
 * from `value`, so it only moves when the parent passes the reported number back.
 */
import {type ReactNode, useRef, useState} from 'react';
import {type GestureResponderEvent, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {BLOCK_NATIVE_RESPONDER} from '@/platform/BLOCK_NATIVE_RESPONDER';

/** A touch within this distance from the center of the thumb drags it. Any other touch first moves it to the finger. */
const REACH = 22;

interface SliderProps {
  value: number;
  minValue: number;
  maxValue: number;
  /** The thumb only stops at multiples of this number. */
  step?: number;
  /** The diameter of the thumb. */
  thumb?: number;
  /** Shown instead of the line that is filled up to the thumb. */
  track?: ReactNode;
  accessibilityLabel?: string;
  /** Called with each value that the thumb passes. */
  onChange(value: number): void;
  onHold?(): void;
  /** Called when the member releases the thumb. */
  onRelease?(value: number): void;
}

const STEPS: Record<string, number> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageUp: 10,
  PageDown: -10,
};

/** The parent keeps the value. */
export function Slider({
  value,
  minValue,
  maxValue,
  step: unit = 1,
  thumb = 26,
  track,
  accessibilityLabel,
  onChange,
  onHold,
  onRelease,
}: SliderProps) {
  const [width, setWidth] = useState(0);
  const [isHeld, setHeld] = useState(false);
  // Holds where the thumb and the finger were when the touch began, and the last reported value.
  // Moves add the distance of the finger to `from`, so the thumb keeps its offset from the finger.
  // A ref is current at once, even if several moves arrive before the next render.
  const grip = useRef({from: 0, pageX: 0, value});
  // The width is 0 until the first layout. The minimum of 1 keeps `moveTo` from dividing by zero.
  const room = Math.max(width - thumb, 1);
  const span = maxValue - minValue;
  // Steps count from 0, not from `minValue`, and the limits apply after the rounding. With a step
  // of 4 and a range from 0 to 10, 9 becomes 8, while 10 is rounded to 12 and then cut to 10.
  const within = (number: number) => Math.min(maxValue, Math.max(minValue, Math.round(number / unit) * unit));
  // With a width of 226 and a thumb of 26, `room` is 200, so 25 in a range from 0 to 100 puts the
  // thumb at 50.
  const thumbX = ((within(value) - minValue) / span) * room;

  const moveTo = (x: number) => {
    const next = within(minValue + (x / room) * span);
    // Moves within the same step are not reported again.
    if (next === grip.current.value) return;
    grip.current.value = next;
    onChange(next);
  };
  // With that thumb at 50, a touch at 75 gives 62 for `touched`. This is within `REACH`, so the
  // value does not jump. A touch at 163 gives 150 and moves the value to 75. `grip` must be set
  // before `moveTo`, which compares with its value.
  const onGrant = ({nativeEvent: {locationX, pageX}}: GestureResponderEvent) => {
    const touched = locationX - thumb / 2;
    const from = Math.abs(touched - thumbX) < REACH ? thumbX : touched;
    grip.current = {from, pageX, value: within(value)};
    setHeld(true);
    onHold?.();
    moveTo(from);
    return BLOCK_NATIVE_RESPONDER;
  };
  // Also runs when the system takes the touch away, so the thumb does not stay enlarged.
  const onEnd = () => {
    setHeld(false);
    onRelease?.(grip.current.value);
  };
  // Each step is a complete change, so `onRelease` follows at once. With a `step` of 5, PageUp
  // adds 50.
  const stepBy = (step: number) => {
    const next = within(value + step * unit);
    onChange(next);
    onRelease?.(next);
  };
  const keys: object = {
    onKeyDown(event: {key: string; preventDefault(): void}) {
      const step = STEPS[event.key];
      // Other keys, such as Tab, keep their normal effect. For the handled ones, `preventDefault`
      // stops the page from scrolling.
      if (!step) return;
      event.preventDefault();
      stepBy(step);
    },
  };

  return (
    <View
      {...keys}
      role="slider"
      accessible
      focusable
      tabIndex={0}
      aria-label={accessibilityLabel}
      aria-valuemin={minValue}
      aria-valuemax={maxValue}
      aria-valuenow={value}
      accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
      onAccessibilityAction={({nativeEvent}) => stepBy(nativeEvent.actionName === 'increment' ? 1 : -1)}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={onGrant}
      onResponderMove={({nativeEvent}) => moveTo(grip.current.from + nativeEvent.pageX - grip.current.pageX)}
      onResponderRelease={onEnd}
      onResponderTerminate={onEnd}
      style={styles.place}
    >
      {track ? (
        <View style={styles.whole}>{track}</View>
      ) : (
        <>
          <View style={styles.track} />
          <View style={[styles.track, styles.filled, {width: thumbX + thumb / 2}]} />
        </>
      )}
      <View
        style={[
          styles.thumb,
          {width: thumb, height: thumb, borderRadius: thumb / 2},
          {transform: [{translateX: thumbX}, {scale: isHeld ? 1.15 : 1}]},
        ]}
      />
    </View>
  );
}

/**
 * The track and the thumb ignore touches, so `locationX` is measured from the whole slider and not
 * from the part under the finger.
 */
const styles = StyleSheet.create({
  // Without `touchAction` the browser would scroll instead of moving the thumb.
  place: {height: 44, justifyContent: 'center', touchAction: 'none', cursor: 'pointer'} as object,
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 4,
    borderRadius: 2,
    backgroundColor: Colors.GREY._ONE,
    pointerEvents: 'none',
  },
  filled: {right: undefined, backgroundColor: Colors.BLUE._THREE},
  whole: {position: 'absolute', left: 0, right: 0, pointerEvents: 'none'},
  thumb: {
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 1px 6px rgba(0, 18, 71, 0.3)',
    pointerEvents: 'none',
  },
});
