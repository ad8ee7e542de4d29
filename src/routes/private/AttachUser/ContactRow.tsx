/*
 * Draws a contact as a pressable row with a picture or initials, a title and one line of details.
 * A press hands back the whole `contact`, not just what is shown, so the caller needs no second
 * lookup.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';
import {UserImage} from '@/src/app/Components/UserImage';
import type {ContactResult} from './useContactSearch';

interface ContactRowProps {
  contact: ContactResult;
  onPress(contact: ContactResult): void;
}

export function ContactRow({contact, onPress}: ContactRowProps) {
  const {title, detailsField_1, detailsField_2, image} = contact.display;

  // Missing details are filtered out before joining: 'Sales' and 'Oslo' give 'Sales • Oslo', while
  // 'Sales' alone gives no stray dot. An image without a `resource` is passed as undefined,
  // leaving the initials.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(contact)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <UserImage
        disabled
        displayWidth={38}
        image={image?.resource ? {uri: image.resource} : undefined}
        initials={image?.initials}
      />
      <View style={styles.texts}>
        <PaperText numberOfLines={1} style={Typography.emphasis16}>
          {title}
        </PaperText>
        <PaperText numberOfLines={1} style={[Typography.body14, styles.details]}>
          {[detailsField_1, detailsField_2].filter(Boolean).join(' • ')}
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
