import {FONTS} from '@/constants/AppConstants/FONTS';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {IS_ANDROID} from '@/platform/device';
import type {Options, TransitionOptions} from '@/platform/navigation/types';

/** On iPhones the screens use the system's own transitions. */
const fade = (from: number, to: number): TransitionOptions =>
  IS_ANDROID ? {waitForRender: true, alpha: {from, to, duration: 300}} : {waitForRender: true};

/** The options of every screen. Layouts and the static options of a screen override them. */
export const defaultOptions: Options = {
  window: {backgroundColor: 'black'},
  layout: {orientation: ['portrait']},
  statusBar: {
    style: 'dark',
    visible: true,
    drawBehind: IS_ANDROID ? undefined : false,
    backgroundColor: Colors.ANDROID.GREY._ONE,
  },
  topBar: {
    title: {
      fontSize: SCREEN.DESIGN.TITLE._FONT_SIZE,
      color: Colors.BLACK._TWO,
      fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD,
    },
    background: {color: Colors.WHITE._ONE, translucent: false, blur: false},
    scrollEdgeAppearance: {active: true, noBorder: true},
  },
  modalPresentationStyle: 'fullScreen',
  bottomTabs: IS_ANDROID
    ? {shadow: {color: '#000000', radius: 8, opacity: 0.05}}
    : {borderColor: '#000000', borderWidth: 0.1},
  bottomTab: {
    badgeColor: Colors._QUILLNEST_RED,
    iconColor: Colors.GREY._TWO,
    selectedIconColor: Colors._QUILLNEST,
    textColor: Colors.GREY._TWO,
    selectedTextColor: Colors._QUILLNEST,
    fontFamily: FONTS.PROXIMA_NOVA._REGULAR,
    fontSize: 12,
  },
  animations: {
    push: fade(0, 1),
    pop: fade(1, 0),
    setRoot: {waitForRender: false},
    setStackRoot: {waitForRender: true},
    showModal: {waitForRender: !IS_ANDROID},
    dismissModal: fade(1, 0),
  },
};
