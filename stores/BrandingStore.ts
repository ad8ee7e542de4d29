import {makeAutoObservable} from 'mobx';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {SCREEN_STATES} from '@/constants/DomainConstants/SCREEN_STATES';
import type {ValueOf} from '@/constants/ValueOf';
import {reset} from './reset';

type PickedPhoto = {path?: string};
type BrandRequest = () => Promise<unknown>;
/** A URL, or the name of an icon. */
type LogoSource = {uri: string} | string;

const {_RECTANGLE} = ICON_IMAGE.BRANDING;

export class BrandingStore {
  color: string = Colors._QUILLNEST;
  isEditLogoState = false;
  logoImage: LogoSource = _RECTANGLE;
  /** `uri` is empty if there is no logo. */
  backgroundLogoImage = {uri: ''};
  backgroundLogoText = 'YOUR LOGO';
  /** Uploaded when the member saves. */
  selectedLogoImage: PickedPhoto = {};
  /** Idle as soon as the store contains the brand of the business. */
  loadingState: ValueOf<typeof SCREEN_STATES> = SCREEN_STATES._LOADING;
  /** In percent. */
  progress = 0;
  isLoaderOn = false;
  /** All sent after the last step. */
  requestsToServer: BrandRequest[] = [];

  showBrandingLogoScreen = false;
  showNextButtonColorScreen = false;
  showEditColorSheet = true;
  showEditLogoActionSheet = false;
  showChooseOrTakePhotoSheet = false;
  shouldShowColorLoader = false;
  shouldShowImageLoader = false;

  constructor() {
    makeAutoObservable(this, {requestsToServer: false}, {deep: false});
  }

  get logoUri() {
    return this.backgroundLogoImage.uri;
  }

  setColor(color: string) {
    this.color = color;
  }

  setSelectedImage(photo: PickedPhoto) {
    this.selectedLogoImage = photo;
  }

  /** A photo without a path removes the logo. */
  setOnPhotoSelectionDone({path: uri = ''}: PickedPhoto) {
    this.isEditLogoState = !!uri;
    this.logoImage = uri ? {uri} : _RECTANGLE;
    this.backgroundLogoImage = {uri};
    this.backgroundLogoText = uri ? '' : 'YOUR LOGO';
  }

  setLoadingState(state: BrandingStore['loadingState']) {
    this.loadingState = state;
  }

  setProgress(percent: number) {
    this.progress = percent;
  }

  setStartLoader(isOn: boolean) {
    this.isLoaderOn = isOn;
  }

  dispose() {
    reset(this, {keep: ['selectedLogoImage', 'progress', 'isLoaderOn', 'requestsToServer']});
  }
}
