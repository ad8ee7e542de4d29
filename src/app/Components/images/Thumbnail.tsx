/*
 * Shows a small picture or, if there is none, something in its place. An image address wins over
 * everything else. Next comes `icon`, without a box, and last a box in the pale brand color that
 * holds a text or a general image icon.
 */
import {Image} from 'expo-image';
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {CloudinaryImage} from '@/core/CloudinaryImage';
import {readRaw} from '@/model/entities/base/readRaw';
import {useBrandColor} from '@/src/app/Components/colors/useBrandColor';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface ThumbnailProps {
  /** An image as the server or an entity describes it, with the area that the member has selected. */
  thumbnailData?: object | null;
  /**
   * Comes last among the styles of the box, so it can replace the size, margin and background. The
   * image is still requested for 67 by 44.
   */
  customStyle?: StyleProp<ViewStyle>;
  /** The icon that is shown without a frame if there is no image. */
  icon?: string;
  /**
   * Puts the words "NO IMAGE" into the empty box instead of the image icon. Has no effect if
   * `icon` is passed.
   */
  noImageText?: boolean;
}

const WIDTH = 67;
const HEIGHT = 44;

function addressOf(picture: object) {
  const read = <T,>(key: string) => readRaw<T>(picture, key);
  // The keys stand in the order in which `crop` gets the values: height and width come before the
  // position.
  const [h, w, x, y] = ['positionH', 'positionW', 'positionX', 'positionY'].map(key => read<number>(key));
  // The crop comes before `chain`, so that `fill` and the size apply to the selected area and not
  // to the whole image.
  return new CloudinaryImage(read<string>('cloudinaryPublicId'), read<string>('url'), read<string>('originalUrl'))
    .crop(h, w, x, y)
    .chain()
    .fill()
    .width(WIDTH)
    .height(HEIGHT)
    .highDpr()
    .toUrl();
}

export function Thumbnail({thumbnailData, customStyle, icon, noImageText = false}: ThumbnailProps) {
  // Stays above the returns, because React needs the same hooks in each render.
  const {color, wash} = useBrandColor();
  const address = thumbnailData && addressOf(thumbnailData);
  // Missing data and an empty address both lead on to the icon or the box.
  if (address) {
    return (
      <View aria-hidden style={[styles.box, customStyle]}>
        <Image accessibilityLabel="" source={address} contentFit="cover" transition={200} style={styles.picture} />
      </View>
    );
  }
  if (icon) return <Icon name={icon} color={color} />;

  const placeholder: ReactNode = noImageText ? (
    <PaperText style={styles.text}>{'NO\nIMAGE'}</PaperText>
  ) : (
    <Icon name="image" color={color} />
  );
  return <View style={[styles.box, styles.empty, {backgroundColor: wash}, customStyle]}>{placeholder}</View>;
}

const styles = StyleSheet.create({
  box: {width: WIDTH, height: HEIGHT, marginRight: 12, borderRadius: 3, overflow: 'hidden'},
  picture: {flex: 1},
  empty: {borderRadius: 5, alignItems: 'center', justifyContent: 'center'},
  text: {textAlign: 'center', fontSize: 10, lineHeight: 13, color: '#868A98'},
});
