import {useRef, useState} from 'react';
import type {GestureResponderEvent} from 'react-native';
import {BLOCK_NATIVE_RESPONDER} from '../BLOCK_NATIVE_RESPONDER';
import {held, type Place, rectIn, resized, type Size, scaleOf, zoomed} from './cropGeometry';

interface Grip {
  fingers: number;
  x: number;
  y: number;
  spread: number;
}

function gripOf({nativeEvent: {touches}}: GestureResponderEvent): Grip {
  const [first, second = first] = touches;
  return {
    fingers: touches.length,
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    spread: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY) || 1,
  };
}

export function useCropGesture(picture: Size, frame: Size, mostZoom?: number) {
  const [place, setPlace] = useState<Place>({zoom: 1, x: 0, y: 0});
  const last = useRef<Grip>(undefined);

  const onResponderMove = (event: GestureResponderEvent) => {
    const before = last.current;
    const now = gripOf(event);
    last.current = now;
    if (before?.fingers !== now.fingers) return; // the center jumps when a finger is added or lifted
    setPlace(from => moved(from, before, now));
  };

  const moved = (from: Place, before: Grip, now: Grip) => {
    const {zoom, x, y} = zoomed(from, now.spread / before.spread, picture, frame, mostZoom);
    return held({zoom, x: x + now.x - before.x, y: y + now.y - before.y}, picture, frame);
  };

  const scale = scaleOf(picture, frame, 1);
  return {
    handlers: {
      onStartShouldSetResponder: () => true,
      onResponderGrant: (event: GestureResponderEvent) => {
        last.current = gripOf(event);
        return BLOCK_NATIVE_RESPONDER;
      },
      onResponderMove,
      // Otherwise a mouse removes the focus from the screen, which ends the drag.
      ...({onMouseDown: (event: Event) => event.preventDefault()} as object),
    },
    pictureStyle: {
      width: picture.width * scale,
      height: picture.height * scale,
      transform: [{translateX: place.x}, {translateY: place.y}, {scale: place.zoom}],
    },
    zoomBy: (factor: number) => setPlace(zoomed(place, factor, picture, frame, mostZoom)),
    /**
     * Called when a finger starts to change the frame. The returned function fits the image into each new frame. It
     * starts from the image's first size, so an image that had to grow shrinks again with the frame.
     */
    holdPicture: () => (next: Size) => setPlace(resized(place, picture, frame, next)),
    chosenRect: () => rectIn(place, picture, frame),
  };
}
