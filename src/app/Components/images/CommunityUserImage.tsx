import {observer} from 'mobx-react-lite';
import type {StyleProp, ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {initialsOf, memberImage} from '@/controllers/Community/memberFacts';
import {type CommunityMember, communityMembers} from '@/model/entities/CommunityMember';
import {UserImage} from './UserImage';

interface CommunityUserImageProps {
  user?: CommunityMember;
  /** For a member whom the app has met, in place of `user`, or where that has no picture. */
  userId?: string;
  /** Of the circle. */
  imageWidth: number;
  isNoBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?(address?: string): void;
}

/** A member of the community as a round picture, else with the initials. */
export const CommunityUserImage = observer(function CommunityUserImage({
  user,
  userId,
  imageWidth,
  isNoBorder = false,
  ...props
}: CommunityUserImageProps) {
  const known = communityMembers.get(userId);
  const address = (memberImage(user) ?? memberImage(known))?.scale().width(imageWidth).autoFormat().highDpr().toUrl();
  return (
    <UserImage
      image={address ? {uri: address} : undefined}
      initials={initialsOf(user ?? known)}
      displayWidth={imageWidth}
      borderWidth={isNoBorder ? 0 : 1}
      borderColor={Colors.BLACK._ONE_OPACITY}
      {...props}
    />
  );
});
