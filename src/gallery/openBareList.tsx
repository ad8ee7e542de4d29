import {FlashList} from '@shopify/flash-list';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Navigation} from '@/platform/navigation';

const ROWS = Array.from({length: 1000}, (_, index) => `Row ${index + 1}`);

/** What the list of projects is measured against: the same list with nothing in its rows but a text. */
export function openBareList() {
  Navigation.registerComponent('list', async () => BareList);
  Navigation.events().subscribe('launched', () =>
    Navigation.setRoot({root: {component: {name: 'list', options: {topBar: {visible: false}}}}}),
  );
}

function BareList() {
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

const styles = StyleSheet.create({
  page: {flex: 1},
  row: {height: 82, justifyContent: 'center'},
});
