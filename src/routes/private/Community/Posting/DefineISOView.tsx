/*
 * Draws the step in which a member writes the headline of a post and tags creative types. The
 * values, the draft and the navigation are kept in useDefineISOViewController, and this component
 * binds them to a text field and a tag list. Typing goes back through write, and changes of the
 * tags through setTags or openPicker.
 */
import {StyleSheet, TextInput, View} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {VIEW} from '@/constants/AppConstants/VIEW';
import {Colors} from '@/constants/Colors';
import {ISO_TYPES_MAP} from '@/constants/DomainConstants/ISO_TYPES_MAP';
import {VendorTypeSelectionListView} from '@/src/app/Components/domain/VendorTypeSelectionListView';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {type DefineISOProps, useDefineISOViewController} from './useDefineISOViewController';

/**
 * This limit is a soft one: the field accepts _EXCEEDING_CHARACTERS_LENGTH more characters, so
 * that a long text can be pasted or typed and then shortened. Beyond the limit the selection
 * colour turns red.
 */
const MAX_LENGTH = VIEW.ISO._MAX_CHARACTERS_LENGTH;

/**
 * The font shrinks in three steps as the headline grows. The checks run from short to long, and
 * both bounds are exclusive: a length equal to _MEDIUM_CHARACTERS_LENGTH already gets size 26, not
 * 32.
 */
function sizeFor(length: number) {
  if (length < VIEW.ISO._MEDIUM_CHARACTERS_LENGTH) return {fontSize: 32, lineHeight: 38};
  if (length < VIEW.ISO._SMALLER_CHARACTERS_LENGTH) return {fontSize: 26, lineHeight: 32};
  return SCREEN._IS_IPHONE_5 ? {fontSize: 18, lineHeight: 22} : {fontSize: 20, lineHeight: 24};
}

/** If the headline of a new post names a type of business, this type is selected automatically. */
export function DefineISOView(props: DefineISOProps) {
  // The length is that of the trimmed text, so spaces at the ends affect neither the font size nor
  // the colour, though they do count towards maxLength of the field.
  const {input, lookingFor, length, tags, type, write, setTags, openPicker} = useDefineISOViewController(props);

  return (
    <View style={styles.screen}>
      <TextInput
        ref={input}
        multiline
        accessibilityLabel="Looking for"
        placeholder={(ISO_TYPES_MAP[type] ?? ISO_TYPES_MAP.other).exampleText}
        placeholderTextColor={Colors.GREY._THREE}
        maxLength={MAX_LENGTH + VIEW.ISO._EXCEEDING_CHARACTERS_LENGTH}
        selectionColor={length > MAX_LENGTH ? 'rgba(255, 103, 93, 0.9)' : Colors._ISO_QUILLNEST_OPACITY}
        value={lookingFor}
        onChangeText={write}
        style={[styles.headline, sizeFor(length)]}
      />
      <PaperText style={[Typography.body16, styles.label]}>Tag creative types</PaperText>
      <VendorTypeSelectionListView
        selectedCreativeTypes={tags}
        updateSelected={props.isPostEditable ? setTags : undefined}
        openSelectVendorType={props.isPostEditable ? openPicker : undefined}
        style={styles.tags}
      />
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  headline: {
    flex: 1,
    marginHorizontal: 14,
    paddingVertical: 14,
    textAlignVertical: 'top',
    fontFamily: FONTS.PROXIMA_NOVA._BOLD,
    color: Colors.BLACK._TWO,
    outlineStyle: 'none',
  } as object,
  label: {marginHorizontal: 14, color: Colors.GREY._TWO},
  tags: {marginVertical: 10},
});
