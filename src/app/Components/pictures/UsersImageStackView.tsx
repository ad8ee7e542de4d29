import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {CommunityMember} from '@/model/entities/CommunityMember';
import {CommunityUserImage} from './CommunityUserImage';

interface UsersImageStackViewProps {
  users: readonly CommunityMember[];
  /** The width of a face. */
  size: number;
  limit: number;
  /** How far a face slides below the next one. */
  overlapSize: number;
  isNoBorder?: boolean;
}

/** Some faces in a row, each a little below the next. */
export function UsersImageStackView({users, size, limit, overlapSize, isNoBorder = false}: UsersImageStackViewProps) {
  const shown = users.slice(0, limit);
  const step = size - overlapSize;
  if (!shown.length) return null;

  return (
    <View style={{width: shown.length * step + overlapSize + 2, height: size + 4}}>
      {shown.map((user, index) => (
        <View
          key={user.id}
          style={[styles.ring, !isNoBorder && styles.white, {left: index * step, borderRadius: size / 2 + 2}]}
        >
          <CommunityUserImage user={user} userId={user.id} imageWidth={size} isNoBorder={isNoBorder} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {position: 'absolute', top: 0},
  white: {borderWidth: 1, borderColor: Colors.WHITE._ONE, backgroundColor: Colors.WHITE._ONE},
});
