import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FileInteractionCommands} from '@/bridge/FileInteractionCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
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
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {showAlert} from '@/platform/dialogs';
import {askToDiscard} from '@/src/app/Components/askToDiscard';
import {ControlTabs} from '@/src/app/Components/ControlTabs';
import {FormScrollView} from '@/src/app/Components/FormScrollView';
import {PaperText} from '@/src/app/Components/PaperText';
import {SettingsGroupTitle} from '@/src/app/Components/SettingsGroupTitle';
import {Typography} from '@/src/app/Components/Typography';
import {useNavigationScreen} from '@/src/app/Components/useNavigationScreen';
import {TapRow} from '../TapRow';
import {TextRow} from '../TextRow';

const {_CLOSE, _SAVE} = Screens.WORKSPACE_FILE.SMART_FIELD.CUSTOMIZE;
const {_LOAD, _SUCCESS, _ERROR} = ANALYTICS_EVENT_NAMES;
const PAGE = 'customize contract field';

interface SmartFieldCustomizeProps {
  componentId: string;
  data: {smartFieldData(): FieldRecord; fileId: string; workspaceId: string};
}

/** What stands in a place of a contract, and who fills it in. The page hears of it when the member saves. */
export function SmartFieldCustomize({componentId, data}: SmartFieldCustomizeProps) {
  const {smartFieldData, fileId, workspaceId} = data;
  const [field] = useState(() => new InputField(smartFieldData()));
  const [name, setName] = useState(field.getFieldName().get('field_placeholder') ?? '');
  const [value, setValue] = useState(field.getValue());
  const [filledBy, setFilledBy] = useState(field.filledBy());

  const facts = {
    field_name: name,
    field_value: value,
    client_can: FILLED_BY[filledBy].title,
    file_type: getFileById(fileId)?.type,
  };
  const track = (event: string) => QNAnalyticsController.newTrackWithProperties(event, PAGE, {page: PAGE, ...facts});

  const choose = (choice: FieldChoice) => {
    field.choose(choice);
    setName(choice.title);
    setValue(choice.fieldValue);
    setFilledBy(field.filledBy());
  };

  const close = () => NavigationAdapter.dismissModal(componentId, 'AA21');
  const [start] = useState({name, value, filledBy});
  const cancel = () =>
    askToDiscard(!isSame(start, {name, value, filledBy}), () => {
      injectJavaScript(FileInteractionCommands.editAgreementFieldCancel());
      close();
    });
  const complain = (text: string) => showAlert('Missing field value', text, [{text: 'Got it'}]);
  const save = () => {
    if (!name) return complain('Please select the field name');
    if (filledBy === CANT_EDIT && !value) {
      track(_ERROR);
      return complain(
        '\nIf you\'d like to leave a field empty, you need to switch the field setting to "client must fill" or "client can edit". If you don\'t want your client to change or fill this field, you must enter a value for this field.',
      );
    }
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

  return (
    <FormScrollView style={styles.content}>
      <SettingsGroupTitle text="FIELD NAME" />
      <TapRow
        text={name}
        placeholder="E.g. Full name"
        onPress={() =>
          void smartFieldName({workspaceId, fileId, fieldName: () => field, onSmartFieldSelect: choose}, componentId)
        }
      />
      <PaperText style={[Typography.body14, styles.note]}>
        FYI, the field name will show as placeholder text for the field if you don’t assign a value.
      </PaperText>
      <SettingsGroupTitle text="FIELD VALUE" />
      <TextRow
        accessibilityLabel="Field value"
        placeholder="E.g “Wren Calloway”"
        value={value}
        onChangeText={text => {
          setValue(text);
          field.type(text);
        }}
      />
      <PaperText style={[Typography.body14, styles.note]}>
        The contract recipient will see this as the default value.
      </PaperText>
      <SettingsGroupTitle text="CLIENT ..." />
      <View style={styles.tabs}>
        <ControlTabs
          values={FILLED_BY.map(({title}) => title)}
          selectedIndex={filledBy}
          onTabPress={index => {
            setFilledBy(index);
            field.updateFieldDataType(FILLED_BY[index]);
          }}
        />
      </View>
    </FormScrollView>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    paddingHorizontal: 0,
    paddingVertical: 0,
    paddingBottom: 32,
    backgroundColor: Colors.WHITE._THREE,
  },
  note: {paddingHorizontal: 14, paddingTop: 8, color: Colors.GREY._TWO},
  tabs: {paddingHorizontal: 14},
});
