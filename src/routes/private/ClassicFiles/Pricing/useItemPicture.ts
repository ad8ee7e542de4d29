import {useEffect, useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {type PictureUpdate, pictureInWork} from '@/controllers/ClassicFiles/savePicture';
import {AppEventBus} from '@/core/AppEventBus';
import type {NonRealmPackageService} from '@/model/entities/NonRealmPackageService';

const {_PAYABLE_SERVICE_IMAGE_SAVE_PROGRESS} = EVENT.WORKSPACE_FILE;

/** Returns the image of an item. A new image is returned as soon as the member has chosen it, before it's saved. */
export function useItemPicture({id, packageServiceImage}: NonRealmPackageService) {
  const [news, setNews] = useState<PictureUpdate>(() => pictureInWork(id));
  useEffect(() => {
    const subscription = AppEventBus.instance.addListener(
      _PAYABLE_SERVICE_IMAGE_SAVE_PROGRESS,
      ({itemId, ...latest}) => {
        if (itemId === id) setNews(latest);
      },
    );
    return () => subscription.remove();
  }, [id]);
  return {...news, savedImage: packageServiceImage};
}
