/*
 * Drives a form with two services, each with a name and a price, whose values live in the
 * onboarding store rather than in the hook. On mount the list is cut or filled to two entries, and
 * edits then go to the store by index. Done checks the prices first, then has the controller
 * update the services, and moves the flow on and closes the modal only if that succeeds. A failure
 * keeps the form open and shows an alert, so the member can try again.
 */
import {useRef, useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {EAmountCalcType} from '@/constants/InvoiceEnums';
import {Screens} from '@/constants/Screens';
import {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import {AlternateOnboardingController} from '@/controllers/Onboarding/AlternateOnboardingController';
import {OnboardingNavigation} from '@/controllers/Onboarding/OnboardingNavigation';
import {trackTestFile} from '@/controllers/Onboarding/trackTestFile';
import {Log} from '@/core/Log';
import {SmartFilesUtil} from '@/core/SmartFilesUtil';
import {features} from '@/model/controllers/features';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {showAlert} from '@/platform/dialogs';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';
import {isPrice} from './prices';

const {_ACTION, _ERROR, _LOAD} = ANALYTICS_EVENT_NAMES;
/**
 * Its empty price passes `isPrice`, so a service without a price doesn't block Done.
 */
const unnamed = {displayName: '', price: ''};

export function useServicesViewController(componentId: string) {
  const {alternateOnboardingStore: store} = rootStore;
  const {invoiceServices} = store.alternateOnboardingData;
  const [showPriceError, setShowPriceError] = useState(false);
  // A ref rather than state, because a second tap must see the change before the next render.
  const isSaving = useRef(false);

  // There may be no suggested services for an industry, but the form always needs two.
  useOnMount(() => {
    // An empty list becomes two unnamed services, a single service gets an unnamed second one, and
    // of three only the first two stay.
    const [first = unnamed, second = unnamed] = invoiceServices;
    store.setAlternateOnboardingData({invoiceServices: [first, second]});
  });

  const close = () => NavigationAdapter.dismissModal(componentId, 'services');
  useNavigationScreen(
    componentId,
    {mainEvent: _LOAD, eventName: 'onboarding_edit_services', pageName: ANALYTICS_PAGES.ONBOARDING._SEND_TEST_FLOW},
    close,
    buttonId => {
      if (buttonId !== Screens.ONBOARDING.BRANDING.SERVICES._CLOSE) return;
      trackTestFile(_ACTION, 'onboarding_cancel', {source: 'services'});
      close();
    },
  );

  const save = async () => {
    trackTestFile(_ACTION, 'onboarding_confirm_services');
    // A false result becomes an error, so that it is handled like a thrown one and the steps below
    // are skipped.
    if (!(await AlternateOnboardingController.updateInvoiceServices()))
      throw new Error('The test file was not changed');
    features.setupGuide.setItemCompleted(SetupGuideStepsKeys.ADD_SERVICES);
    store.goNextSendTestFlow();
    close();
  };

  return {
    invoiceServices,
    // While '12.' is being typed it stays unmarked. The error appears once Done is pressed with
    // it.
    priceError: (price: string) => (showPriceError && !isPrice(price) ? 'Enter a valid price' : undefined),

    onEditServiceName(selectedService: {displayName: string}, index: number) {
      OnboardingNavigation.goToEditService(componentId, {
        selectedService,
        onServiceItemPressed(name: string, isCustom: boolean) {
          trackTestFile(_ACTION, 'onboarding_select_service', {type: name, source: isCustom ? 'custom' : 'list'});
          store.updateInvoiceService(index, {displayName: name});
        },
      });
    },

    onEditServicePrice(typed: string, index: number) {
      // Typing in either field hides the errors of both until Done is pressed again.
      setShowPriceError(false);
      const {price} = invoiceServices[index];
      store.updateInvoiceService(index, {
        price: SmartFilesUtil.setPaymentScheduleEditAmountInputText(price, typed, EAmountCalcType.FIXED),
      });
    },

    async onDoneEditServices() {
      if (isSaving.current) return;
      if (!invoiceServices.every(({price}) => isPrice(price))) return setShowPriceError(true);
      isSaving.current = true;
      try {
        await save();
      } catch (error) {
        // Unlocked only after a failure. After a success the lock stays, so a tap while the modal
        // closes can't save twice.
        isSaving.current = false;
        trackTestFile(_ERROR, 'onboarding_confirm_services', {error: JSON.stringify(error ?? {})});
        Log.log('updateInvoiceServices error', error);
        showAlert('Oops...', 'An error occurred please try again', [{text: 'OK'}]);
      }
    },
  };
}
