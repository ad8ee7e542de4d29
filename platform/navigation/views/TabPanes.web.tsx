/*
 * Keeps the opened tabs mounted in the browser, one area over the other. Only the selected one is
 * visible and reachable.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {FocusArea} from './FocusArea';
import type {TabPanesProps} from './TabPanesProps';
import {useOpenedTabs} from './useOpenedTabs';

export const TabPanes = memo(function TabPanes({stacks, selected, render}: TabPanesProps) {
  const opened = useOpenedTabs(selected);

  // `isAtRest` is set for all panes, because a change of the tab has no transition here.
  return (
    <View style={styles.container}>
      {stacks.map((stack, index) =>
        opened.includes(index) ? (
          <FocusArea key={stack.key} isReachable={index === selected} isVisible={index === selected} isAtRest>
            {render(stack)}
          </FocusArea>
        ) : null,
      )}
    </View>
  );
});

const styles = StyleSheet.create({container: {flex: 1}});
