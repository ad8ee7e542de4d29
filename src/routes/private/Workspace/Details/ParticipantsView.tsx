/*
 * Shows the participants of a project as a row that scrolls sideways, with a button to add more in
 * front. The parent decides who is a client and whether adding is allowed, and this file only
 * draws the result. If nobody else is in the project and adding is allowed, NoParticipantsView
 * replaces the whole row.
 */
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {UserImage} from '@/src/app/Components/images/UserImage';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {NoParticipantsView} from './NoParticipantsView';

interface ParticipantsViewProps {
  /** The participants, without the member. */
  members: NonRealmUser[];
  /**
   * Has to hold the same objects as members, because includes compares references. A copy of a
   * user wouldn't be recognized as a client.
   */
  clients: NonRealmUser[];
  /** Undefined if the member is a guest in the project, and can't add anyone. */
  addUserOnClick?(): void;
  userOnClick(user: NonRealmUser): void;
}

const SIZE = 48;

export function ParticipantsView({members, clients, addUserOnClick, userOnClick}: ParticipantsViewProps) {
  // Both conditions are needed: a guest in a project without other members has nothing to press,
  // so they get an empty row instead of the message.
  if (!members.length && addUserOnClick) return <NoParticipantsView onPress={addUserOnClick} />;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {addUserOnClick && <AddParticipants onPress={addUserOnClick} />}
      {members.map(member => (
        <Participant
          key={member.id}
          user={member}
          isClient={clients.includes(member)}
          onPress={() => userOnClick(member)}
        />
      ))}
    </ScrollView>
  );
}

/**
 * The whole cell reacts to a tap, unlike a participant, where only the image does. The label is
 * broken into two lines to fit the narrow cell.
 */
const AddParticipants = ({onPress}: {onPress(): void}) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    testID={TestIds.PROJECT.VIEW._ADD_PARTICIPANTS_IN_WORKSPACE}
    style={({pressed}) => [styles.cell, pressed && styles.pressed]}
  >
    <UserImage add displayWidth={SIZE} style={styles.add} />
    <PaperText style={[styles.name, styles.addLabel]}>{'Add\nparticipants'}</PaperText>
  </Pressable>
);

interface ParticipantProps {
  user: NonRealmUser;
  /**
   * Passed on when asking for the occupation, since the text can depend on the role in this
   * project.
   */
  isClient: boolean;
  onPress(): void;
}

/**
 * The image carries the name as its label, because it is the part that screen readers can
 * activate.
 */
const Participant = ({user, isClient, onPress}: ParticipantProps) => (
  <View style={styles.cell}>
    <UserImage isInitials user={user} displayWidth={SIZE} accessibilityLabel={user.name} onPress={onPress} />
    <PaperText numberOfLines={1} style={styles.name}>
      {user.name}
    </PaperText>
    <PaperText numberOfLines={1} style={[Typography.caption12, styles.occupation]}>
      {user.getUserOccupation(isClient).toUpperCase()}
    </PaperText>
  </View>
);

/**
 * Cells have a fixed width, so the images are evenly spaced, and a long name or occupation is cut
 * instead of widening its cell.
 */
const styles = StyleSheet.create({
  row: {paddingVertical: 18},
  cell: {width: 110, alignItems: 'center', paddingHorizontal: 4},
  pressed: {opacity: 0.6},
  add: {borderWidth: 0, backgroundColor: Colors.BLUE._THREE_OPACITY_10},
  name: {marginTop: 6, textAlign: 'center', fontSize: 13, lineHeight: 16},
  addLabel: {fontWeight: '600', color: Colors.BLUE._THREE},
  occupation: {marginTop: 2, color: Colors.GREY._TWO},
});
