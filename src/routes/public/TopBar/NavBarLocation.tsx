import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import type {postPlace} from '@/core/places';
import {NavBarTitle} from './NavBarTitle';

type Address = Partial<ReturnType<typeof postPlace>>;

/** Over the community's feed: the city that the posts come from. */
export const NavBarLocation = ({data}: {data?: {address?: Address | null}}) => (
  <NavBarTitle
    text={(data?.address?.name || 'Choose').split(',')[0]}
    onPress={() => void AppEventBus.asyncEmit(EVENT.COMMUNITY._TELEPORT)}
  />
);
