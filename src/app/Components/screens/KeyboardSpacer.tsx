import {View} from 'react-native';
import {useKeyboardHeight} from './useKeyboardHeight';

/** An empty space as high as the keyboard, so that the keyboard doesn't cover the content above. */
export function KeyboardSpacer() {
  const height = useKeyboardHeight();
  return height ? <View style={{height}} /> : null;
}
