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

/** What the system's own bars take of the window. A quick start asks before there is one. */
export const startInsets = async () => initialWindowMetrics?.insets ?? measured;

/** Around everything, so that no screen or sheet has to ask for swipes and drags. */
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

/** Tells everything within what the system's bars still cover there, so that nobody leaves their room twice. */
export function RoomToLeave({top, bottom, children}: RoomToLeaveProps) {
  const bars = useSafeAreaInsets();
  const room = useMemo(() => ({...bars, top, bottom}), [bars, top, bottom]);
  return <SafeAreaInsetsContext.Provider value={room}>{children}</SafeAreaInsetsContext.Provider>;
}

/**
 * Android makes no window lower for the keyboard when the app draws behind the system's bars, so the app itself ends
 * above the keyboard. The inner provider tells screens that no bar lies over their lower edge then.
 */
function AboveKeyboard({children}: {children: ReactNode}) {
  const bars = useSafeAreaInsets();
  const [keyboardHeight, setKeyboardHeight] = useState(0); // without the bar below it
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
