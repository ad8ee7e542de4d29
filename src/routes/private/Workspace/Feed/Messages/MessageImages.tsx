import {Image} from 'expo-image';
import {Pressable, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {showPhotoScreen} from '@/controllers/Photos/showPhotoScreen';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {Icon} from '@/src/app/Components/Icon';
import {PaperText} from '@/src/app/Components/PaperText';
import {trackAttachmentTap} from '../trackAttachmentTap';

const HEIGHT = 112;

const shownUrl = (image: NonRealmCoverImage) =>
  image.toCloudinaryImage().scale().height(HEIGHT).autoFormat().highDpr().gradient(undefined, -0.5, 'black').toUrl();

/** The pictures that came with a message. */
export const MessageImages = ({images, componentId}: {images?: NonRealmCoverImage[]; componentId: string}) =>
  images?.map(image => {
    const url = shownUrl(image);
    if (!url) return null;
    return (
      <Pressable
        key={image.id}
        accessibilityRole="button"
        accessibilityLabel={image.name || 'Image'}
        onPress={() => {
          trackAttachmentTap('image');
          void showPhotoScreen(componentId, {smallUrl: image.blurredImageUrl(), url: image.fullImageUrl() ?? url});
        }}
        style={({pressed}) => [styles.tile, pressed && styles.pressed]}
      >
        <Image source={url} transition={150} style={StyleSheet.absoluteFill} />
        <View style={styles.foot}>
          <Icon name="image" size={20} color={Colors.WHITE._ONE} />
          <PaperText numberOfLines={2} style={styles.name}>
            {image.name}
          </PaperText>
        </View>
      </Pressable>
    );
  });

const styles = StyleSheet.create({
  tile: {
    width: SCREEN._IS_IPHONE_5 ? 228 : 281,
    height: HEIGHT,
    marginVertical: 10,
    borderRadius: 3,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    backgroundColor: Colors.GREY._TWO,
  },
  pressed: {opacity: 0.6},
  foot: {flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10},
  name: {flex: 1, fontSize: 15, lineHeight: 18, fontWeight: '500', color: Colors.WHITE._ONE},
});
