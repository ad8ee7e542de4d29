import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {VIEW} from '@/constants/AppConstants/VIEW';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import type {Opportunity} from '@/model/entities/Opportunity';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import type {DataOf, RouteName, ScreenProps} from '@/navigation/ScreenProps';
import {screenLayout} from '@/navigation/screenLayout';
import type {ButtonOptions, Options} from '@/platform/navigation/types';

const {NAV_BAR} = ICON_IMAGE;
const {CHOOSE_ISO_TYPE, DEFINE_ISO, ISO_MORE_DETAILS, ISO, SELECT_VENDOR_TYPE} = Screens.COMMUNITY;

const button = (id: string, icon: string, color: string = Colors.GREY._TWO): ButtonOptions => ({
  id,
  icon,
  color,
  testID: 'e2e_rules',
});

const barOf = (title: string, left: ButtonOptions, rightButtons: ButtonOptions[] = []): Options => ({
  layout: {backgroundColor: Colors.WHITE._ONE},
  topBar: {
    visible: true,
    drawBehind: false,
    noBorder: true,
    elevation: 0,
    title: {text: title, ...DESIGN._TITLE},
    leftButtons: [left],
    rightButtons,
  },
});
const noBar: Options = {layout: {backgroundColor: Colors.WHITE._ONE}, topBar: {visible: false}};

function open<Name extends RouteName>(name: Name, options: Options, passProps: ScreenProps[Name], onto?: string) {
  const component = screenLayout(name, passProps, options);
  return onto
    ? NavigationAdapter.push(onto, {component})
    : NavigationAdapter.showModal({stack: {children: [{component}]}});
}

/** The number of characters left and the "Next" button. The button doesn't move when the number appears. */
export const getCreateIsoButtons = (enabled: boolean): ButtonOptions[] => [
  {
    id: 'changingText',
    component: {
      name: PublicRoutes.DynamicColorText,
      passProps: {
        event: EVENT.COMMUNITY._CREATE_ISO_TEXT_CHANGED,
        limiters: {
          maxLength: VIEW.ISO._MAX_CHARACTERS_LENGTH,
          becomeVisible: VIEW.ISO._BECOME_VISIBLE,
          redZone: VIEW.ISO._GO_RED_LENGTH,
        },
        colors: {goodColor: Colors.GREY._NINE, badColor: Colors._QUILLNEST_RED},
      },
    },
  },
  {
    ...button(DEFINE_ISO._NEXT, NAV_BAR._NEXT, enabled ? Colors._QUILLNEST : Colors._QUILLNEST_OPACITY_3),
    enabled,
    accessibilityLabel: 'Next',
  },
];

export const createOpportunity = () =>
  open(
    PrivateRoutes.ChooseISOType,
    {
      ...barOf('Select Opportunity Type', button(CHOOSE_ISO_TYPE._CLOSE, NAV_BAR._CLOSE)),
      modalPresentationStyle: 'fullScreen',
    },
    {},
  );

type Headline = ScreenProps[typeof PrivateRoutes.DefineISO];

export const writeHeadline = (componentId: string, passProps: Headline) =>
  open(
    PrivateRoutes.DefineISO,
    barOf('Looking for', button(DEFINE_ISO._BACK, NAV_BAR._BACK), getCreateIsoButtons(false)),
    passProps,
    componentId,
  );

export const editPost = (opp: Opportunity) =>
  open(
    PrivateRoutes.DefineISO,
    barOf('Looking for', button(DEFINE_ISO._CLOSE, NAV_BAR._CLOSE), getCreateIsoButtons(true)),
    {data: {opp}, isPostEditable: false},
  );

export const addMoreDetailsToIso = (
  componentId: string,
  data: DataOf<typeof PrivateRoutes.MoreDetailsISO>,
  isEdit: boolean,
) =>
  open(
    PrivateRoutes.MoreDetailsISO,
    barOf('More details', button(ISO_MORE_DETAILS._BACK, NAV_BAR._BACK), [
      {
        ...button(ISO_MORE_DETAILS._SAVE, isEdit ? NAV_BAR._SAVE : NAV_BAR._POST, Colors._QUILLNEST),
        accessibilityLabel: isEdit ? 'Save' : 'Post',
      },
    ]),
    {data},
    componentId,
  );

/** The screen emits the choice as an event. */
export const openSelectedVendorType = (passProps: ScreenProps[typeof PrivateRoutes.SelectVendorType]) =>
  open(PrivateRoutes.SelectVendorType, noBar, passProps);

export const BusinessTypeViewController = {
  push: (componentId: string, title: string, passProps: ScreenProps[typeof PrivateRoutes.SelectVendorType]) =>
    open(
      PrivateRoutes.SelectVendorType,
      barOf(title, button(SELECT_VENDOR_TYPE._BACK, NAV_BAR._BACK)),
      passProps,
      componentId,
    ),
};

export const openMyPosts = () =>
  open(PrivateRoutes.MyPostsContainer, barOf('My Posts', button(ISO.MY_POSTS._CLOSE, NAV_BAR._CLOSE)), {});

/** Lets the member choose the local group of the community in their city. */
export const selectVdlChapter = (componentId: string, data: DataOf<typeof PrivateRoutes.SelectVdlChapter>) =>
  open(
    PrivateRoutes.SelectVdlChapter,
    barOf('Select chapter', button(EVENT.VDL.SELECT_CHAPTER._CLOSE, NAV_BAR._BACK)),
    {data},
    componentId,
  );
