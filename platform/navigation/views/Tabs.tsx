import {StyleSheet, View} from 'react-native';
import type {Layer} from '@/platform/navigation/tree/Layer';
import type {Stack} from '@/platform/navigation/tree/Stack';
import {Screens} from './Screens';
import {TabBar} from './TabBar';
import {TabPanes} from './TabPanes';
import {useCell} from './useCell';
import {useFrontOptions} from './useFrontOptions';

/** Loaded with the first layer that has tabs: nobody who is signed out waits for it. */
export function Tabs({layer}: {layer: Layer}) {
  const selected = useCell(layer.selected);
  const {bottomTabs, topBar} = useFrontOptions(layer);

  return (
    <View style={styles.fill}>
      <TabPanes stacks={layer.stacks} selected={selected} render={renderStack} />
      {bottomTabs?.visible === false ? null : (
        <TabBar layer={layer} shadow={bottomTabs?.shadow} strongFont={topBar?.title?.fontFamily} />
      )}
    </View>
  );
}

const renderStack = (stack: Stack) => <Screens stack={stack} />;

const styles = StyleSheet.create({fill: {flex: 1}});
