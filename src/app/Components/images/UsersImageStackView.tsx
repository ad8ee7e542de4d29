/*
 * Draws members' pictures in a row in which each one overlaps the one before it, and can end the
 * row with a count of the people left out. The pictures are positioned absolutely and so give
 * their parent no size, which is why the offsets, the width and the height are all computed here
 * from `size` and `overlapSize`.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {CommunityMember} from '@/model/entities/CommunityMember';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {CommunityUserImage} from './CommunityUserImage';

interface UsersImageStackViewProps {
  users: readonly CommunityMember[];
  size: number;
  /** By default, all images are shown. */
  limit?: number;
  overlapSize?: number;
  isNoBorder?: boolean;
  /** Also shows how many people are left out. */
  showExtra?: boolean;
}

export function UsersImageStackView({
  users,
  size,
  limit = users.length,
  overlapSize = Math.floor(size * 0.2),
  isNoBorder = false,
  showExtra = false,
}: UsersImageStackViewProps) {
  const shown = users.slice(0, limit);
  // The distance between the left edges of two neighbors. A `size` of 30 gives an overlap of 6 by
  // default, so the pictures start at 0, 24, 48.
  const step = size - overlapSize;
  if (!shown.length) return null;

  // Stays 0 without `showExtra`, which also removes the count's share of the width.
  const left = showExtra ? users.length - shown.length : 0;
  const fontSize = Math.floor(size * 0.7);
  const height = size + 4;
  // The first digit fits into the place of one picture, and each further digit adds one font size.
  // With a `size` of 30 and 12 people left out, that is 21.
  const extraWidth = left ? (String(left).length - 1) * fontSize : 0;

  return (
    <View style={{width: (shown.length + Number(left > 0)) * step + overlapSize + 2 + extraWidth, height}}>
      {shown.map((user, index) => (
        <View
          key={user.id}
          style={[styles.ring, !isNoBorder && styles.white, {left: index * step, borderRadius: size / 2 + 2}]}
        >
          <CommunityUserImage user={user} userId={user.id} imageWidth={size} isNoBorder={isNoBorder} />
        </View>
      ))}
      {left ? (
        <View style={[styles.ring, styles.extra, {left: shown.length * step, width: height + extraWidth, height}]}>
          <PaperText style={[styles.count, {fontSize}]}>+{left}</PaperText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {position: 'absolute', top: 0},
  white: {borderWidth: 1, borderColor: Colors.WHITE._ONE, backgroundColor: Colors.WHITE._ONE},
  extra: {alignItems: 'center', justifyContent: 'center'},
  count: {color: Colors.GREY._TWO},
});
