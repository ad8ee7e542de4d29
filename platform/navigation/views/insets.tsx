import {type ReactNode, useEffect, useMemo, useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import {isStray} from '@/platform/doubleTaps/isStray';

export {useSafeAreaInsets as useInsets} from 'react-native-safe-area-context';

interface Bars {
  top: number;
  bottom: number;
}

let tellMeasured: (bars: Bars) => void;
const measured = new Promise<Bars>(resolve => {
  tellMeasured = resolve;
});

/** They may be asked for before the app has a window, so this waits until they are measured. */
export const startInsets = async () => initialWindowMetrics?.insets ?? measured;

/** Around the whole app, so that swipes and drags work in all screens and sheets. */
export const InsetsProvider = ({children}: {children: ReactNode}) => (
  <GestureHandlerRootView>
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <AboveKeyboard>{children}</AboveKeyboard>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

interface RoomToLeaveProps extends Bars {
  children: ReactNode;
}

/** Without this, views would leave space for a system bar again where a view around them has already done so. */
export function RoomToLeave({top, bottom, children}: RoomToLeaveProps) {
  const bars = useSafeAreaInsets();
  const room = useMemo(() => ({...bars, top, bottom}), [bars, top, bottom]);
  return <SafeAreaInsetsContext.Provider value={room}>{children}</SafeAreaInsetsContext.Provider>;
}

/**
 * Because the app draws behind the system's bars, Android doesn't make its window lower for the keyboard. So this view
 * ends the app above the keyboard. The inner provider measures the insets again: while the keyboard is open, no bar
 * covers the lower edge of the screens.
 */
function AboveKeyboard({children}: {children: ReactNode}) {
  const bars = useSafeAreaInsets();
  const [keyboardHeight, setKeyboardHeight] = useState(0); // without the navigation bar below the keyboard
  useEffect(() => tellMeasured(bars), [bars]);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({endCoordinates}) => setKeyboardHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setKeyboardHeight(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return (
    <View
      onStartShouldSetResponderCapture={isStray}
      style={[styles.fill, keyboardHeight > 0 && {paddingBottom: keyboardHeight + bars.bottom}]}
    >
      <SafeAreaProvider>{children}</SafeAreaProvider>
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
