/*
 * Opens the list of lead forms and the action sheets that belong to it. The list is a full-screen
 * modal, while the sheets lie over the current screen. What a sheet needs from its caller, such as
 * a screen id or the action to run, is passed along as props.
 */
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

export const openLeadFormsScreen = () =>
  openModal({
    name: PrivateRoutes.LeadForms,
    title: 'Lead Forms',
    closeId: Screens.LEAD_FORMS._CLOSE,
    testID: TestIds.LEAD_FORMS._CLOSE_BUTTON,
    options: {modalPresentationStyle: 'fullScreen'},
  });

/** `componentId` is the screen with the list of forms: the preview of the form is pushed onto it. */
export const showLeadFormActionSheet = (componentId: string) =>
  ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.LeadFormsActionSheet}, {componentId});

/**
 * Nothing is turned off here: `turnOff` goes to the sheet as `onSubmit`, and the caller decides
 * which form it concerns and how a failure is shown.
 */
export const showDeactivateLeadFormsActionSheet = (turnOff: () => Promise<unknown>) =>
  ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.DeactivateLeadFormsActionSheet},
    {
      title: 'Turn off the form?',
      subtitle: 'The form will not open when the link is shared. ',
      linkText: 'See how your form will look',
      submitButtonText: 'TURN OFF',
      cancelButtonText: 'KEEP LIVE',
      onSubmit: turnOff,
    },
  );

/**
 * Takes no arguments and passes no props, so the sheet has to find the automations and the form by
 * itself.
 */
export const showLeadFormsAutomationsList = () =>
  ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.LeadFormsAutomationsListActionSheet});
