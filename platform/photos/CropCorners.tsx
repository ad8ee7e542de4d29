import {useRef} from 'react';
import {type GestureResponderEvent, StyleSheet, View} from 'react-native';
import {BLOCK_NATIVE_RESPONDER} from '../BLOCK_NATIVE_RESPONDER';
import type {Size} from './cropGeometry';

const TOUCH_AREA = 44;
/**
 * Points by which the touch area of a corner extends beyond the frame. Most of the area is inside, because a phone's
 * own gestures begin at the edge of the window.
 */
const OUTSIDE = 12;
const MIN_SIDE = 2 * (TOUCH_AREA - OUTSIDE);
const CORNERS = [
  {name: 'upperLeft', x: -1, y: -1},
  {name: 'upperRight', x: 1, y: -1},
  {name: 'lowerLeft', x: -1, y: 1},
  {name: 'lowerRight', x: 1, y: 1},
];

interface CropCornersProps {
  frame: Size;
  room: Size;
  /** Returns a function that is called with each new size of the frame. */
  onHold(): (frame: Size) => void;
}

/** The center of the frame stays in place, so opposite sides move together. */
export function CropCorners({frame, room, onHold}: CropCornersProps) {
  const grip = useRef({identifier: '', pageX: 0, pageY: 0, frame, change: (_frame: Size) => {}});

  const hold = ({nativeEvent: {identifier, pageX, pageY}}: GestureResponderEvent) => {
    grip.current = {identifier, pageX, pageY, frame, change: onHold()};
    return BLOCK_NATIVE_RESPONDER;
  };
  const pull = ({nativeEvent}: GestureResponderEvent, corner: {x: number; y: number}) => {
    const {identifier, pageX, pageY, frame: from, change} = grip.current;
    const finger = nativeEvent.touches.find(touch => touch.identifier === identifier);
    if (!finger) return;
    const side = (before: number, distance: number, most: number) =>
      Math.min(most, Math.max(Math.min(MIN_SIDE, before), before + 2 * distance));
    change({
      width: side(from.width, corner.x * (finger.pageX - pageX), room.width),
      height: side(from.height, corner.y * (finger.pageY - pageY), room.height),
    });
  };

  return (
    <View style={[styles.corners, {width: frame.width + 2 * OUTSIDE, height: frame.height + 2 * OUTSIDE}]}>
      {CORNERS.map(({name, ...corner}) => (
        <View
          key={name}
          testID={`crop.corner.${name}`}
          onStartShouldSetResponder={() => true}
          onResponderTerminationRequest={() => false}
          onResponderGrant={hold}
          onResponderMove={event => pull(event, corner)}
          style={[
            styles.corner,
            corner.x < 0 ? styles.left : styles.right,
            corner.y < 0 ? styles.upper : styles.lower,
            {transform: [{scaleX: -corner.x}, {scaleY: -corner.y}]},
          ]}
        >
          <View style={styles.mark} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  corners: {position: 'absolute', pointerEvents: 'box-none'},
  corner: {position: 'absolute', width: TOUCH_AREA, height: TOUCH_AREA},
  left: {left: 0},
  right: {right: 0},
  upper: {top: 0},
  lower: {bottom: 0},
  mark: {
    width: 22,
    height: 22,
    marginTop: OUTSIDE - 2,
    marginLeft: OUTSIDE - 2,
    borderTopWidth: 4,
    borderLeftWidth: 4,
    borderColor: '#FFFFFF',
    pointerEvents: 'none',
  },
});
