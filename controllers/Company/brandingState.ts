/*
 * Gives the branding screens plain functions for the state in the shared `BrandingStore`, so
 * callers don't handle the store or MobX actions themselves. Getters read the store when they are
 * called, so a MobX observer that calls one follows that field. Simple writes go through `setter`,
 * which wraps them in an action. The functions at the end change several fields together, to clear
 * an upload or to bring the screens back to their starting state.
 */
import {runInAction} from 'mobx';
import {Colors} from '@/constants/Colors';
import type {BrandingStore} from '@/stores/BrandingStore';
import {rootStore} from '@/stores/rootStore';

const {brandingStore: store} = rootStore;

/**
 * Builds a setter for one field. The type of `value` follows from `name`, so `setter('color')`
 * accepts what `store.color` holds and nothing else.
 */
const setter =
  <Name extends keyof BrandingStore>(name: Name) =>
  (value: BrandingStore[Name]) =>
    runInAction(() => {
      store[name] = value;
    });

export const getBrandingColor = () => store.color;
export const setBrandingColor = setter('color');
export const getBrandingLogoImage = () => store.logoImage;
export const setBrandingLogoImage = setter('logoImage');
export const getBrandingBackgroundLogoImage = () => store.backgroundLogoImage;
export const setBrandingBackgroundLogoImage = setter('backgroundLogoImage');
export const getBrandingBackgroundLogoText = () => store.backgroundLogoText;
export const setBrandingBackgroundLogoText = setter('backgroundLogoText');
export const getBrandingSelectedLogoImage = () => store.selectedLogoImage;
export const setBrandingSelectedImage = setter('selectedLogoImage');
export const getBrandingIsEditingLogo = () => store.isEditLogoState;
export const setBrandingIsEditLogoState = setter('isEditLogoState');
export const getBrandingUploadPhotoProgress = () => store.progress;
export const setBrandingUploadImageProgress = setter('progress');
export const getLoadingDataState = () => store.loadingState;
export const getBrandingShowBrandingLogoScreen = () => store.showBrandingLogoScreen;
export const setBrandingShowLogoScreen = setter('showBrandingLogoScreen');
export const getBrandingShowNextButtonColorScreen = () => store.showNextButtonColorScreen;
export const setBrandingShowNextButtonColorScreen = setter('showNextButtonColorScreen');
export const getBrandingShowEditColorSheet = () => store.showEditColorSheet;
export const setBrandingShowEditColorSheet = setter('showEditColorSheet');
export const getBrandingShowEditLogoActionSheet = () => store.showEditLogoActionSheet;
export const setBrandingShowEditLogo = setter('showEditLogoActionSheet');
export const getBrandingShowChooseOrTakePhotoSheet = () => store.showChooseOrTakePhotoSheet;
export const setBrandingShowChooseOrTakePhotoActionSheet = setter('showChooseOrTakePhotoSheet');
export const isBrandingShouldShowColorLoader = () => store.shouldShowColorLoader;
export const setBrandingShouldShowColorLoader = setter('shouldShowColorLoader');
export const isBrandingShouldShowImageLoader = () => store.shouldShowImageLoader;
export const setBrandingShouldShowImageLoader = setter('shouldShowImageLoader');
export const isBrandingOnboardingLoaderOn = () => store.isLoaderOn;
export const setBrandingShouldStartLoader = setter('isLoaderOn');
export const getBrandingRequestsToServer = () => store.requestsToServer;

/**
 * `void` drops the new length that `push` returns, so callers get nothing back.
 */
export const brandingAddToServerRequests = (request: BrandingStore['requestsToServer'][number]) =>
  void store.requestsToServer.push(request);

export const setBrandingOnPhotoSelectionDone = (photo: {path: string}) => store.setOnPhotoSelectionDone(photo);

/**
 * Clears the chosen photo by passing an object without a `path`. Fields such as `logoImage` and
 * `progress` keep their values, so a caller that needs them cleared must do that itself.
 */
export const setBrandingUploadInitialState = () =>
  runInAction(() => {
    store.setOnPhotoSelectionDone({});
    store.shouldShowImageLoader = false;
    store.showNextButtonColorScreen = false;
  });

export const brandingRemovePhoto = setBrandingUploadInitialState;

export const setBrandingInitialState = () =>
  runInAction(() => {
    // MobX batches nested actions: observers run once, after the outer action ends, and don't see
    // a state in which the photo is gone but the old colour is still there.
    setBrandingUploadInitialState();
    store.shouldShowColorLoader = false;
    store.color = Colors._QUILLNEST;
  });
