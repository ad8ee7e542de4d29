/*
 * Holds the state and actions of the referral screen: the member's referral link, the busy flags
 * and the handlers for sharing, help, terms and closing. The link is fetched on mount and kept in
 * state. Sharing uses that link, or fetches again if the first attempt found none. Closing and
 * sharing are both tracked together with the source that opened the screen.
 */
import {useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {URLS} from '@/constants/AppConstants/URLS';
import {Screens} from '@/constants/Screens';
import type {ShowReferralSource} from '@/constants/ShowReferralSource';
import {fetchCampaign, type ReferralLinkData} from '@/controllers/Referral/fetchCampaign';
import {ReferralActions, trackReferral} from '@/controllers/Referral/ReferralActions';
import {IntercomController} from '@/core/IntercomController';
import {Log} from '@/core/Log';
import {openExternalUrl} from '@/core/openExternalUrl';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

const HELP_ARTICLE = '2209197';

export function useReferralViewController({componentId, source}: {componentId: string; source: ShowReferralSource}) {
  const [campaign, setCampaign] = useState<ReferralLinkData>();
  const [isLoading, setLoading] = useState(true);
  const [isAsking, setAsking] = useState(false);

  // Stores the result and also returns it. A caller cannot read the new value from campaign,
  // because that variable keeps the value of its own render until the next one.
  const load = async () => {
    const found = await fetchCampaign();
    setCampaign(found);
    return found;
  };
  // The void makes the callback return undefined instead of a promise. The loading flag drops
  // after the fetch even when no campaign was found, so the screen must cope with an undefined
  // campaign.
  useOnMount(() => void load().then(() => setLoading(false)));

  const closeScreen = () => {
    trackReferral(ANALYTICS_EVENT_NAMES._DISMISS, 'referral_page_closed', source);
    NavigationAdapter.dismissModal(componentId, 'Referral');
  };
  // closeScreen is handed over directly and also reached through the close button's id, so both
  // paths send the same event and dismiss the same modal.
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'referral', pageName: 'referral', props: {source}},
    closeScreen,
    buttonId => buttonId === Screens.TABS.ME.REFERRAL._CLOSE && closeScreen(),
  );

  return {
    campaign,
    isLoading,
    isAsking,
    // The asking flag stays true through a repeated fetch and the sharing itself, since both are
    // awaited. The event is sent before the link is known, so it counts taps and not completed
    // shares.
    async referAFriend() {
      trackReferral(ANALYTICS_EVENT_NAMES._ACTION, 'referral_refer_a_friend', source);
      setAsking(true);
      // A link from the mount fetch is reused without another request. Only null or undefined
      // leads to a second load, whose return value is used directly.
      const link = campaign ?? (await load());
      if (link) await ReferralActions.shareReferralLink(componentId, link, source);
      else notices.error('Your referral link could not be loaded');
      setAsking(false);
    },
    openSeeHowMuch: () => void IntercomController.instance.displayArticle(HELP_ARTICLE),
    // A falsy result from openExternalUrl is written to the log, and the member sees no notice.
    async openTerms() {
      if (!(await openExternalUrl(URLS._REFERRAL_TOS))) Log.log('referrals openTerms error: ', URLS._REFERRAL_TOS);
    },
  };
}
