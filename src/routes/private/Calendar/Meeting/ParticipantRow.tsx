/*
 * Shows the number of a meeting's participants and lists them below it. A tap on a person passes
 * the whole attendee to `onUserPressed`.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {Attendee} from '@/controllers/Calendar/entries/CalendarItemGoogle';
import {Icon} from '@/src/app/Components/images/Icon';
import {UserImage} from '@/src/app/Components/images/UserImage';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface ParticipantRowProps {
  /**
   * The email addresses must differ, because they are the React keys. The caller renders this row
   * only for a list that isn't empty.
   */
  attendees: Attendee[];
  onUserPressed(attendee: Attendee): void;
}

/**
 * One attendee gives '1 participant', two give '2 participants'. The initial comes from the email
 * even when `displayName` is shown beside it, while the name falls back to the email if
 * `displayName` is missing or empty.
 */
export const ParticipantRow = ({attendees, onUserPressed}: ParticipantRowProps) => (
  <View style={styles.row}>
    <Icon name="contacts" color={Colors.GREY._TWO} />
    <View style={styles.people}>
      <PaperText style={Typography.body16}>
        {`${attendees.length} participant${attendees.length > 1 ? 's' : ''}`}
      </PaperText>
      {attendees.map(attendee => (
        <Pressable
          key={attendee.email}
          accessibilityRole="button"
          onPress={() => onUserPressed(attendee)}
          style={({pressed}) => [styles.person, pressed && styles.pressed]}
        >
          <UserImage disabled displayWidth={24} initials={attendee.email?.charAt(0).toUpperCase()} />
          <PaperText numberOfLines={1} style={[Typography.body16, styles.name]}>
            {attendee.displayName || attendee.email}
          </PaperText>
        </Pressable>
      ))}
    </View>
  </View>
);

/**
 * `name` fills the width beside the image, so a long name is cut at the edge of the row.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 16, paddingVertical: 12},
  people: {flex: 1},
  person: {flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44},
  pressed: {opacity: 0.6},
  name: {flex: 1},
});
