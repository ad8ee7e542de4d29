/*
 * Shows the entries of one section on a screen of their own. It knows neither where the entries
 * come from nor what a tap leads to: `getList` and `onPress` arrive in `data` from the screen that
 * opened it, and the file type only selects the texts, the button id and the look of the rows.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {LoadedList} from '@/src/app/Components/lists/LoadedList';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {type AttachKind, type Entry, wordsOf} from './attachKinds';
import {EntryRow} from './EntryRow';

interface AttachExpendedListProps {
  componentId: string;
  data: {fileType: AttachKind; getList(): Promise<Entry[]>; onPress(entry: Entry): void};
}

/** The longer list of one section of `AttachList`. Its "See more" link opens it. */
export function AttachExpendedList({componentId, data}: AttachExpendedListProps) {
  const {fileType, getList, onPress} = data;
  const {title, screens} = wordsOf(fileType);
  const close = () => NavigationAdapter.pop(componentId);
  // The id of the back button depends on the kind of file, so it comes from `wordsOf`. An id of
  // another kind would not match, and the button would do nothing.
  useNavigationScreen(componentId, {pageName: `${title} Expended Select Screen`}, close, id => {
    if (id === screens.ATTACH_LIST_EXPENDED._BACK) close();
  });
  return (
    <View style={styles.screen}>
      <LoadedList<Entry>
        {...useLoaded(getList)}
        failureText="The list could not be loaded"
        renderItem={({item}) => <EntryRow entry={item} fileType={fileType} onPress={() => onPress(item)} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.WHITE._THREE}});
