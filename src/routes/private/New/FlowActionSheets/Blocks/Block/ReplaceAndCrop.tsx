import {StyleSheet, View} from 'react-native';
import {IconTextButton} from '../../Controls/IconTextButton';
import {selectCrop} from '../../Pictures/cropPicture';
import {changeImage} from './changeImage';
import type {ImageSettingsProps} from './InvoiceServiceImageBlock';

export const ReplaceAndCrop = ({flowId, block, onChoseImage}: ImageSettingsProps) => {
  const {image} = block;
  const onCrop = () => image && void selectCrop(image, cropped => changeImage(flowId, block, {image: cropped}));
  return (
    <View style={styles.row}>
      <IconTextButton icon="replace" text="REPLACE" onPress={onChoseImage} />
      <IconTextButton icon="crop" text="CROP" disabled={!image?.url} onPress={onCrop} />
    </View>
  );
};

const styles = StyleSheet.create({row: {flexDirection: 'row', gap: 12}});
