/*
 * Lays out user images in an overlapping row by placing each one absolutely, a fixed step to the
 * right of the one before. As absolute children give their parent no size, the width and height
 * are computed up front. An optional badge at the end counts the users beyond the limit.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {CommunityMember} from '@/model/entities/CommunityMember';
import {CommunityUserImage} from './CommunityUserImage';
import {QNPlainText} from './QNPlainText';

interface UsersImageStackViewProps {
  users: readonly CommunityMember[];
  /** The width of a face. */
  size: number;
  limit?: number;
  /** How far a face slides below the next one. */
  overlapSize?: number;
  isNoBorder?: boolean;
  /** Tells how many more there are. */
  showExtra?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Some faces in a row, each a little below the next. */
export function UsersImageStackView({
  users,
  size,
  limit = users.length,
  overlapSize = Math.floor(size * 0.2),
  isNoBorder = false,
  showExtra = false,
  style,
}: UsersImageStackViewProps) {
  // No users means no view at all, not even an empty box with the caller's `style`.
  if (!users.length) return null;
  const shown = users.slice(0, limit);
  const more = showExtra ? users.length - shown.length : 0;
  const step = size - overlapSize;
  const digit = Math.floor(size * 0.7);
  // The badge grows by one digit's width for each digit after the first: 7 adds nothing, 12 adds
  // one.
  const extraDigits = (String(more).length - 1) * digit;
  const ring = [styles.ring, !isNoBorder && styles.white, {borderRadius: size / 2 + 2}];

  // Example: 15 users, size 30 and limit 3 give an overlap of 6, a step of 24 and 12 more. With a
  // digit of 21, the width is 4 * 24 + 6 + 2 + 21 = 125.
  const width = (shown.length + (more ? 1 : 0)) * step + overlapSize + 2 + extraDigits;

  return (
    <View style={[{width, height: size + 4}, style]}>
      {shown.map((user, index) => (
        <View key={user.id} style={[ring, {left: index * step}]}>
          <CommunityUserImage user={user} userId={user.id} imageWidth={size} isNoBorder={isNoBorder} />
        </View>
      ))}
      {more ? (
        <View style={[ring, styles.badge, {left: limit * step, width: size + 4 + extraDigits, height: size + 4}]}>
          <QNPlainText style={[styles.count, {fontSize: digit}]}>+{more}</QNPlainText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {position: 'absolute', top: 0},
  white: {borderWidth: 1, borderColor: Colors.WHITE._ONE, backgroundColor: Colors.WHITE._ONE},
  badge: {alignItems: 'center', justifyContent: 'center'},
  count: {color: Colors.GREY._TWO},
});
