import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ShareController} from '@/controllers/Sharing/ShareController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import type {NonRealmCompany} from '@/model/entities/NonRealmCompany';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {showAlert} from '@/platform/dialogs';
import {MultiBrandController} from './MultiBrandController';
import {contactFormLink, giftCardLink, type LinkedForm} from './publicLinks';

const trackTap = (action: string, properties?: Record<string, unknown>) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, properties);

type Labelled = {label?: string | null};

/** The choices, sorted by character codes: capital letters come first. */
const choices = <Choice extends Labelled>(
  all: readonly Choice[] | null | undefined,
  onChosen?: (one: Choice) => void,
) =>
  (all ?? [])
    .map(one => ({title: one.label ?? '', callBack: () => onChosen?.(one)}))
    .sort((a, b) => (a.title < b.title ? -1 : Number(a.title > b.title)));

export const CompanyViewController = {
  getEditableProjectTypes: (onChosen?: (type: Labelled) => void) =>
    choices(CompanyController.getConnectedCompany()?.projectTypes, onChosen),

  getLeadSources: (onChosen?: (source: Labelled) => void) =>
    choices(CompanyController.getConnectedCompany()?.leadSources, onChosen),

  showSelectCompanyActionSheet: () =>
    ActionSheetPresenter.showActionSheetOverlay(
      {screen: PrivateRoutes.CompanySelectActionSheet},
      {
        title: 'Select Company',
        isBigHeader: false,
        analytics: {eventName: 'select_company', pageName: 'Company Select Screen View'},
        getData: () => UserController.getConnectedUserEnt()?.companies?.map(rowOf),
      },
    ),

  showContactFormsPicker: (page: string) =>
    showLinkPicker({
      page,
      names: ['view_contact_form', 'copy_contact_form_link'],
      title: 'Contact forms',
      subject: 'contact forms',
      analytics: {eventName: 'contact_form_select', pageName: 'Calendar Filter'},
      formsOf: company => company.filteredContactForms,
      linkTo: contactFormLink,
      notice: 'Contact form link copied',
    }),

  showGiftCardPicker: (page: string) =>
    showLinkPicker({
      page,
      names: ['view_gift_card', 'copy_gift_card_link'],
      title: 'Gift cards',
      subject: 'gift cards',
      analytics: {eventName: 'gift_card_select', pageName: 'Gift Card'},
      formsOf: company => company.filteredGiftCards,
      linkTo: giftCardLink,
      notice: 'Gift card link copied',
    }),
};

export interface CompanyRow {
  title: string;
  imageUrl?: string;
  selected: boolean;
  count?: number;
  callBack(): void;
}

const rowOf = (company: NonRealmCompany): CompanyRow => ({
  title: company.name ?? '',
  imageUrl: company.getIconImageUrl(36),
  selected: company.id === CompanyController.getConnectedCompanyId(),
  callBack: () => void switchTo(company.id),
});

async function switchTo(companyId: string) {
  trackTap('switch company', {companyId});
  await wait(500); // the sheet has to close before the loading overlay opens
  await MultiBrandController.switchCompanyBrand(companyId).catch(() => showAlert('failed to switch company'));
}

interface LinkPicker {
  page: string;
  /** The analytics events for opening the list and for copying a link. */
  names: [string, string];
  title: string;
  subject: string;
  analytics: {eventName: string; pageName: string};
  formsOf(company: NonRealmCompany): LinkedForm[];
  linkTo(company: NonRealmCompany, form: LinkedForm): string;
  notice: string;
}

function showLinkPicker({page, names, title, subject, analytics, formsOf, linkTo, notice}: LinkPicker) {
  const company = () => CompanyController.getConnectedCompany();
  trackTap(names[0], {page});
  const subtitle = `Copy a link to any of your ${subject}. Paste the link in an SMS or email to share it with a lead.`;
  return ActionSheetPresenter.showActionSheetOverlay(
    {screen: PrivateRoutes.LeadCapturePicker},
    {
      topBar: {title, subtitle},
      analytics,
      loadData: CompanyController.updateCurrentCompany,
      getData() {
        const current = company();
        return current ? formsOf(current) : [];
      },
      onSelect(form: LinkedForm) {
        const current = company();
        trackTap(names[1]);
        if (current) void ShareController.copyTextToClipboard(linkTo(current, form), notice);
      },
    },
  );
}
