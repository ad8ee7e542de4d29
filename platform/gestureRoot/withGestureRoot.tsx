import {StyleSheet} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import type {RegisteredComponent} from '@/platform/navigation/types';

/** The screen gets the same props and keeps its static options. */
export const withGestureRoot = (Component: RegisteredComponent): RegisteredComponent =>
  Object.assign(
    (props: object) => (
      <GestureHandlerRootView style={styles.root}>
        <Component {...props} />
      </GestureHandlerRootView>
    ),
    {options: Component.options},
  );

const styles = StyleSheet.create({root: {flex: 1}});
