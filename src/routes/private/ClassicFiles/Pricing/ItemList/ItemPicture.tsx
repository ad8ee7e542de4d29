/*
 * Shows the picture of an item as a square button. A newly chosen image comes before the saved
 * one, and without either the member sees an add icon if the file can be edited, or an empty
 * square if not.
 */
import {Image} from 'expo-image';
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {NonRealmPackageService} from '@/model/entities/NonRealmPackageService';
import {Icon} from '@/src/app/Components/images/Icon';
import {useItemPicture} from '../useItemPicture';

interface ItemPictureProps {
  item: NonRealmPackageService;
  canEdit: boolean;
  onPress(): void;
}

/**
 * Used for both the layout and the requested image height, so the two change together.
 */
const SIZE = 44;

export const ItemPicture = observer(function ItemPicture({item, canEdit, onPress}: ItemPictureProps) {
  const {newImageUri, savedImage} = useItemPicture(item);
  // The saved image is requested at 88 pixels (2 * 44), which keeps it sharp on screens with two
  // pixels per point.
  const source =
    newImageUri ??
    savedImage
      ?.croppedCloudinaryImage()
      .chain()
      .height(2 * SIZE)
      .PNG();
  // The empty square keeps the size of a picture but can't be pressed. A picture that does exist
  // stays pressable without edit rights.
  if (!source && !canEdit) return <View style={styles.place} />;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={source ? `Image of ${item.name || 'the item'}` : 'Add an image'}
      onPress={onPress}
      style={({pressed}) => [styles.place, styles.picture, pressed && {opacity: 0.6}]}
    >
      {source ? (
        <Image accessibilityLabel="" source={source} contentFit="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <Icon name="image-add" color={Colors.GREY._TWO} />
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  place: {width: SIZE, height: SIZE},
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Colors.WHITE._THREE,
  },
});
