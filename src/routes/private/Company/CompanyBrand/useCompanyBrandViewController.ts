/*
 * Drives the company brand form: it holds the name field, watches the logo and colour in the
 * branding store, and handles saving, closing and the sheets opened from the screen. The name
 * lives in the form state, whereas logo and colour live in the shared store, so detecting changes
 * and discarding them must deal with both places. Opening the screen calls setCompanyBrandData
 * before the colour is read for later comparison. A confirmed close calls it again, and a
 * successful save dismisses the screen without it.
 */
import {useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {URLS} from '@/constants/AppConstants/URLS';
import {Screens} from '@/constants/Screens';
import {saveCompanyBrandData, selectLogo, setCompanyBrandData} from '@/controllers/Company/BrandingActions';
import {LOGO, openImageCropperAsSecondStage} from '@/controllers/Photos/pickPhotos';
import {openExternalUrl} from '@/core/openExternalUrl';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {askToDiscard} from '@/navigation/askToDiscard';
import {InAppNotification} from '@/navigation/InAppNotification';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {Photo} from '@/platform/photos/types';
import {useFormState} from '@/src/app/Components/fields/useFormState';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';

const page = 'company_brand';
const {_CLOSE, _SAVE} = Screens.SETTINGS.COMPANY_BRAND;

const track = (action: string, properties?: object) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, {page, ...properties});

/**
 * Puts a fresh photo through the cropper before it reaches the store. The edit sheet's crop result
 * skips this step because EditLogo has already cropped it.
 */
async function cropLogo(photo: Photo) {
  const {croppedImage} = await openImageCropperAsSecondStage(photo, LOGO);
  selectLogo(croppedImage);
}

/**
 * Takes the first photo of the selection and leaves out the rest.
 */
const onUploadLogo = () =>
  void ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.ChooseOrTakePhotoActionSheet},
    {analyticsParams: {page, type: 'image'}, onPhotoSelectionDone: ([photo]) => cropLogo(photo)},
  );

export function useCompanyBrandViewController(componentId: string) {
  const {brandingStore: branding} = rootStore;
  // The lazy initialiser runs on the first render, ahead of the savedColor line below. Moving
  // setCompanyBrandData into an effect would let savedColor pick up whatever colour the store held
  // before the call.
  const [initialValues] = useState(() => {
    setCompanyBrandData();
    return {companyName: CompanyController.getConnectedCompany()?.name ?? ''};
  });
  const form = useFormState({
    initialValues,
    // An empty name gets an error, but a name made of spaces passes because it isn't trimmed here.
    validate: ({companyName}) => (companyName ? {} : {companyName: 'Please fill in your company name'}),
    draft: 'brand',
  });

  // The colour to compare against for the whole life of the screen. It doesn't follow later edits
  // in the store.
  const [savedColor] = useState(branding.color);
  /**
   * A field that was sent once is sent again with each retry, even if the member has changed it back. The server may
   * have saved it before another request failed.
   */
  const [sent] = useState({name: false, color: false});
  // The form knows about the name alone, so a picked logo and a changed colour are checked
  // separately. The callback holds all the clean-up, and the draft and the store stay as they are
  // until it runs.
  const close = () =>
    askToDiscard(form.isChanged || !!branding.selectedLogoImage.path || branding.color !== savedColor, () => {
      track('close_company_branding');
      form.forgetDraft();
      setCompanyBrandData();
      NavigationAdapter.dismissModal(componentId, 'brand');
    });

  const save = async ({companyName}: {companyName: string}) => {
    // Compares with the name at opening and never goes back to false. For example, "Acme" is
    // changed to "Acme Two" and the save fails; if the member then restores "Acme", the flag is
    // still true and "Acme" is sent.
    sent.name ||= companyName !== initialValues.companyName;
    sent.color ||= branding.color !== savedColor;
    // Spreading false adds no key, so a field that was never changed is left out. With a new
    // colour alone the object is {color}, and with neither it is {}.
    const changes = {...(sent.name && {companyName}), ...(sent.color && {color: branding.color})};
    // A falsy result ends here with the draft kept and the screen open, so the member can try
    // again with the same values.
    if (!(await saveCompanyBrandData(changes))) return;
    form.forgetDraft();
    // The event carries the name when it differs from the one at opening, and an empty string
    // otherwise.
    track('save company brand', {new_company_name: companyName === initialValues.companyName ? '' : companyName});
    track('close_company_branding');
    NavigationAdapter.dismissModal(componentId, 'brand');
    new InAppNotification().text('Your brand elements successfully saved.').success().thickBarIOS().duration(3).show();
  };

  useOnMount(() => QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, page, {page}));
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'company brand', pageName: page},
    close,
    buttonId => {
      if (buttonId === _CLOSE) close();
      if (buttonId === _SAVE) form.submit(values => void save(values));
    },
  );

  return {
    form,
    branding,
    onUploadLogo,
    onPressLearnMore: () => void openExternalUrl(URLS._BRANDING_LEARN_MORE),
    onEditColor: () => track('color_picker'),
    // Replacing leads from the edit sheet to the upload sheet, so that path goes through cropLogo,
    // while cropping hands its result straight to selectLogo.
    onEditLogo() {
      track('edit_logo');
      void ActionSheetPresenter.showActionSheetOverlay(
        {screen: PrivateRoutes.EditLogoActionSheet},
        {onReplaceLogo: onUploadLogo, onPhotoSelectionDone: selectLogo},
      );
    },
    // The preview gets the name as typed so far, which may not be saved yet.
    onSelectPreview() {
      track('preview_your_company_branding');
      void ActionSheetPresenter.showActionSheetOverlay(
        {screen: PrivateRoutes.CompanyBrandPreviewActionSheet},
        {
          title: 'Brand elements preview',
          subtitle: 'Your logo and main brand color will appear in your client files and portal.',
          companyName: form.values.companyName,
        },
      );
    },
  };
}
