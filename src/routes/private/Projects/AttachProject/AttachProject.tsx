/*
 * Draws the screen for picking a project: a search box, a row for creating a project unless the
 * caller disables it, and the results. State and behaviour come from the hook, and this component
 * only hands them out.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {AddRow} from '@/src/app/Components/lists/search/AddRow';
import {SearchBox} from '@/src/app/Components/lists/search/SearchBox';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {ProjectSearchResultsView} from './ProjectSearchResultsView';
import {type AttachProjectProps, useAttachProjectViewController} from './useAttachProjectViewController';

export function AttachProject(props: AttachProjectProps) {
  // Whatever isn't picked out here ends up in `results` and is spread into LoadedList, so a new
  // handler of the hook should be named here.
  const {term, setTerm, onProjectPress, onCreatePress, ...results} = useAttachProjectViewController(props);

  return (
    <View style={styles.screen}>
      <SearchBox placeholder="Search projects..." value={term} onChangeText={setTerm} />
      {props.data.disableCreateProject ? (
        <View style={styles.gap} />
      ) : (
        <AddRow text="Create a new project" onPress={onCreatePress} />
      )}
      <ProjectSearchResultsView results={results} term={term} onPress={onProjectPress} />
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  gap: {height: 24},
});
