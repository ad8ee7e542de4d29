/*
 * Shows the two buttons that both kinds of image settings share. Replacing is left to the parent,
 * while cropping is started here and its result is sent as a change.
 */
import {StyleSheet, View} from 'react-native';
import {sendChange} from '@/bridge/sendChange';
import {IconTextButton} from '../../Controls/IconTextButton';
import {selectCrop} from '../../Pictures/cropPicture';
import type {ImageSettingsProps} from './InvoiceServiceImageBlock';

export const ReplaceAndCrop = ({block, onChoseImage}: ImageSettingsProps) => {
  const {image} = block;
  // Does nothing without an image. The cropped picture replaces the whole `image` field, not
  // single paths in it.
  const onCrop = () => image && void selectCrop(image, cropped => sendChange(block, {image: cropped}));
  return (
    <View style={styles.row}>
      <IconTextButton icon="replace" text="REPLACE" onPress={onChoseImage} />
      <IconTextButton icon="crop" text="CROP" disabled={!image?.url} onPress={onCrop} />
    </View>
  );
};

const styles = StyleSheet.create({row: {flexDirection: 'row', gap: 12}});
