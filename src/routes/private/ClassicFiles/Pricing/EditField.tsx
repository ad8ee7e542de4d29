/*
 * Connects one text input to one field of a RowEdits. Focus marks the row as the focused one and
 * copies its text into local state, each change goes to both the local state and the row, and blur
 * clears the focus, starts the save and returns to showing the row's text.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {type StyleProp, StyleSheet, TextInput, type TextStyle} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {isAmount, type RowEdits} from '@/controllers/ClassicFiles/RowEdits';
import {filterAmountInput} from '@/core/common/parseAmount';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {unmasked} from '@/src/app/Components/texts/unmasked';

interface EditFieldProps {
  row: RowEdits;
  field: string;
  label: string;
  placeholder: string;
  canEdit: boolean;
  /** Shown instead of the value if the field can't be edited. */
  settledText?: string;
  isMultiline?: boolean;
  style?: StyleProp<TextStyle>;
}

/** A text field of a card. The text is saved when the member leaves the field. */
export const EditField = observer(function EditField({
  row,
  field,
  label,
  placeholder,
  canEdit,
  settledText,
  isMultiline,
  style,
}: EditFieldProps) {
  /** The text that the member is typing. `undefined` if the field doesn't have the focus. */
  const [typed, setTyped] = useState<string>();
  // While the member types, the local text wins over this one, so a change of the row from
  // elsewhere becomes visible only after the blur.
  const shown = row.textOf(field);
  // The outer function only returns the inner one as clean-up, so keep is called when the field
  // goes away, not when it appears.
  useOnMount(() => () => row.keep());

  const onChangeText = (text: string) => {
    // Filtered before both writes, so that the input and the row hold the same text.
    const kept = isAmount(field) ? filterAmountInput(text) : text;
    setTyped(kept);
    row.type(field, kept);
  };
  // The value uses ?? because an empty text counts: if the member clears "12", typed is '' and the
  // input stays empty instead of jumping back to "12". In the same way, an empty settledText shows
  // as blank. Return leaves a multiline name field, but adds a line in the description.
  return (
    <TextInput
      accessibilityLabel={label}
      value={canEdit ? (typed ?? shown) : (settledText ?? shown)}
      placeholder={canEdit ? placeholder : undefined}
      placeholderTextColor={Colors.GREY._TWO}
      editable={canEdit && !row.screen.isMoving}
      inputMode={isAmount(field) ? 'decimal' : 'text'}
      selectTextOnFocus={isAmount(field)}
      multiline={isMultiline}
      blurOnSubmit={field !== 'description'}
      selectionColor={Colors.BLUE._THREE}
      onFocus={() => {
        row.screen.focus(row);
        // Also marks the field as focused for the blue border, since typed is undefined at other
        // times.
        setTyped(shown);
      }}
      onChangeText={onChangeText}
      onBlur={() => {
        row.screen.focus(undefined);
        // Not awaited, so the field leaves its editing state at once, whatever the save does.
        void row.save();
        setTyped(undefined);
      }}
      style={[
        styles.field,
        isMultiline && styles.lines,
        isAmount(field) && canEdit && styles.box,
        style,
        unmasked,
        typed !== undefined && isAmount(field) && styles.focused,
      ]}
    />
  );
});

/**
 * The box always has a border in its own background colour, so focus only recolours it and the
 * text doesn't shift. The cast is there because fieldSizing is a web style that lets the input
 * grow with its text.
 */
const styles = StyleSheet.create({
  field: {
    minWidth: 0,
    padding: 0,
    fontFamily: FONTS.PROXIMA_NOVA._REGULAR,
    fontSize: 16,
    color: Colors.BLACK._TWO,
    outlineWidth: 0,
  },
  lines: {textAlignVertical: 'top', fieldSizing: 'content'} as object,
  box: {
    height: 44,
    paddingHorizontal: 8,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: Colors.WHITE._THREE,
    backgroundColor: Colors.WHITE._THREE,
  },
  focused: {borderColor: Colors.BLUE._THREE},
});
