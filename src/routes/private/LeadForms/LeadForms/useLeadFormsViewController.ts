/*
 * Holds the behaviour of the list of lead forms: it loads missing data, tracks actions and decides
 * what a tap opens. A tapped form is first made the store's current item, because the action sheet
 * isn't handed the form and reads it from there.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Screens} from '@/constants/Screens';
import {openShareMenu} from '@/controllers/LeadForms/LeadFormsActions';
import {showLeadFormActionSheet} from '@/controllers/LeadForms/LeadFormsOpeners';
import {showLeadFormPreview} from '@/controllers/LeadForms/showLeadFormPreview';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import type {LeadForm} from '@/stores/LeadFormsStore';
import {rootStore} from '@/stores/rootStore';

const {LEAD_FORMS_LIST: PAGE, LEAD_FORMS_PREVIEW} = ANALYTICS_PAGES.LEAD_FORMS;

/**
 * `properties` is spread last, so a `page` in it would replace the default one.
 */
const track = (action: string, properties: object = {}) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, {page: PAGE, ...properties});

export function useLeadFormsViewController(componentId: string) {
  const {leadForms} = rootStore;

  // The third argument uses `close` before this statement has assigned it. That works because the
  // arrow function reads it only when called; passing `close` directly would throw.
  const [close] = useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: PAGE, pageName: PAGE},
    () => close(),
    buttonId => {
      if (buttonId !== Screens.LEAD_FORMS._CLOSE) return;
      track('lead_form_close');
      close();
    },
  );

  /** The lists are usually loaded at login. If they aren't in the store yet, this loads them. */
  const {status, reload} = useLoaded(async () => {
    // The two requests run side by side, and if either fails, the whole load rejects. Once the
    // store has its lists, this requests nothing.
    if (leadForms.isLoading)
      await Promise.all([CompanyController.fetchLeadForms(), CompanyController.fetchAutomations()]);
  });

  return {
    status,
    reload,
    close,

    onPressLeadForm(form: LeadForm) {
      const {public_flow_status: formStatus} = form;
      track('lead_form_selected', {status: formStatus});
      leadForms.setCurrentItem(form);
      // Only a live form opens in the preview. For any other status, a tap on the row leads to the
      // same sheet as the three dots.
      if (formStatus !== 'live') return void showLeadFormActionSheet(componentId);
      void showLeadFormPreview(componentId, form, () => void openShareMenu(form, LEAD_FORMS_PREVIEW));
    },

    onThreeDotsPress(form: LeadForm) {
      const {public_flow_status: formStatus, has_pending_changes} = form;
      track('lead_form_three_dots', {status: formStatus, has_pending_changes});
      leadForms.setCurrentItem(form);
      void showLeadFormActionSheet(componentId);
    },
  };
}
