/*
 * Shows a labelled row for an optional picture. With a picture, it offers a button to remove it
 * and a thumbnail to change it; without one, it offers a button to add it. Adding and changing
 * both call `onPress`, so the caller handles them alike, and the row changes when the caller
 * passes another `image`.
 */
import {Image} from 'expo-image';
import {Pressable, StyleSheet} from 'react-native';
import type {ReportedPicture} from '@/bridge/PageReports';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {ControlWithLabel} from './ControlWithLabel';

interface BackgroundImageControlProps {
  label: string;
  /**
   * What counts is the `url`: a picture whose address is missing or empty is treated like no
   * picture.
   */
  image?: ReportedPicture | null;
  onPress(): void;
  onClear(): void;
}

export const BackgroundImageControl = ({label, image, onPress, onClear}: BackgroundImageControlProps) => (
  <ControlWithLabel label={label}>
    {image?.url ? (
      <>
        <Pressable accessibilityRole="button" accessibilityLabel={`Remove ${label}`} onPress={onClear} style={look}>
          <Icon name="trash" color={Colors.GREY._TWO} />
        </Pressable>
        <Pressable accessibilityRole="button" accessibilityLabel={`Change ${label}`} onPress={onPress} style={look}>
          <Image source={image.url} contentFit="cover" style={styles.picture} />
        </Pressable>
      </>
    ) : (
      <Pressable accessibilityRole="button" accessibilityLabel={`Add ${label}`} onPress={onPress} style={look}>
        <Icon name="image-add" color={Colors.BLUE._THREE} />
      </Pressable>
    )}
  </ControlWithLabel>
);

/**
 * Shared by the three buttons. It may stand below the component because it is read during
 * rendering, after the module has loaded.
 */
const look = ({pressed}: {pressed: boolean}) => [styles.button, pressed && styles.pressed];

const styles = StyleSheet.create({
  button: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  picture: {width: 30, height: 30, borderRadius: 4},
});
