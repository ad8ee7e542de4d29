import {Fragment} from 'react';

/** Replaces `react-native-safe-area-context` in browsers, where no system bar covers the page. */
const insets = {top: 0, right: 0, bottom: 0, left: 0};

export const initialWindowMetrics = {insets, frame: {x: 0, y: 0, width: 0, height: 0}};
export const SafeAreaProvider = Fragment;
export const useSafeAreaInsets = () => insets;
