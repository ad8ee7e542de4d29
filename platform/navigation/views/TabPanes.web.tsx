import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {Front} from './Front';
import type {TabPanesProps} from './TabPanesProps';
import {useOpenedTabs} from './useOpenedTabs';

export const TabPanes = memo(function TabPanes({stacks, selected, render}: TabPanesProps) {
  const opened = useOpenedTabs(selected);

  return (
    <View style={styles.container}>
      {stacks.map((stack, index) =>
        opened.includes(index) ? (
          <Front key={stack.key} isReachable={index === selected} isInSight={index === selected} isAtRest>
            {render(stack)}
          </Front>
        ) : null,
      )}
    </View>
  );
});

const styles = StyleSheet.create({container: {flex: 1}});
