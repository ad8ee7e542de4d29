import {initialWindowMetrics} from 'react-native-safe-area-context';

export {SafeAreaProvider as InsetsProvider, useSafeAreaInsets as useInsets} from 'react-native-safe-area-context';

/** What the system's own bars take of the window. */
export const startInsets = () => initialWindowMetrics?.insets ?? {top: 0, bottom: 0};
