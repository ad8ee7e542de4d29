/*
 * Puts the web page of a file above its buttons. `useFileScreen` does the work: messages from the
 * page go to its `onMessage`, and it returns the loading state and the buttons to draw. As an
 * observer, the component also renders again when store data that the hook reads during rendering
 * changes.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {FILE_KINDS} from '@/controllers/ClassicFiles/fileKinds';
import type {FileScreenData} from '@/controllers/ClassicFiles/openFile';
import {FileButtons} from './FileButtons';
import {FilePage} from './FilePage';
import {useFileScreen} from './useFileScreen';

interface FileInteractProps {
  componentId: string;
  data: FileScreenData;
}

/** The screen of a contract, a questionnaire or a brochure. */
export const FileInteract = observer(function FileInteract({componentId, data}: FileInteractProps) {
  const screenName = `${FILE_KINDS[data.fileType].title} Interact Screen`;
  const {isLoading, onMessage, buttons} = useFileScreen(componentId, data, {screenName});
  return (
    <View style={styles.screen}>
      <FilePage componentId={componentId} isLoading={isLoading} onMessage={onMessage} />
      <FileButtons {...buttons} />
    </View>
  );
});

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.WHITE._ONE}});
