/*
 * Draws one found contact as a pressable row with a picture or initials, the name and a line of
 * details. The whole contact goes back to onPress, so the caller gets the id and the original data
 * too.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';
import {UserImage} from '@/src/app/Components/UserImage';
import type {ContactResult} from './useContactSearch';

/**
 * Takes the first letter of each word, at most three: "anna maria de souza" gives "AMD". A double
 * space makes an empty word, which adds nothing, and an empty name gives an empty string.
 */
const initialsOf = (name: string) =>
  name
    .split(' ')
    .map(word => word.charAt(0).toUpperCase())
    .join('')
    .slice(0, 3);

interface ContactRowProps {
  contact: ContactResult;
  onPress(contact: ContactResult): void;
}

export function ContactRow({contact, onPress}: ContactRowProps) {
  const {fullName, email, company, profileImage} = contact.orig;
  // Missing parts are dropped before joining, so no separator is left hanging. When both are
  // missing the result is empty, and the row shows the email instead.
  const details = [company?.companyName, company?.companyTypeName].filter(Boolean).join(' • ');

  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(contact)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <UserImage
        disabled
        displayWidth={38}
        image={profileImage ? {uri: profileImage} : undefined}
        initials={initialsOf(fullName ?? '')}
      />
      <View style={styles.texts}>
        <PaperText numberOfLines={1} style={Typography.emphasis16}>
          {fullName}
        </PaperText>
        <PaperText numberOfLines={1} style={[Typography.body14, styles.details]}>
          {details || email}
        </PaperText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingHorizontal: 14},
  pressed: {backgroundColor: Colors.WHITE._THREE},
  texts: {flex: 1, gap: 2},
  details: {color: Colors.GREY._TWO},
});
