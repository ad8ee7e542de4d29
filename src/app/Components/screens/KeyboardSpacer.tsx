import {View} from 'react-native';
import {useKeyboardHeight} from './useKeyboardHeight';

/** As high as the keyboard while it covers the window, so that what stands above it stays in sight. */
export function KeyboardSpacer() {
  const height = useKeyboardHeight();
  return height ? <View style={{height}} /> : null;
}
