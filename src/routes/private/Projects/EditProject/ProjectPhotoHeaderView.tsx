/*
 * Shows the project's cover with a button to change it and the progress of an upload. An image
 * that was just chosen takes the place of the saved one, and a small blurred version stands in
 * while the saved one loads. Choosing and uploading are up to the parent, which passes the new
 * image and the percentage back in.
 */
import {Image} from 'expo-image';
import {LinearGradient} from 'expo-linear-gradient';
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import type {NonRealmEvent} from '@/model/entities/NonRealmEvent';
import {IS_IPHONE} from '@/platform/device';
import {memoDeep} from '@/src/app/Components/fields/memoDeep';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface ProjectPhotoHeaderViewProps {
  event?: NonRealmEvent;
  /** The URI of a new cover image that the member has just chosen. */
  newImageUri?: string;
  /** The percentage of the new image that has been uploaded. */
  uploaded?: number;
  onImagePress(): void;
}

/** The cover has the same shape here as for clients. */
const HEIGHT = Math.floor(SCREEN._WIDTH / 3);

export const ProjectPhotoHeaderView = memoDeep(function ProjectPhotoHeaderView({
  event,
  newImageUri,
  uploaded,
  onImagePress,
}: ProjectPhotoHeaderViewProps) {
  // The initializer runs once, so both addresses stay as they were on the first render, even if
  // `event` changes later. The call must stay above the early return, because React needs the same
  // hooks in each render. Without an event both are undefined.
  const [addresses] = useState(() => ({
    preview: event?.cloudinaryImage()?.chain().scale().width(100).blur(300).PNG(),
    full: event?.cloudinaryImage()?.chain().height(HEIGHT).highDpr().PNG(),
  }));
  const source = newImageUri ?? addresses.full;
  // The button to change the photo exists on iPhone only, so elsewhere a header without an image
  // would be an empty box.
  if (!source && !IS_IPHONE) return null;

  // Progress is checked against undefined, not for falsiness, so an upload at 0 shows as 0%. A new
  // image gets no placeholder, since the preview belongs to the saved cover.
  return (
    <View>
      <View style={styles.photo}>
        <Image
          source={source}
          placeholder={newImageUri ? undefined : addresses.preview}
          contentFit="cover"
          placeholderContentFit="cover"
          accessibilityLabel="Project cover"
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient colors={['#00000000', '#000000b3']} style={styles.shade} />
        {IS_IPHONE ? (
          <Pressable
            accessibilityRole="button"
            hitSlop={10}
            onPress={onImagePress}
            style={({pressed}) => [styles.change, pressed && styles.pressed]}
          >
            <Icon name="image" color={Colors.WHITE._ONE} />
            <PaperText style={[Typography.emphasis14, styles.white]}>Change photo</PaperText>
          </Pressable>
        ) : null}
        {uploaded === undefined ? null : (
          <PaperText accessibilityLiveRegion="polite" style={[Typography.emphasis14, styles.white, styles.progress]}>
            {`Uploading image | ${uploaded}%`}
          </PaperText>
        )}
      </View>
      {IS_IPHONE ? (
        <PaperText style={[Typography.caption12, styles.note]}>
          Your clients will see the image as above, with a 3:1 proportion.
        </PaperText>
      ) : null}
    </View>
  );
});

/**
 * On a screen 390 wide the photo is 130 high, and the shade darkens its lowest 60, where the white
 * texts of the button and the progress have to stay readable.
 */
const styles = StyleSheet.create({
  photo: {height: HEIGHT, backgroundColor: Colors.WHITE._THREE},
  shade: {position: 'absolute', left: 0, right: 0, bottom: 0, height: 60},
  change: {position: 'absolute', left: 14, bottom: 12, flexDirection: 'row', alignItems: 'center', gap: 8},
  pressed: {opacity: 0.6},
  white: {color: Colors.WHITE._ONE},
  progress: {position: 'absolute', right: 14, bottom: 15, fontVariant: ['tabular-nums']},
  note: {paddingTop: 8, textAlign: 'center', color: Colors.GREY._TWO},
});
