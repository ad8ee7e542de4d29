/*
 * Shows the connected member's own profile, with an edit and a share button in the navigation bar.
 * Data comes from the profile hook and is passed on to the shared profile layout, which reports
 * back how far its header has collapsed. That share sets the opacity of the share button through
 * the native navigation options, outside React's rendering.
 */
import {observer} from 'mobx-react-lite';
import {useEffect, useRef} from 'react';
import {APPSEE_PAGES} from '@/constants/AppConstants/APPSEE_PAGES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {openEditProfileScreen} from '@/controllers/Profile/openEditProfileScreen';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {Navigation} from '@/navigation/Navigation';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useIsScreenVisible} from '@/src/app/Components/screens/useIsScreenVisible';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {MemberProfile} from './MemberProfile';
import type {ProfileProps} from './NetworkProfileView';
import {useMemberProfile} from './useMemberProfile';

const {_CLOSE, _SHARE, ME} = Screens.DISCOVER.PROFILE;
const page = 'my_profile';
const testID = 'e2e_rules';

/** While the header collapses, the share button fades out. The edit button stays visible. */
const buttonsAt = (alpha: number) => [
  {id: ME._EDIT, icon: ICON_IMAGE.NAV_BAR._PENCIL, color: Colors.WHITE._ONE, testID},
  {id: _SHARE, icon: ICON_IMAGE.NAV_BAR._SHARE, color: `rgba(255,255,255,${alpha})`, testID},
];

export const MeProfileView = observer(function MeProfileView({componentId, data}: ProfileProps) {
  const profile = useMemberProfile(data.userId, page);
  const isVisible = useIsScreenVisible(componentId);
  // The opacity last sent to the bar. A ref is enough, since nothing that React renders depends on
  // it.
  const shownAlpha = useRef(1);

  // The callbacks use close before it is assigned, which works because they run later, after this
  // call has returned.
  const [close] = useNavigationScreen(
    componentId,
    {pageName: 'Me Profile View'},
    () => close(),
    button => {
      if (button === _CLOSE) close();
      if (button === _SHARE) void profile.share();
      // Whatever comes after this line belongs to the edit button alone.
      if (button !== ME._EDIT) return;
      QNAnalyticsController.newTrackWithProperties('tap', 'edit_profile', {page});
      void openEditProfileScreen();
    },
  );
  // An edit made elsewhere reaches this screen through the event, which loads the profile again.
  useAppEvent(EVENT.PROFILE._CONNECTED_USER_UPDATED, profile.reload);

  // Follows visibility rather than mounting, so coming back to the screen counts as another view.
  useEffect(() => {
    if (!isVisible) return;
    QNAnalyticsController.newTrackWithProperties('load', page, {page});
    QNAnalyticsController.startScreen(APPSEE_PAGES._PROFILE_SCREEN);
  }, [isVisible]);

  // Rounding to tenths limits the native updates during a scroll to eleven possible values. At
  // 0.42 collapsed the opacity is 0.6, and at 0.44 it is still 0.6, so the second call does
  // nothing.
  const fadeShare = (gone: number) => {
    const alpha = Math.round((1 - gone) * 10) / 10;
    if (alpha === shownAlpha.current) return;
    shownAlpha.current = alpha;
    // Both buttons are sent, although just one changes, because the option holds the whole list.
    Navigation.mergeOptions(componentId, {topBar: {rightButtons: buttonsAt(alpha)}});
  };

  return <MemberProfile {...profile} onCollapse={fadeShare} />;
});
