/*
 * Draws a user's picture as a layer above the initials or a plus, and makes it a button if
 * `onPress` is passed. The picture is `image` or else the address that `addressOf` finds in the
 * user's fields. `displayWidth` makes the frame a circle and also decides the size of the letters
 * and of the area that reacts to presses.
 */
import {Image, type ImageSource} from 'expo-image';
import {Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {BAD_ASSETS} from '@/constants/AppConstants/BAD_ASSETS';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {firstCharacters} from '@/core/common/text';
import {QNPlainText} from '@/src/app/Components/texts/QNPlainText';
import {Icon} from './Icon';

/**
 * What this component reads from a user. Each field is optional, so records of different kinds
 * fit.
 */
interface Pictured {
  getIconImageUrl?(width: number): string | undefined;
  profileImage?: {cloudinaryPublicId?: string | null; url?: string | null} | null;
  profileImageUrl?: string | null;
  initials?: string | null;
}

interface UserImageProps {
  user?: Pictured | null;
  /** Shown instead of the user's own image. */
  image?: ImageSource;
  /** The width of the loaded image in pixels: two to three times the shown width. */
  imageWidth?: number;
  /**
   * Without it, there is no round frame, `style` has to give the size, and the letters are 28 *
   * 0.4 = 11.2 high.
   */
  displayWidth?: number;
  /**
   * Without a picture, the grey edge of 1 replaces this border, unless `icon` is set.
   */
  borderWidth?: number;
  borderColor?: string;
  /**
   * Hides the user's own image, but not one that is passed as `image`.
   */
  isInitials?: boolean;
  /** Shows a plus instead of the initials. */
  add?: boolean;
  initials?: string;
  /**
   * Leaves out the grey edge that is otherwise drawn when there is no picture.
   */
  icon?: boolean;
  userNameStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  activeOpacity?: number;
  accessibilityLabel?: string;
  /**
   * Gets the address of the user's own image, even if `isInitials` hides it. Gets undefined if
   * `image` is passed or no address was found.
   */
  onPress?(address?: string): void;
}

function addressOf(user: Pictured | null | undefined, width: number) {
  if (!user) return undefined;
  const {profileImage, profileImageUrl} = user;
  // Without a Cloudinary ID, the URL of `profileImage` is ignored and `profileImageUrl` is the
  // next choice.
  const ownUrl = profileImage?.cloudinaryPublicId ? profileImage.url : undefined;
  // `||` makes an empty text count as missing, too, so that the next source is tried.
  const address = user.getIconImageUrl?.(width) || ownUrl || profileImageUrl || undefined;
  // This one address counts as no image, so the initials stay visible. The sources after it aren't
  // tried any more.
  return address === BAD_ASSETS._USER_IMAGE ? undefined : address;
}

/** Until the image has loaded, the initials are visible. */
export function UserImage({
  user,
  image,
  imageWidth = 0,
  displayWidth,
  borderWidth,
  borderColor,
  isInitials = false,
  add = false,
  initials = firstCharacters(user?.initials, 3),
  icon = false,
  userNameStyle,
  style,
  containerStyle,
  disabled = false,
  activeOpacity = 0.6,
  accessibilityLabel,
  onPress,
}: UserImageProps) {
  const address = image ? undefined : addressOf(user, imageWidth);
  const source = image ?? (isInitials ? undefined : address);
  const frame = displayWidth !== undefined && {
    width: displayWidth,
    height: displayWidth,
    borderRadius: displayWidth / 2,
    borderWidth,
    borderColor,
  };

  // `hitSlop` brings small pictures up to 44 points: a width of 28 gets (44 - 28) / 2 = 8 more on
  // each side, and from 44 on it adds nothing. Without `onPress`, the picture can't be focused or
  // pressed. The inner view is hidden from screen readers, so the initials are put into the label.
  return (
    <Pressable
      accessible={!!onPress}
      accessibilityRole={onPress ? 'button' : undefined}
      tabIndex={onPress ? 0 : -1}
      accessibilityLabel={accessibilityLabel && [initials, accessibilityLabel].filter(Boolean).join(', ')}
      disabled={disabled || !onPress}
      hitSlop={Math.max(0, (44 - (displayWidth ?? 44)) / 2)}
      onPress={() => onPress?.(address)}
      style={({pressed}) => [containerStyle, pressed && {opacity: activeOpacity}]}
    >
      <View aria-hidden style={[styles.initials, frame, !icon && !source && styles.edge, style]}>
        {add ? (
          <Icon name="plus" color={Colors.BLUE._THREE} />
        ) : (
          <QNPlainText numberOfLines={1} style={[styles.text, {fontSize: (displayWidth ?? 28) * 0.4}, userNameStyle]}>
            {initials}
          </QNPlainText>
        )}
        {source && <Image accessibilityLabel="" source={source} contentFit="cover" style={StyleSheet.absoluteFill} />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  initials: {alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: Colors.GREY._ONE},
  edge: {borderWidth: 1, borderColor: Colors.GREY._SEVEN},
  text: {fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD, color: Colors.GREY._TWO},
});
