import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {NavigationAdapter} from './NavigationAdapter';

interface EditScreen {
  name: string;
  title: string;
  backId: string;
  saveId: string;
  backgroundColor?: string;
}

/** A modal form with a way back on the left and SAVE on the right. */
export function openEditScreen({name, title, backId, saveId, backgroundColor = Colors.WHITE._THREE}: EditScreen) {
  const options = {
    modalPresentationStyle: 'pageSheet' as const,
    layout: {componentBackgroundColor: backgroundColor},
    animations: {showModal: {waitForRender: true}},
    topBar: {
      visible: true,
      animate: false,
      noBorder: true,
      elevation: 0,
      title: {text: title, ...DESIGN._TITLE},
      leftButtons: [{id: backId, icon: ICON_IMAGE.NAV_BAR._CLOSE, color: Colors.GREY._TWO}],
      rightButtons: [{id: saveId, text: 'SAVE', color: Colors.BLUE._THREE, fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD}],
    },
  };
  return NavigationAdapter.showModal({stack: {children: [{component: {name, passProps: {data: {}}, options}}]}});
}
