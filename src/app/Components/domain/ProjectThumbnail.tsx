/*
 * Shows a project's cover image, or an icon on a colored box if there is no image id. Both have
 * the same size and corners, so the layout around them doesn't depend on the image.
 */
import {StyleSheet, View} from 'react-native';
import {COMPONENTS} from '@/constants/AppConstants/COMPONENTS';
import {Colors} from '@/constants/Colors';
import {CloudinaryImage} from '@/core/CloudinaryImage';
import {Picture} from '@/platform/picture';
import {Icon} from '@/src/app/Components/images/Icon';

const {_WIDTH: width, _HEIGHT: height} = COMPONENTS.PIPELINE.IMAGE;

/**
 * `share` scales both sides alike, so a share of 1/3 keeps the proportions but has only a ninth of
 * the pixels.
 */
const coverUrl = (publicId: string, share = 1) =>
  new CloudinaryImage(publicId)
    .width(width * share)
    .height(height * share)
    .fill()
    .highDpr()
    .PNG() ?? '';

/** Until the image has loaded, a version with fewer pixels is shown. */
export const ProjectThumbnail = ({publicId}: {publicId?: string | null}) =>
  publicId ? (
    <Picture
      source={coverUrl(publicId)}
      placeholder={coverUrl(publicId, 1 / 3)}
      width={width}
      height={height}
      borderRadius={3}
    />
  ) : (
    <View style={styles.missing}>
      <Icon name="projects" size={32} color={HALF_WHITE} />
    </View>
  );

/**
 * Can stand below the component, because it is read only when the component renders, after the
 * module has loaded.
 */
const HALF_WHITE = 'rgba(255, 255, 255, 0.5)';

const styles = StyleSheet.create({
  missing: {
    alignItems: 'center',
    justifyContent: 'center',
    width,
    height,
    borderRadius: 3,
    backgroundColor: Colors._DARK_QUILLNEST,
  },
});
