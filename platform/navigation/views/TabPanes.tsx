/*
 * Keeps the stacks of the opened tabs in native screens that lie on top of each other, and
 * activates the selected one. Tabs that have not been opened cost nothing but an entry in the
 * list.
 */
import {memo} from 'react';
import {StyleSheet} from 'react-native';
import {Screen, ScreenContainer} from 'react-native-screens';
import type {TabPanesProps} from './TabPanesProps';
import {useOpenedTabs} from './useOpenedTabs';

export const TabPanes = memo(function TabPanes({stacks, selected, render}: TabPanesProps) {
  const opened = useOpenedTabs(selected);

  // State 2 makes a pane active. State 0 detaches its native views, but its components stay
  // mounted and keep their state.
  return (
    <ScreenContainer style={styles.container}>
      {stacks.map((stack, index) =>
        opened.includes(index) ? (
          <Screen key={stack.key} activityState={index === selected ? 2 : 0} style={StyleSheet.absoluteFill}>
            {render(stack)}
          </Screen>
        ) : null,
      )}
    </ScreenContainer>
  );
});

const styles = StyleSheet.create({container: {flex: 1}});
