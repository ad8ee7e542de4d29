/*
 * Asks for a name and saves an existing file as a template under it. The stored file decides its
 * kind, and the kind supplies the analytics names and the id of the close button, so one form
 * serves several file types. The button and the keyboard's done key lead to the same save handler
 * and are held back by the same length check.
 */
import {useRef, useState} from 'react';
import type {TextInput} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {FILE_KINDS, type FileType} from '@/controllers/ClassicFiles/fileKinds';
import {saveTemplate} from '@/controllers/ClassicFiles/saveTemplate';
import {getFileById} from '@/controllers/ClassicFiles/storedFiles';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperTextInput} from '@/src/app/Components/fields/PaperTextInput';
import {useAutoFocus} from '@/src/app/Components/fields/useAutoFocus';
import {FormPage} from '@/src/app/Components/screens/FormPage';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {SettingsGroupTitle} from '@/src/app/Components/texts/SettingsGroupTitle';

const MIN_NAME_LENGTH = 2;
/**
 * Enforced by the input itself through maxLength, so the save handler needs no upper check.
 */
const MAX_NAME_LENGTH = 25;

interface SaveTemplateProps {
  componentId: string;
  data: {fileId: string};
}

export function SaveTemplate({componentId, data: {fileId}}: SaveTemplateProps) {
  const file = getFileById(fileId);
  const fileType = file?.type as FileType;
  // The file must be in the store and of a known kind, because destructuring a missing entry
  // throws while rendering.
  const {prefix, name: kind, screens} = FILE_KINDS[fileType];
  const page = `${kind}_templates_save`;

  const close = () => NavigationAdapter.dismissModal(componentId, 'AA11');
  useNavigationScreen(componentId, {pageName: `${prefix} Save Template Screen`}, close, id => {
    // The close button id differs by file kind, so it comes from the kind's own screens instead of
    // a fixed constant.
    if (id === screens.TEMPLATE._CLOSE) close();
  });

  const [name, setName] = useState('');
  const input = useRef<TextInput>(null);
  useAutoFocus(input, {afterMs: 500});
  // Surrounding spaces do not count: " a " trims to one character and keeps the button disabled,
  // while "ab" is enough.
  const isNamed = name.trim().length >= MIN_NAME_LENGTH;
  // The handler is wrapped together with close, so the body only records the tap and starts the
  // save. The save is not awaited here.
  const save = useSinglePress(close)(() => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'save_file_template', {
      page,
      file_type: fileType,
      status: file?.getFileStatus(),
    });
    void saveTemplate(fileType, fileId, name);
  });

  return (
    <FormPage bottom={<QNActionButton text="SAVE TEMPLATE" size="large" disabled={!isNamed} onPress={save} />}>
      <SettingsGroupTitle text="NEW TEMPLATE NAME" />
      <PaperTextInput
        ref={input}
        accessibilityLabel="New template name"
        mode="outlined"
        placeholder="e.g. Design template"
        value={name}
        onChangeText={setName}
        maxLength={MAX_NAME_LENGTH}
        autoCorrect={false}
        autoCapitalize="words"
        returnKeyType="done"
        onSubmitEditing={isNamed ? save : undefined}
      />
    </FormPage>
  );
}
