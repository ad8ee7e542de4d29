/*
 * Holds the editing session of one contract field. A mutable InputField carries the data that will
 * be saved, while a small state object mirrors its name, value and filler for rendering, so each
 * change must be written to both. The first snapshot is kept to tell whether anything changed when
 * the member cancels. Saving validates the mirrored values, sends the field's metadata to the web
 * page and closes; cancelling tells the page to drop the edit and then closes.
 */
import {useState} from 'react';
import {FileInteractionCommands} from '@/bridge/FileInteractionCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import {smartFieldName} from '@/controllers/ClassicFiles/fileSideScreens';
import {
  CANT_EDIT,
  FILLED_BY,
  type FieldChoice,
  type FieldRecord,
  InputField,
} from '@/controllers/ClassicFiles/smartFields/InputField';
import {getFileById} from '@/controllers/ClassicFiles/storedFiles';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {isSame} from '@/model/entities/base/isSame';
import {askToDiscard} from '@/navigation/askToDiscard';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {showAlert} from '@/platform/dialogs';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';

export interface SmartFieldCustomizeProps {
  componentId: string;
  data: {smartFieldData(): FieldRecord; fileId: string; workspaceId: string};
}

const {_CLOSE, _SAVE} = Screens.WORKSPACE_FILE.SMART_FIELD.CUSTOMIZE;
const {_LOAD, _SUCCESS, _ERROR} = ANALYTICS_EVENT_NAMES;
const PAGE = 'customize contract field';

const complain = (text: string) => showAlert('Missing field value', text, [{text: 'Got it'}]);

export function useSmartFieldCustomize({componentId, data}: SmartFieldCustomizeProps) {
  const {smartFieldData, fileId, workspaceId} = data;
  // Created once by the initializer. A new InputField on each render would lose the changes made
  // to the earlier one.
  const [field] = useState(() => new InputField(smartFieldData()));
  // Never updated afterwards, as it is the baseline for the discard question.
  const [start] = useState(() => ({
    name: field.getFieldName().get('field_placeholder') ?? '',
    value: field.getValue(),
    filledBy: field.filledBy(),
  }));
  const [entries, setEntries] = useState(start);
  const {name, value, filledBy} = entries;

  const facts = {
    field_name: name,
    field_value: value,
    client_can: FILLED_BY[filledBy].title,
    file_type: getFileById(fileId)?.type,
  };
  const track = (event: string) => QNAnalyticsController.newTrackWithProperties(event, PAGE, {page: PAGE, ...facts});

  const close = () => NavigationAdapter.dismissModal(componentId, 'AA21');
  // The first argument is true only when the entries differ from the baseline. The page is told
  // about the cancellation inside the callback, so staying on the screen leaves the edit active
  // there.
  const cancel = () =>
    askToDiscard(!isSame(start, entries), () => {
      injectJavaScript(FileInteractionCommands.editAgreementFieldCancel());
      close();
    });
  // Checks run in order and the first failure keeps the screen open. With the name "Full name", an
  // empty value and CANT_EDIT, the error is tracked and the alert explains the choice; with
  // another filler setting the same empty value is accepted.
  const save = () => {
    if (!name) return complain('Please select the field name');
    if (filledBy === CANT_EDIT && !value) {
      track(_ERROR);
      return complain(
        '\nIf you\'d like to leave a field empty, you need to switch the field setting to "client must fill" or "client can edit". If you don\'t want your client to change or fill this field, you must enter a value for this field.',
      );
    }
    // Taken from the field and not from the entries, so a change made only to the state would be
    // missing from the saved data.
    const eventData = field.getJsonMetadata();
    if (eventData) injectJavaScript(FileInteractionCommands.updateAgreementField({eventData}));
    track(_SUCCESS);
    close();
  };

  const analytics = {mainEvent: _LOAD, eventName: PAGE, pageName: 'Smart Field Details Screen View', props: facts};
  useNavigationScreen(componentId, analytics, cancel, id => {
    if (id === _CLOSE) cancel();
    if (id === _SAVE) save();
  });

  // The field is updated first, because the filler setting is read back from it afterwards. The
  // title becomes the visible name.
  const choose = (choice: FieldChoice) => {
    field.choose(choice);
    setEntries({name: choice.title, value: choice.fieldValue, filledBy: field.filledBy()});
  };

  return {
    ...entries,
    onNamePress: () =>
      void smartFieldName({workspaceId, fileId, fieldName: () => field, onSmartFieldSelect: choose}, componentId),
    onValueChange(text: string) {
      field.type(text);
      // Building on the held entries keeps the name and the filler as they are.
      setEntries(held => ({...held, value: text}));
    },
    onFilledByPress(index: number) {
      // The field takes the whole option, while the state keeps only its index.
      field.updateFieldDataType(FILLED_BY[index]);
      setEntries(held => ({...held, filledBy: index}));
    },
  };
}
