import {debounce} from 'es-toolkit/function/debounce';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {ComponentLayout} from '@/platform/navigation/types';

/** What the search for people hands over. Without an e-mail address it is a text that matches no contact. */
export interface ContactHit {
  email?: string;
  term?: string;
  orig?: {
    clientId?: string;
    vendorId?: string;
    systemUserType?: string;
    company?: {companyName?: string; companyType?: string};
  };
}

export type ParticipantKind = 'Client' | 'Collaborator';

interface AttachUser {
  workspaceId: string;
  /** The title. */
  text: string;
  type?: ParticipantKind;
  onSkip?(): void;
}

interface PushAttachUser {
  componentId: string;
  title: string;
  onSuccess(contact: object): void;
  onSkip?(): void;
}

const MS_OF_A_BURST = 500;

const track = (action: string, properties: Record<string, unknown>) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, properties);

function attachScreen(title: string, data: {onSkip?(): void; [field: string]: unknown}, isPushed: boolean) {
  track('add_ws_participant', {page: 'in_app_mixpanel_msg'});
  const {_CLOSE, _BACK, _SKIP} = Screens.NEW.USER.ATTACH;
  const component: ComponentLayout = {
    name: PrivateRoutes.AttachUser,
    passProps: {data},
    options: {
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      topBar: {
        visible: true,
        noBorder: true,
        elevation: 0,
        title: {text: title, ...DESIGN._TITLE},
        leftButtons: [
          {
            id: isPushed ? _BACK : _CLOSE,
            testID: 'e2e_rules',
            icon: isPushed ? ICON_IMAGE.NAV_BAR._BACK : ICON_IMAGE.NAV_BAR._CLOSE,
            color: Colors.GREY._TWO,
          },
        ],
        rightButtons: data.onSkip ? [{id: _SKIP, text: 'SKIP', testID: 'e2e_rules', color: Colors.BLUE._THREE}] : [],
      },
    },
  };
  return component;
}
