/*
 * Prepares what the test flow shows and what its actions do. The onboarding data in the store
 * becomes a mock document, with sample texts where the member has given none. The handlers open a
 * sheet, choose a logo, or send or customize the test, and a chosen logo is written to the store,
 * from where it reaches the document with the next render. Arriving at the last step also saves
 * the brand.
 */
import {useEffect} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {customizeTestFile, sendBrandColorAndLogo, sendTestFile} from '@/controllers/Onboarding/finishTestFile';
import {isForContracts} from '@/controllers/Onboarding/getIntent';
import {OnboardingNavigation} from '@/controllers/Onboarding/OnboardingNavigation';
import {getOnboardingTemplate} from '@/controllers/Onboarding/testFile';
import {trackTestFile} from '@/controllers/Onboarding/trackTestFile';
import {notifyPhotoFailure} from '@/controllers/Photos/notifyPhotoFailure';
import {PhotosController} from '@/controllers/Photos/PhotosController';
import {LOGO} from '@/controllers/Photos/pickPhotos';
import {IntercomController} from '@/core/IntercomController';
import {isCancelled} from '@/core/isCancelled';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import {UserController} from '@/model/controllers/UserController';
import {IS_IPHONE} from '@/platform/device';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';

const {_ACTION, _LOAD} = ANALYTICS_EVENT_NAMES;
const SERVICES_STEP = 3;
const LAST_STEP = 4;
/**
 * Fills the place of a service that the store doesn't have yet.
 */
const NO_SERVICE = {displayName: '', price: ''};

/**
 * Moves to the next step only once there is a picture. If choosing one fails or is cancelled, the
 * step and the earlier logo stay as they were.
 */
async function chooseLogo(fromGallery: boolean) {
  const type = fromGallery ? 'gallery' : 'camera';
  const {alternateOnboardingStore: store} = rootStore;
  trackTestFile(_ACTION, 'onboarding_add_logo', {type});
  try {
    // Either way gives a list, of which only the first picture is used. The compression is set
    // only for photos from the camera.
    const [brandLogo] = await (fromGallery
      ? PhotosController.openImagePicker({...LOGO, cropping: true}, {})
      : PhotosController.takePhoto({...LOGO, cropping: true, compressImageQuality: IS_IPHONE ? 0.8 : 0.3}, {}));
    trackTestFile(_ACTION, 'onboarding_confirm_add_logo', {type});
    store.setAlternateOnboardingData({brandLogo});
    // Comes after the logo is stored, so the next step already shows it.
    store.goNextSendTestFlow();
  } catch (error) {
    // Closing the picker arrives here as an error, so this is the place to track it.
    if (isCancelled(error)) trackTestFile(_ACTION, 'onboarding_cancel', {source: 'logo'});
    notifyPhotoFailure(error);
  }
}

export function useSendTestFlowViewController(componentId: string) {
  const {companyName, fullName, email, brandColor, brandLogo, invoiceServices, sendTestFlowStep} =
    rootStore.alternateOnboardingStore.alternateOnboardingData;

  useOnMount(() => {
    Log.log('invoice services crash', JSON.stringify(invoiceServices));
    const user = UserController.getConnectedUser();
    // A user without an id isn't passed to Intercom.
    if (user.id) IntercomController.instance.setUser(user, 'registered_identified_user_from_setupGuide');
    void getOnboardingTemplate();
    trackTestFile(_LOAD, 'onboarding_test_file_flow');
  });

  const isLast = sendTestFlowStep === LAST_STEP;
  // Depends on isLast alone, so it runs on arrival at the last step and not at each render there.
  // Going back and returning saves again.
  useEffect(() => {
    if (isLast) void tryAndLog('Saving the brand of a new member', sendBrandColorAndLogo);
  }, [isLast]);

  // In an invoice, the names of the services only appear with the step that is about services.
  const isNamed = isForContracts() || sendTestFlowStep >= SERVICES_STEP;
  // Gives two services even if the store has one or none. On step 2 of an invoice, the name
  // 'Design' with the price '$50' becomes an empty name with '$50', so the price is visible before
  // the name.
  const services = [0, 1].map(index => {
    const {displayName, price} = invoiceServices[index] ?? NO_SERVICE;
    return {displayName: isNamed ? displayName : '', price};
  });

  // The sample texts also replace empty strings. They are only for display and are never written
  // to the store here.
  return {
    document: {
      companyName: companyName || 'Company Name',
      fullName: fullName || 'Full Name',
      email: email || 'you@example.com',
      brandColor,
      brandLogo: brandLogo?.path ?? '',
      services,
    },
    handlers: {
      onEditColorPressed() {
        trackTestFile(_ACTION, 'onboarding_edit_color');
        OnboardingNavigation.showBrandColorActionSheet();
      },
      onUploadOrTakePhotoPressed: (fromGallery: boolean) => void chooseLogo(fromGallery),
      onEditServicesPressed() {
        trackTestFile(_ACTION, 'onboarding_edit_services');
        OnboardingNavigation.onEditServicesClicked();
      },
      onSendTestPressed: () => void sendTestFile(componentId),
      onCustomizePressed: () => void customizeTestFile(componentId),
    },
  };
}
