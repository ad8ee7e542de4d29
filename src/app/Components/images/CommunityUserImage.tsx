/*
 * Shows a community member through `UserImage`, as a picture in the given width or as initials.
 * The image of `user` goes before that of the loaded member with `userId`. The initials come from
 * `user` whenever it is passed, even if the image is the loaded member's.
 */
import {observer} from 'mobx-react-lite';
import type {StyleProp, ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {initialsOf, memberImage} from '@/controllers/Community/memberFacts';
import {type CommunityMember, communityMembers} from '@/model/entities/CommunityMember';
import {UserImage} from './UserImage';

interface CommunityUserImageProps {
  user?: CommunityMember;
  /** The id of a member whom the app has already loaded. Used if `user` is missing or has no image. */
  userId?: string;
  imageWidth: number;
  isNoBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?(address?: string): void;
}

export const CommunityUserImage = observer(function CommunityUserImage({
  user,
  userId,
  imageWidth,
  isNoBorder = false,
  ...props
}: CommunityUserImageProps) {
  const known = communityMembers.get(userId);
  // If neither has an image, the address is undefined. `UserImage` then gets no `image`, and as it
  // gets no `user` either, only the initials are left.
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
