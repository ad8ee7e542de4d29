/*
 * Connects another member's profile to its screen: the hook loads the data, the shared layout
 * shows it, and the navigation buttons close the screen or share the profile. Unlike the own
 * profile, it passes no collapse callback, so the bar's buttons don't change while scrolling.
 */
import {observer} from 'mobx-react-lite';
import {Screens} from '@/constants/Screens';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {MemberProfile} from './MemberProfile';
import {useMemberProfile} from './useMemberProfile';

/**
 * Also used by the screen for the member's own profile, so a change here affects both.
 */
export interface ProfileProps {
  componentId: string;
  data: {userId: string};
}

const {_CLOSE, _SHARE} = Screens.DISCOVER.PROFILE;

/** The profile of another member of the community. */
export const NetworkProfileView = observer(function NetworkProfileView({componentId, data}: ProfileProps) {
  const profile = useMemberProfile(data.userId, 'profile');
  // The second function can name close before the hook has returned it, since it runs later, when
  // closing is requested.
  const [close] = useNavigationScreen(
    componentId,
    {},
    () => close(),
    button => {
      if (button === _CLOSE) close();
      if (button === _SHARE) void profile.share();
    },
  );
  useOnMount(() => QNAnalyticsController.startScreen('Network Profile View'));

  return <MemberProfile {...profile} />;
});
