/*
 * Lets the member pick a smart field or create one from the typed text. The term is the only
 * state: it filters the fields through `fieldSections` on each render and decides whether the
 * create row is shown. Both outcomes are left to the callbacks in `data`, which also get the id of
 * this screen.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {SectionedList} from '@/src/app/Components/lists/SectionedList';
import {AddRow} from '@/src/app/Components/lists/search/AddRow';
import {SearchBox} from '@/src/app/Components/lists/search/SearchBox';
import {SearchItem} from '@/src/app/Components/lists/search/SearchItem';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {fieldSections, type SmartFieldChoice} from './fieldSections';

interface SmartFieldPickerProps {
  componentId: string;
  data: {
    smartFields: readonly SmartFieldChoice[];
    /**
     * What the callbacks return is ignored. This component doesn't close after calling them, and
     * they get `componentId` to act on the screen.
     */
    selectItem(field: SmartFieldChoice, componentId: string): unknown;
    onCreate(text: string, componentId: string): unknown;
  };
}

const PAGE = 'Smart Field Picker Screen';

export function SmartFieldPicker({componentId, data}: SmartFieldPickerProps) {
  const {smartFields, selectItem, onCreate} = data;
  // Empty at first, which matches every field, so the full list shows before anything is typed.
  const [term, setTerm] = useState('');

  const close = () => NavigationAdapter.dismissModal(componentId, 'smart field picker');
  // The same `close` serves the hook and the close button. Other button ids are ignored.
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: PAGE, pageName: PAGE},
    close,
    buttonId => buttonId === Screens.NEW.USER.ATTACH._CLOSE && close(),
  );

  // The create row passes the term exactly as typed, although the filter ignores case. It stays
  // even when fields match, so a new field can be made beside similar ones. Labels and categories
  // are optional and may repeat, so the index makes the list keys unique. A missing value is shown
  // as empty text.
  return (
    <View style={styles.screen}>
      <SearchBox placeholder="Type to search..." value={term} onChangeText={setTerm} />
      {term ? (
        <>
          <AddRow text={`Create “${term}”`} onPress={() => onCreate(term, componentId)} />
          <PaperText style={[Typography.body14, styles.hint]}>or pull field info from:</PaperText>
        </>
      ) : null}
      <SectionedList<SmartFieldChoice, {title: string; data: SmartFieldChoice[]}>
        data={fieldSections(smartFields, term)}
        keyExtractor={({label, category}, index) => `${category} ${index} ${label}`}
        renderSectionHeader={({section}) => (
          <PaperText accessibilityRole="header" aria-level={2} style={[Typography.emphasis14, styles.title]}>
            {section.title}
          </PaperText>
        )}
        renderItem={({item}) => (
          <SearchItem
            result={{type: 'field', display: {title: item.label, detailsField_1: item.value ?? ''}}}
            onPress={() => selectItem(item, componentId)}
          />
        )}
      />
      <KeyboardSpacer />
    </View>
  );
}

/**
 * The titles have the screen's own background, so rows can't show through a title that stays in
 * place while the list scrolls.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  hint: {paddingHorizontal: 18, paddingBottom: 8, color: Colors.GREY._TWO},
  title: {
    paddingTop: 16,
    paddingBottom: 6,
    paddingHorizontal: 14,
    letterSpacing: 0.4,
    color: Colors.GREY._TWO,
    backgroundColor: Colors.WHITE._ONE,
  },
});
