/*
 * Provides the top and bottom parts of a scheduled email: a title strip with the date it is due,
 * and a row that says who can see it, with buttons to edit or delete it. The two parts are
 * separate components that share nothing but styles, and they pass presses on to the caller.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ScheduledTextPlusIcon} from '../../Flows/ScheduledTextPlusIcon';
import {MessageActionButton} from './MessageActionButton';
import {messageStyles} from './messageStyles';

export const ScheduledEmailTitleView = ({scheduledFor}: {scheduledFor: Date}) => (
  <View style={styles.title}>
    <ScheduledTextPlusIcon
      date={scheduledFor}
      clockColor={Colors.GREY._EIGHT}
      clockStyle={styles.clock}
      textStyle={Typography.caption12}
    />
  </View>
);

/**
 * Deleting is required but editing is not: leaving out `onEditPressed` is what hides the "EDIT"
 * button.
 */
interface ScheduledEmailBottomViewProps {
  subject?: string;
  /** Only set if the member may edit the email. */
  onEditPressed?(): void;
  onDeletePressed(): void;
}

export const ScheduledEmailBottomView = ({subject, onEditPressed, onDeletePressed}: ScheduledEmailBottomViewProps) => (
  <View style={messageStyles.bottom}>
    <PaperText style={[Typography.emphasis12, styles.note]}>ONLY VISIBLE TO YOU</PaperText>
    <View style={styles.buttons}>
      {onEditPressed ? <MessageActionButton text="EDIT" subject={subject} icon="edit" onPress={onEditPressed} /> : null}
      <MessageActionButton text="DELETE" subject={subject} icon="trash-16" onPress={onDeletePressed} />
    </View>
  </View>
);

/**
 * The title's margins of -12 undo a container's padding of 12, like that of `messageStyles.card`,
 * so the border runs from edge to edge while the text stays aligned. The gap of 30 between the
 * buttons is twice the 15 points by which each one extends its touch area, so the areas meet
 * without overlapping.
 */
const styles = StyleSheet.create({
  title: {
    marginHorizontal: -12,
    marginBottom: 16,
    paddingHorizontal: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: Colors.GREY._FOUR,
  },
  clock: {marginRight: 8},
  buttons: {flexDirection: 'row', gap: 30},
  note: {flexShrink: 1, lineHeight: 18, color: Colors.GREY._TWO},
});
