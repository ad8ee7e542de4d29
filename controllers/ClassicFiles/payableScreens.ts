/*
 * Opens the screens and boxes in which a proposal or an invoice is priced, planned and paid. The
 * functions look up the kind of file in FILE_KINDS, whose prefix completes most of the route names
 * and whose ids go to the close, back and create buttons. Screens that start from a file are
 * opened as modals, follow-up screens go through `push` onto the stack of the given componentId,
 * and small dialogs appear as light boxes. A screen receives its input as one `data` object, in
 * which functions hand over model objects or carry the member's choice back to the caller.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {getInvoiceContentText, ordinalSuffixOf} from '@/core/common/counts';
import {formatPriceWithCurrency} from '@/core/common/money';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmPackageService} from '@/model/entities/NonRealmPackageService';
import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import type {ScreenLayout} from '@/navigation/ScreenProps';
import type {ButtonOptions, Options, TitleOptions} from '@/platform/navigation/types';
import {FILE_KINDS} from './fileKinds';
import type {DueDate, ProjectDates} from './PaymentController';
import type {DueDateChoice, SmartDate} from './paymentRules';
import type {ItemPlace} from './WorkspaceFileService';

/**
 * Also the keys by which FILE_KINDS is read here, so a new kind needs an entry there as well.
 */
export type PayableType = 'proposal' | 'invoice';

/**
 * Pass only proposals and invoices. The cast is not checked at run time, and for a type without an
 * entry the callers would throw as soon as they read the prefix.
 */
const kindOf = (file: NonRealmWorkspaceFile) => FILE_KINDS[file.type as PayableType];

/**
 * Spread this before the other options. The spread is shallow, so a later `layout` key would
 * replace the colour instead of being merged with it.
 */
const page = (color: string): Options => ({layout: {componentBackgroundColor: color}});

/** A title that shows "All changes autosaved" below it after each change. */
const titleThatTells = (title: string): TitleOptions => ({
  component: {name: PublicRoutes.NavBarDynamicTitleBar, alignment: 'center', passProps: {title}},
});

/**
 * Shared by the payment plan and the item list. The add button is there only if the file can be
 * edited when the options are built, since canEdit() is asked once and not again while the screen
 * is open.
 */
const listOptions = (
  file: NonRealmWorkspaceFile,
  title: string,
  create: Pick<ButtonOptions, 'id' | 'accessibilityLabel'>,
): Options => ({
  ...page(Colors.WHITE._THREE),
  modalPresentationStyle: 'fullScreen',
  topBar: {
    elevation: 0,
    noBorder: true,
    title: titleThatTells(title),
    rightButtons: file.canEdit() ? [{...create, icon: ICON_IMAGE.NAV_BAR._PLUS, color: Colors.BLUE._THREE}] : [],
  },
});

/**
 * Needs no create button, so it doesn't use listOptions. `getFile` returns the object that was
 * passed in and doesn't look the file up again by its id.
 */
export function openViewGrandTotal(file: NonRealmWorkspaceFile) {
  const {prefix, screens} = kindOf(file);
  return openModal({
    name: PrivateRoutes[`${prefix}GrandTotal`],
    passProps: {data: {getFile: () => file}},
    closeId: screens.GRAND_TOTAL._CLOSE,
    options: {
      ...page(Colors.WHITE._ONE),
      modalPresentationStyle: 'fullScreen',
      topBar: {elevation: 0, noBorder: true, title: titleThatTells('Grand Total')},
    },
  });
}

/**
 * Only `workspaceId` is used up here. The other two fields go on to the screen unchanged.
 */
interface PlanView {
  /** The project from whose dates the due dates are calculated. */
  workspaceId?: string;
  initialScrollIndex?: number;
  addItemOnOpen?: boolean;
}

/**
 * The default lets callers pass the file alone. Taking `workspaceId` out of the rest keeps it out
 * of the screen's data, which gets the calculated dates instead.
 */
export function openViewPaymentPlan(file: NonRealmWorkspaceFile, {workspaceId, ...view}: PlanView = {}) {
  const {prefix, screens} = kindOf(file);
  const project = workspaceId ? WorkspaceController.getWorkspaceById(workspaceId) : undefined;
  const now = new Date();
  // Without an id, or if no project is found for it, start and mid are both the moment of opening,
  // so the screen still gets a complete pair. The fallback depends on the project being found and
  // not on its having a date: whatever its getters return is passed on as it is.
  const projectDates: ProjectDates = project
    ? {start: project.getEventDate(), mid: project.getMidwayEventDate()}
    : {start: now, mid: now};
  return openModal({
    name: PrivateRoutes[`${prefix}PaymentPlan`],
    passProps: {data: {...view, projectDates, getFile: () => file}},
    closeId: screens.PAYMENT_PLAN._CLOSE,
    options: listOptions(file, 'Payment Plan', {id: screens.PAYMENT_PLAN._CREATE, accessibilityLabel: 'Add a payment'}),
  });
}

export function openItemList(file: NonRealmWorkspaceFile) {
  const {prefix, screens} = kindOf(file);
  // A plain text made from the counts at the time of opening. Adding an item later doesn't change
  // it from here.
  const title = getInvoiceContentText(file.getNumberOfPackages(), file.getTotalNumberOfItems());
  return openModal({
    name: PrivateRoutes[`${prefix}ItemList`],
    passProps: {data: {getFile: () => file}},
    closeId: screens.ITEM_LIST._CLOSE,
    options: listOptions(file, title, {id: screens.ITEM_LIST._CREATE, accessibilityLabel: 'Add an item'}),
  });
}

/**
 * Differs from the other modals: it is a page sheet with a light status bar, and its plain title
 * goes to openModal directly, so it doesn't use the title component that tells about autosaving.
 */
export function openPaymentAndExpirationSettings(file: NonRealmWorkspaceFile) {
  const {prefix, screens} = kindOf(file);
  return openModal({
    name: PrivateRoutes[`${prefix}PaymentAndExpiration`],
    passProps: {data: {getFile: () => file}},
    title: 'Payment & expiration settings',
    closeId: screens.PAYMENT_AND_EXPIRATION._CLOSE,
    options: {
      ...page(Colors.WHITE._THREE),
      modalPresentationStyle: 'pageSheet',
      statusBar: DESIGN.STATUS_BAR._LIGHT,
      topBar: {elevation: 0, noBorder: true, background: {color: Colors.WHITE._THREE}},
    },
  });
}

/**
 * What differs between the pushed screens; `push` fills in the rest. `backId` is the id of the
 * left button, by which a press on it can be recognised.
 */
interface PushedScreen {
  name: string;
  data: object;
  backId: string;
  title?: string;
  /**
   * Colours both the page and the top bar, white if left out. It also decides between the light
   * and the dark look.
   */
  background?: string;
  hasBorder?: boolean;
}

/**
 * Builds the layout that the pushed screens share. Page and top bar get the same colour, so they
 * run into each other unless `hasBorder` asks for a line and an elevation of 1.
 */
function push(componentId: string, {name, data, backId, title = '', background, hasBorder}: PushedScreen) {
  // Only this exact black counts as dark and gets the dark status bar and a white back arrow. Any
  // other dark colour would be treated as light, with a grey arrow.
  const isDark = background === Colors.BLACK._ONE;
  const color = background ?? Colors.WHITE._ONE;
  const component = {
    name,
    passProps: {data},
    options: {
      ...page(color),
      statusBar: isDark ? DESIGN.STATUS_BAR._DARK : DESIGN.STATUS_BAR._LIGHT,
      topBar: {
        visible: true,
        elevation: hasBorder ? 1 : 0,
        noBorder: !hasBorder,
        background: {color},
        title: {text: title, ...DESIGN._TITLE},
        leftButtons: [
          {id: backId, icon: ICON_IMAGE.NAV_BAR._BACK, color: isDark ? Colors.WHITE._ONE : Colors.GREY._TWO},
        ],
      },
    },
  } as ScreenLayout;
  return NavigationAdapter.push(componentId, {component});
}

export interface PaymentDateData {
  dateData: DueDate;
  /**
   * The same pair that openViewPaymentPlan works out, for dates that depend on the project.
   */
  projectDates: ProjectDates;
  /** The position of the payment in the plan, starting at 1. */
  index: number;
  /**
   * Gets the choice in the form that dateRule in paymentRules accepts. Nothing is saved here; that
   * is up to the caller.
   */
  onDateChosen(choice: DueDateChoice): void;
}

/**
 * Takes the type instead of a file because only the route, the button id and the screen's `type`
 * depend on it. It sets no title, so the top bar shows an empty one.
 */
export const openViewPaymentDate = (componentId: string, type: PayableType, data: PaymentDateData) =>
  push(componentId, {
    name: PrivateRoutes[`${FILE_KINDS[type].prefix}PaymentDate`],
    data: {type, ...data},
    backId: FILE_KINDS[type].screens.PAYMENT_PLAN.DATE._BACK,
  });

/** `onCreate` gets a function that adds the chosen package or item to the file. */
export const openAddItem = (
  componentId: string,
  file: NonRealmWorkspaceFile,
  onCreate: (create: () => Promise<NonRealmWorkspaceFile>) => void,
) =>
  push(componentId, {
    name: PrivateRoutes[`${kindOf(file).prefix}AddItem`],
    data: {onCreate, fileId: file.id},
    backId: kindOf(file).screens.ITEM_ADD._BACK,
    title: `Add item or pkg to ${file.type}`,
    background: Colors.WHITE._THREE,
  });

interface ServiceImageData {
  /**
   * A function, so the screen can ask for the item again whenever it needs it instead of holding
   * on to one object.
   */
  getItem(): NonRealmPackageService;
  place: ItemPlace;
}

/**
 * The black background makes `push` switch to the dark status bar and the white arrow.
 */
export const openServiceImageFullView = (componentId: string, type: PayableType, data: ServiceImageData) =>
  push(componentId, {
    name: PrivateRoutes[`${FILE_KINDS[type].prefix}ServiceImageFull`],
    data,
    backId: FILE_KINDS[type].screens.ITEM_LIST.IMAGE._BACK,
    background: Colors.BLACK._ONE,
  });

/**
 * `index` goes into the title without adding 1, so it must start at 1, as in PaymentDateData. The
 * title is made once, from the total asked at the time of opening.
 */
export const openMarkAsPaidView = (
  componentId: string,
  file: NonRealmWorkspaceFile,
  payment: NonRealmPayment,
  index: number,
) =>
  push(componentId, {
    name: PrivateRoutes[`${kindOf(file).prefix}MarkAsPaid`],
    data: {payment: () => payment, fileId: file.id, index},
    backId: kindOf(file).screens.PAYMENT_PLAN.MARK_AS_PAID._BACK,
    title: `${ordinalSuffixOf(index)} payment for ${formatPriceWithCurrency(payment.getAskedTotal())}`,
    hasBorder: true,
  });

/**
 * A tap beside the box closes it. For the smart date this means leaving without a choice, as no
 * handler for closing is passed along.
 */
const box = {tapBackgroundToDismiss: true};
const fading = {animateIn: 'fadeIn', animateOut: 'fadeOut'};

/**
 * Takes a finished title from the caller, and the payment as a function that returns the given
 * object.
 */
export const showReceipt = (type: PayableType, payment: NonRealmPayment, title: string) =>
  NavigationAdapter.showLightBox(
    {
      screen: PrivateRoutes[`${FILE_KINDS[type].prefix}PaymentReceipt`],
      passProps: {data: {type, payment: () => payment, title}},
      style: box,
    },
    fading,
  );

/**
 * Starts from `smartDate` and reports the new one through `onSubmit`; this function keeps and
 * saves nothing itself.
 */
export const showSmartTimeLightBox = (
  type: PayableType,
  smartDate: SmartDate,
  onSubmit: (smartDate: SmartDate) => void,
) =>
  NavigationAdapter.showLightBox(
    {
      screen: PrivateRoutes[`${FILE_KINDS[type].prefix}SmartTime`],
      passProps: {data: {type, smartDate, onSubmit}},
      style: box,
    },
    fading,
  );

/**
 * Only proposals have this screen here, so the route is fixed and no type is passed. Unlike the
 * other file screens, it gets ids and has to find the file itself.
 */
export const openProposalContract = (componentId: string, data: {fileId: string; workspaceId: string}) =>
  push(componentId, {
    name: PrivateRoutes.ProposalContract,
    data,
    backId: FILE_KINDS.proposal.screens.CONTRACT._BACK,
    title: 'Contract',
    hasBorder: true,
  });
