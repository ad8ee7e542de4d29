import {ScrollView} from 'react-native';
import {WorkspaceFilesLegacy} from '@/constants/WorkspaceFilesLegacy';
import {useCreateFlowContext} from './CreateFlowProvider';
import {TemplateFolderRow} from './TemplateFolderRow';

/** The kinds of classic files, for members who can still create them. */
export function LegacyFilesTab() {
  const {onPress} = useCreateFlowContext();
  return (
    <ScrollView contentContainerStyle={{paddingTop: 20}}>
      {WorkspaceFilesLegacy.map(({key, text, iconSvg}) => (
        <TemplateFolderRow key={key} label={text} icon={iconSvg} onPress={() => onPress(key)} />
      ))}
    </ScrollView>
  );
}
