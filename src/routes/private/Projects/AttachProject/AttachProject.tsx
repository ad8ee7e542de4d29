import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/Icon';
import {KeyboardSpacer} from '@/src/app/Components/KeyboardSpacer';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';
import {ProjectSearchResultsView} from './ProjectSearchResultsView';
import {SearchBox} from './SearchBox';
import {type AttachProjectProps, useAttachProjectViewController} from './useAttachProjectViewController';

/** "What project is this for?" */
export function AttachProject(props: AttachProjectProps) {
  const {term, setTerm, onProjectPress, onCreatePress, ...results} = useAttachProjectViewController(props);

  return (
    <View style={styles.screen}>
      <SearchBox placeholder="Search projects..." value={term} onChangeText={setTerm} />
      {props.data.disableCreateProject ? (
        <View style={styles.gap} />
      ) : (
        <Pressable
          accessibilityRole="button"
          onPress={onCreatePress}
          style={({pressed}) => [styles.create, pressed && styles.pressed]}
        >
          <Icon name="plus" color={Colors.BLUE._THREE} />
          <PaperText style={[Typography.title18, styles.label]}>Create a new project</PaperText>
        </Pressable>
      )}
      <ProjectSearchResultsView results={results} onPress={onProjectPress} />
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  gap: {height: 24},
  create: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 64, paddingHorizontal: 18},
  pressed: {opacity: 0.6},
  label: {color: Colors.BLUE._THREE},
});
