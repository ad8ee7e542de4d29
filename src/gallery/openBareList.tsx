/*
 * Starts a minimal app for measurements, driven from outside through two functions on the global
 * object. One fills the list and the other opens the bare screen.
 */
import {FlashList} from '@shopify/flash-list';
import {useState} from 'react';
import {StyleSheet, Text, TextInput, View} from 'react-native';
import {Navigation} from '@/platform/navigation';

/**
 * Built once while the module loads, so creating the 1000 strings isn't part of the time the list
 * takes.
 */
const ROWS = Array.from({length: 1000}, (_, index) => `Row ${index + 1}`);

/** For comparing the speed of lists and screens: a list whose rows contain only a text, and a screen with one field. */
export function openBareList() {
  Navigation.registerComponent('list', async () => BareList);
  Navigation.registerComponent('screen', async () => BareScreen);
  // Available as soon as openBareList has run, while showRows exists only after BareList has
  // rendered.
  Object.assign(globalThis, {openBareScreen: () => Navigation.showModal({component: {name: 'screen'}})});
  Navigation.events().subscribe('launched', () =>
    Navigation.setRoot({root: {component: {name: 'list', options: {topBar: {visible: false}}}}}),
  );
}

function BareList() {
  // Starts empty, so the page can be ready before showRows mounts the list. A second call passes
  // the same array and changes nothing.
  const [rows, setRows] = useState<string[]>([]);
  Object.assign(globalThis, {showRows: () => setRows(ROWS)});

  return (
    <View style={styles.page}>
      {rows.length > 0 && (
        <FlashList
          data={rows}
          renderItem={({item}) => (
            <View style={styles.row}>
              <Text>{item}</Text>
            </View>
          )}
        />
      )}
    </View>
  );
}

const BareScreen = () => (
  <View style={styles.page}>
    <Text>A bare screen</Text>
    <TextInput accessibilityLabel="A bare field" />
  </View>
);

/**
 * With a fixed height of 82 for each row, the full list is 82,000 high.
 */
const styles = StyleSheet.create({
  page: {flex: 1},
  row: {height: 82, justifyContent: 'center'},
});
