import {makeAutoObservable} from 'mobx';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {SCREEN_STATES} from '@/constants/DomainConstants/SCREEN_STATES';
import type {ValueOf} from '@/constants/ValueOf';
import {reset} from './reset';

/** As the photo picker and the cropper give it. */
type PickedPhoto = {path?: string};
type BrandRequest = () => Promise<unknown>;
/** An address, or the name of a drawing. */
type LogoSource = {uri: string} | string;

const {_RECTANGLE} = ICON_IMAGE.BRANDING;

/** The brand as the member edits it. */
export class BrandingStore {
  color: string = Colors._QUILLNEST;
  isEditLogoState = false;
  /** On the logo's button. */
  logoImage: LogoSource = _RECTANGLE;
  /** In the preview. The address is empty without a logo. */
  backgroundLogoImage = {uri: ''};
  backgroundLogoText = 'YOUR LOGO';
  /** The photo that a save uploads. */
  selectedLogoImage: PickedPhoto = {};
  /** Idle once the brand of the business has been copied in. */
  loadingState: ValueOf<typeof SCREEN_STATES> = SCREEN_STATES._LOADING;
  /** Of the logo's upload, in percent. */
  progress = 0;
  isLoaderOn = false;
  /** What the brand steps put off until their end. */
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

  /** Without a path there is no logo. */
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
