/*
 * Shows the chosen city as a title, and sends the _TELEPORT event when tapped. The city starts
 * from the props and afterwards follows the location event.
 */
import {useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import type {postPlace} from '@/core/places';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {NavBarTitle} from './NavBarTitle';

type Address = Partial<ReturnType<typeof postPlace>>;

/** The title of the community's feed: the city that the posts come from. */
export function NavBarLocation({data}: {data?: {address?: Address | null}}) {
  const [name, setName] = useState(data?.address?.name);
  useAppEvent(
    EVENT.COMMUNITY._USER_LOCATION_HAS_BEEN_CHANGED,
    news => news?.rawLocation && setName(news.rawLocation.city),
  );

  // Only the part before the first comma is shown: “Paris, France” becomes “Paris”. A missing or
  // empty name becomes “Choose”.
  return (
    <NavBarTitle
      text={(name || 'Choose').split(',')[0]}
      accessibilityHint="Changes the city"
      onPress={() => void AppEventBus.asyncEmit(EVENT.COMMUNITY._TELEPORT)}
    />
  );
}
