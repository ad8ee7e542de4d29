import {makeAutoObservable} from 'mobx';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {SCREEN_STATES} from '@/constants/DomainConstants/SCREEN_STATES';
import type {ValueOf} from '@/constants/ValueOf';
import {reset} from './reset';

/** As the photo picker and the cropper give it. */
type PickedPhoto = {path?: string};
type BrandRequest = () => Promise<unknown>;

/** The brand as the member edits it. */
export class BrandingStore {
  color: string = Colors._QUILLNEST;
  /** The address of the logo that the editor shows; empty without one. */
  logoUri = '';
  /** The photo that a save uploads. */
  selectedLogoImage: PickedPhoto = {};
  /** Idle once the brand of the business has been copied in. */
  loadingState: ValueOf<typeof SCREEN_STATES> = SCREEN_STATES._LOADING;
  /** Of the logo's upload, in percent. */
  progress = 0;
  isLoaderOn = false;
  /** What the brand steps put off until their end. */
  requestsToServer: BrandRequest[] = [];

  constructor() {
    makeAutoObservable(this, {requestsToServer: false}, {deep: false});
  }

  get isEditLogoState() {
    return this.logoUri !== '';
  }

  /** On the logo's button: the logo, or the name of a drawing. */
  get logoImage() {
    return this.isEditLogoState ? {uri: this.logoUri} : ICON_IMAGE.BRANDING._RECTANGLE;
  }

  get backgroundLogoImage() {
    return {uri: this.logoUri};
  }

  get backgroundLogoText() {
    return this.isEditLogoState ? '' : 'YOUR LOGO';
  }

  setColor(color: string) {
    this.color = color;
  }

  setSelectedImage(photo: PickedPhoto) {
    this.selectedLogoImage = photo;
  }

  setOnPhotoSelectionDone({path = ''}: PickedPhoto) {
    this.logoUri = path;
  }

  setUploadInitialState() {
    this.logoUri = '';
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

  addToServerRequests(request: BrandRequest) {
    this.requestsToServer.push(request);
  }

  dispose() {
    reset(this, {keep: ['selectedLogoImage', 'progress', 'isLoaderOn', 'requestsToServer']});
  }
}
