/*
 * Renders the controls below a draft: a general rewrite button, two rating buttons, and a chip for
 * each further kind of rewrite. It keeps no state of its own; the rating, the edits and the limit
 * come in as props, and taps go out through callbacks. A chip whose edit has options first opens a
 * sheet to pick one, and that sheet gets the same rewrite callback as the direct taps.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {InquiryNavigator} from '@/controllers/Inquiries/InquiryNavigator';
import {selectedState} from '@/src/app/Components/buttons/selectedState';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {AutoSuggestion, DraftEdit} from '@/stores/InquiryStore';

interface MagicDraftActionButtonsProps extends Pick<AutoSuggestion, 'reaction' | 'edits'> {
  /** True if the draft can't be rewritten any more. A tap on a button then explains this. */
  isDisabled: boolean;
  onPressThumbsUp(): void;
  onPressThumbsDown(): void;
  /**
   * Without optionId, the edit is requested as a whole. That is the case for the general button
   * and for chips without options.
   */
  onRegenerateNewResponse(editId: string, optionId?: string): void;
}

export function MagicDraftActionButtons({
  reaction,
  edits = [],
  isDisabled,
  onPressThumbsUp,
  onPressThumbsDown,
  onRegenerateNewResponse,
}: MagicDraftActionButtonsProps) {
  // The position decides the role: the first edit becomes the Rewrite icon and the others become
  // chips. With no edits neither is shown, and with one edit there are no chips.
  const [general, ...others] = edits;
  // With the limit reached, the options sheet is skipped and the callback is called at once, so
  // that the explanation comes before the member picks an option in vain.
  const choose = (edit: DraftEdit) =>
    edit.options?.length && !isDisabled
      ? void InquiryNavigator.showAutoSuggestionEditOptions(edit, onRegenerateNewResponse)
      : onRegenerateNewResponse(edit.editId);

  return (
    <View style={styles.buttons}>
      <View style={styles.row}>
        {general ? (
          <IconButton
            label="Rewrite"
            icon="rewrite"
            isDimmed={isDisabled}
            onPress={() => onRegenerateNewResponse(general.editId)}
          />
        ) : null}
        <View style={styles.space} />
        <IconButton label="Good draft" icon="thumbs-up" isChosen={reaction === 'like'} onPress={onPressThumbsUp} />
        <IconButton
          label="Bad draft"
          icon="thumbs-down"
          isChosen={reaction === 'dislike'}
          onPress={onPressThumbsDown}
        />
      </View>
      {others.length ? (
        <View style={[styles.chips, isDisabled && styles.dimmed]}>
          {others.map(edit => (
            <Pressable
              key={edit.editId}
              accessibilityRole="button"
              hitSlop={7}
              onPress={() => choose(edit)}
              style={({pressed}) => [styles.chip, pressed && styles.pressed]}
            >
              <PaperText style={Typography.emphasis14}>{edit.text}</PaperText>
            </Pressable>
          ))}
        </View>
      ) : null}
    </View>
  );
}

interface IconButtonProps {
  label: string;
  icon: string;
  /**
   * Marks the current rating and also disables the button, so the same rating can't be sent twice
   * in a row. The opposite rating can still be tapped.
   */
  isChosen?: boolean;
  /**
   * Changes only the look. The button must stay pressable, because the tap leads to the
   * explanation of the limit.
   */
  isDimmed?: boolean;
  onPress(): void;
}

/**
 * Shared by the rewrite and rating buttons. The label is for screen readers, since only an icon is
 * visible.
 */
const IconButton = ({label, icon, isChosen, isDimmed, onPress}: IconButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    {...selectedState(isChosen)}
    disabled={isChosen}
    onPress={onPress}
    style={({pressed}) => [styles.icon, isDimmed && styles.dimmed, pressed && styles.pressed]}
  >
    <Icon name={icon} color={isChosen ? Colors.BLUE._THREE : Colors.GREY._TWO} />
  </Pressable>
);

/**
 * A chip is 30 high, and its hitSlop of 7 above and below extends the touch area to 44, the size
 * of the icon buttons.
 */
const styles = StyleSheet.create({
  buttons: {gap: 20, marginBottom: 25},
  row: {flexDirection: 'row', gap: 7, marginHorizontal: -10},
  space: {flex: 1},
  icon: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  chip: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.GREY._EIGHT,
    borderRadius: 15,
  },
  pressed: {opacity: 0.6},
  dimmed: {opacity: 0.4},
});
