import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {subscribeToKeyboard} from '@/platform/keyboard';

/** As high as the keyboard while it covers the window, so that what stands above it stays in sight. */
export function KeyboardSpacer() {
  const [height, setHeight] = useState(0);
  useEffect(
    () =>
      subscribeToKeyboard(({name, endCoordinates}) => {
        if (name === 'keyboardDidShow') setHeight(endCoordinates.height);
        if (name === 'keyboardDidHide') setHeight(0);
      }),
    [],
  );
  return <View style={{height}} />;
}
