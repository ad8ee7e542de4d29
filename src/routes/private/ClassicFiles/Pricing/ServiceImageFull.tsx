/*
 * Shows the picture of one package item on a full dark page and, for members who may edit the
 * file, a bar to remove or replace it. `getItem` supplies the item whose picture is displayed,
 * while `place` tells the controller which item a removal or change applies to. `useItemPicture`
 * reports a newly chosen picture and whether it is still being saved, and the render follows both.
 * A successful removal leaves through the same `leave` function as the back buttons.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {PayableController} from '@/controllers/ClassicFiles/PayableController';
import {getFileById} from '@/controllers/ClassicFiles/storedFiles';
import type {ItemPlace} from '@/controllers/ClassicFiles/WorkspaceFileService';
import type {NonRealmPackageService} from '@/model/entities/NonRealmPackageService';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {Icon} from '@/src/app/Components/images/Icon';
import {QNPhotoView} from '@/src/app/Components/images/QNPhotoView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {payableNames} from './payableNames';
import {useItemPicture} from './useItemPicture';
import {usePricingScreen} from './usePricingScreen';

interface ServiceImageFullProps {
  componentId: string;
  /**
   * The item comes as a getter and is read on each render, so the component keeps no copy of it.
   */
  data: {getItem(): NonRealmPackageService; place: ItemPlace};
}

export const ServiceImageFull = observer(function ServiceImageFull({componentId, data}: ServiceImageFullProps) {
  const {getItem, place} = data;
  // The file may be undefined. `payableNames` then falls back to the invoice names, and the
  // optional `canEdit` call hides the bar.
  const file = getFileById(place.fileId);
  const {title, screens, pages} = payableNames(file);
  const {isSaving, newImageUri, savedImage} = useItemPicture(getItem());
  const leave = () => NavigationAdapter.pop(componentId);
  usePricingScreen(componentId, `${title} Service Image View`, screens.ITEM_LIST.IMAGE._BACK, leave);

  // The page closes only after the controller answers with a truthy result. Otherwise it stays
  // open with the picture still in view.
  const remove = async () => {
    if (await PayableController.deleteServiceImage(place, pages._PACKAGE_SERVICE_IMAGE_VIEW)) leave();
  };
  // A newly chosen picture wins over the stored one. With neither, only the dark page is drawn.
  // The source is also the viewer's key, so a different picture mounts a new viewer instead of
  // reusing the old one.
  const source = newImageUri ?? savedImage?.croppedImageUrl();
  return (
    <View style={styles.page}>
      {source ? (
        <QNPhotoView
          key={source}
          showLoading
          source={source}
          contentFit="contain"
          maximumZoomScale={3}
          style={styles.picture}
        />
      ) : null}
      {isSaving || !file?.canEdit() ? null : (
        <View style={styles.bar}>
          <Action icon="trash" text="REMOVE" onPress={() => void remove()} />
          <Action
            icon="replace"
            text="CHANGE"
            onPress={() => void PayableController.selectServiceImage(place, pages._PACKAGE_SERVICE_IMAGE_VIEW)}
          />
        </View>
      )}
    </View>
  );
});

const Action = ({icon, text, onPress}: {icon: string; text: string; onPress(): void}) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.action, pressed && {opacity: 0.6}]}
  >
    <Icon name={icon} color={Colors.WHITE._ONE} />
    <PaperText style={[Typography.title14, {color: Colors.WHITE._ONE}]}>{text}</PaperText>
  </Pressable>
);

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.BLACK._ONE},
  picture: {width: SCREEN._WIDTH, height: SCREEN._HEIGHT - 128},
  bar: {position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 2, flexDirection: 'row', height: 60},
  action: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8},
});
