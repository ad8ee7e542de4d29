import {Fragment} from 'react';

/** Stands for `react-native-safe-area-context`. A browser gives the page its whole window. */
const insets = {top: 0, right: 0, bottom: 0, left: 0};

export const initialWindowMetrics = {insets, frame: {x: 0, y: 0, width: 0, height: 0}};
export const SafeAreaProvider = Fragment;
export const useSafeAreaInsets = () => insets;
