/*
 * Supplies the handlers that open the social pages outside the app.
 */
import {openExternalDeepLinkWrapper, openExternalLink} from '@/controllers/App/outsideLinks';
import {WEB_ROUTES} from '@/core/WebRoutes';
import {IS_IPHONE} from '@/platform/device';

const {
  extQNFacebookCommunityDeepLinkIOS,
  extQNFacebookCommunityDeepLinkAndroid,
  extQNFacebookCommunity,
  extQNTwitter,
  extQNInstagram,
} = WEB_ROUTES;

export const useSettingsSocialViewController = () => ({
  onFacebookTap() {
    // The app link depends on the platform; the web address is passed along with it in both cases.
    const appLink = IS_IPHONE ? extQNFacebookCommunityDeepLinkIOS : extQNFacebookCommunityDeepLinkAndroid;
    void openExternalDeepLinkWrapper(appLink, extQNFacebookCommunity, false, 'FB');
  },
  onTwitterTap: () => void openExternalLink(extQNTwitter, 'Twitter'),
  onInstagramTap: () => void openExternalLink(extQNInstagram, 'Instagram'),
});
