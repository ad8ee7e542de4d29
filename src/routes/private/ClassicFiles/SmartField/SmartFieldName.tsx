/*
 * Combines a text box with a sectioned list of possible fields, where the typed text both filters
 * the list and serves as the name of a custom field. The screen starts from the field being
 * edited, which it reads through a callback, and it never changes that field itself. A pressed row
 * is turned into a choice and given to the caller's callback, which applies it. Closing pops this
 * screen and returns to the one below.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {readFieldKey} from '@/controllers/ClassicFiles/smartFields/fieldKey';
import {getSmartFields, type SmartFieldEntry} from '@/controllers/ClassicFiles/smartFields/getSmartFields';
import type {FieldChoice, InputField} from '@/controllers/ClassicFiles/smartFields/InputField';
import {getFileById} from '@/controllers/ClassicFiles/storedFiles';
import {CompanyController} from '@/model/controllers/CompanyController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {SectionedList} from '@/src/app/Components/lists/SectionedList';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {SettingsGroupTitle} from '@/src/app/Components/texts/SettingsGroupTitle';
import {Typography} from '@/src/app/Components/texts/Typography';
import {TextRow} from '../TextRow';

interface SmartFieldNameProps {
  componentId: string;
  data: {
    workspaceId: string;
    fileId: string;
    /**
     * A function that returns the live field object, so the screen reads the field's present name
     * and not a copy in the props.
     */
    fieldName(): InputField;
    onSmartFieldSelect(choice: FieldChoice): void;
  };
}

const analytics = {pageName: 'Smart Field Details Screen View'};

/**
 * Lets the member choose what a contract field contains: a value that the app knows, such as a project's date, or a
 * field with a name of the member's own.
 */
export function SmartFieldName({componentId, data}: SmartFieldNameProps) {
  const {workspaceId, fileId, fieldName, onSmartFieldSelect} = data;
  // The stored name is a set of keyed parts. The part field_name identifies the kind of field, and
  // field_placeholder holds the text that a person reads.
  const held = fieldName().getFieldName();
  // Starting from the held name means that the list opens already filtered by it; a field without
  // a name starts with an empty filter.
  const [filterText, setFilterText] = useState(held.get('field_placeholder') ?? '');

  // This screen sits on a navigation stack, so it is popped rather than dismissed as a modal.
  const close = () => NavigationAdapter.pop(componentId);
  useNavigationScreen(componentId, analytics, close, id => {
    if (id === Screens.WORKSPACE_FILE.SMART_FIELD.NAME._BACK) close();
  });
  const answer = useSinglePress(close);

  // Worked out again on each render, so every keystroke gives a fresh list.
  const groups = getSmartFields(filterText, {
    file: getFileById(fileId),
    workspace: WorkspaceController.getWorkspaceById(workspaceId),
    company: CompanyController.getConnectedCompany() ?? undefined,
  });
  // The identifying part is enough for a known field. A custom row must also match the typed text:
  // if "Full name" is held and the box is changed to "Full names", the row offers a new name and
  // is no longer shown as selected.
  const isHeld = ({entry_key, isCustom}: SmartFieldEntry) =>
    readFieldKey(entry_key).get('field_name') === held.get('field_name') &&
    (!isCustom || filterText === held.get('field_placeholder'));

  return (
    <View style={styles.screen}>
      <TextRow
        accessibilityLabel="Field name"
        placeholder="Enter a field name or choose a common one"
        value={filterText}
        onChangeText={setFilterText}
      />
      <SectionedList<SmartFieldEntry, (typeof groups)[number]>
        data={groups}
        keyExtractor={({title, entry_key}) => `${title} ${entry_key}`}
        renderSectionHeader={({section}) => (
          <View style={styles.header}>
            <SettingsGroupTitle text={section.title} />
          </View>
        )}
        renderItem={({item, section}) => (
          <ChoiceRow
            isSelected={isHeld(item)}
            style={styles.row}
            onPress={answer(() =>
              onSmartFieldSelect({
                ...item,
                fieldName: item.entry_key,
                fieldValue: item.value,
                category: section.entryValue,
              }),
            )}
          >
            <View style={styles.texts}>
              <PaperText style={item.isCustom ? [Typography.emphasis16, styles.own] : Typography.body16}>
                {item.isCustom ? `Use "${item.title}" as field name` : item.title}
              </PaperText>
              {item.note || item.value ? (
                <PaperText numberOfLines={1} style={[Typography.body14, styles.value]}>
                  {item.note ?? item.value}
                </PaperText>
              ) : null}
            </View>
          </ChoiceRow>
        )}
      />
    </View>
  );
}

/**
 * Rows are white on the darker screen colour. The header has the screen's own background, so rows
 * do not show through if it stays in place while they scroll.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  header: {backgroundColor: Colors.WHITE._THREE},
  row: {minHeight: 54, backgroundColor: Colors.WHITE._ONE},
  texts: {flex: 1},
  own: {color: Colors.BLUE._THREE},
  value: {color: Colors.GREY._TWO},
});
