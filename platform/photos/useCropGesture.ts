import {Gesture} from 'react-native-gesture-handler';
import {useAnimatedStyle, useSharedValue} from 'react-native-reanimated';
import {held, type Place, rectIn, type Size, scaleOf, zoomed} from './cropGeometry';

/** Moves and zooms a picture behind a frame, with one finger and with two. */
export function useCropGesture(picture: Size, frame: Size) {
  const place = useSharedValue<Place>({zoom: 1, x: 0, y: 0});

  const pan = Gesture.Pan().onChange(({changeX, changeY}) => {
    const {zoom, x, y} = place.value;
    place.value = held({zoom, x: x + changeX, y: y + changeY}, picture, frame);
  });

  const pinch = Gesture.Pinch().onChange(({scaleChange}) => {
    place.value = zoomed(place.value, scaleChange, picture, frame);
  });

  const pictureStyle = useAnimatedStyle(() => {
    const {zoom, x, y} = place.value;
    const scale = scaleOf(picture, frame, 1);
    return {
      width: picture.width * scale,
      height: picture.height * scale,
      transform: [{translateX: x}, {translateY: y}, {scale: zoom}],
    };
  });

  return {
    gesture: Gesture.Simultaneous(pan, pinch),
    pictureStyle,
    zoomBy(factor: number) {
      place.value = zoomed(place.value, factor, picture, frame);
    },
    chosenRect: () => rectIn(place.value, picture, frame),
  };
}
