/*
 * Draws one row of the list of lead forms, with picture, title and status, plus a button for its
 * options. Both callbacks get the form, so the parent can share the same two functions among its
 * rows.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {ThreeDots} from '@/src/app/Components/buttons/ThreeDots';
import {Thumbnail} from '@/src/app/Components/images/Thumbnail';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {LeadForm} from '@/stores/LeadFormsStore';
import {FormStatus} from '../FormStatus';

const {_LEAD_FORM_ITEM, _THREE_DOTS_MENU_BUTTON} = TestIds.LEAD_FORMS;

interface LeadFormsItemProps {
  form: LeadForm;
  index: number;
  onPress(form: LeadForm): void;
  onThreeDotsPress(form: LeadForm): void;
}

/**
 * The options button is a sibling of the row's `Pressable`, laid over it, and not a child. A tap
 * on it therefore doesn't also open the form. The index in the row's test ID tells the rows apart.
 */
export const LeadFormsItem = ({form, index, onPress, onThreeDotsPress}: LeadFormsItemProps) => (
  <View>
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(form)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
      testID={_LEAD_FORM_ITEM + index}
    >
      <Thumbnail thumbnailData={form.thumbnail_image} customStyle={styles.picture} />
      <View style={styles.texts}>
        <PaperText numberOfLines={1} style={Typography.emphasis16}>
          {form.title}
        </PaperText>
        <FormStatus form={form} />
      </View>
    </Pressable>
    <ThreeDots
      accessibilityLabel={`Options for ${form.title ?? 'this form'}`}
      onPress={() => onThreeDotsPress(form)}
      testID={_THREE_DOTS_MENU_BUTTON}
      style={styles.dots}
    />
  </View>
);

/**
 * The dots are out of the layout flow, so the row's right padding keeps the texts from running
 * under them: 58 less the offset of 14 leaves 44 for the button.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 69, paddingLeft: 14, paddingRight: 58},
  pressed: {backgroundColor: Colors.BLUE._THREE_OPACITY_08},
  picture: {width: 68, height: 45},
  texts: {flex: 1, gap: 6},
  dots: {position: 'absolute', right: 14, top: 22},
});
