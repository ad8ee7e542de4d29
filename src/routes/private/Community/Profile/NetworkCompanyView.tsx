/*
 * Shows the company behind a member: logo, name, website, social links, description and
 * membership. Each link goes through one function that tracks the tap and chooses between another
 * app and the built-in web view. Until the profile arrives, shimmering bars stand in for the
 * texts, and details that the profile lacks are left out.
 */
import {Image} from 'expo-image';
import {Pressable, StyleSheet, View} from 'react-native';
import {WebViewScreens} from '@/bridge/WebViewScreens';
import {Colors} from '@/constants/Colors';
import {toPicture} from '@/controllers/Community/memberFacts';
import {generateUrl, toUrlForBrowser} from '@/core/common/webAddress';
import {openExternalUrl} from '@/core/openExternalUrl';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import type {CommunityMember, CommunityProfile} from '@/model/entities/CommunityMember';
import {NonRealmCompanyManager} from '@/model/entities/NonRealmCompanyManager';
import {Icon} from '@/src/app/Components/images/Icon';
import {Shimmer} from '@/src/app/Components/motion/Shimmer';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {AccentBar} from './AccentBar';
import {displayUrl} from './profileTexts';

const LOGO = 48;

/**
 * The type serves three purposes: it is the analytics value, the accessibility label and the first
 * part of the icon's name. The key picks the address from the profile, so it must be a field of
 * it.
 */
const SOCIAL_LINKS = [
  {type: 'instagram', key: 'instagramUrl', domain: 'instagram.com', isForApp: false},
  {type: 'facebook', key: 'facebookUrl', domain: 'facebook.com', isForApp: false},
  {type: 'pinterest', key: 'pinterestUrl', domain: 'pinterest.com', isForApp: true},
] as const;

/**
 * Tracks first, so the tap counts whichever way the page opens.
 */
async function openPage(requestURL: string, type: string, isForApp: boolean) {
  QNAnalyticsController.newTrackWithProperties('action', 'go_to_sites', {page: 'profile', type});
  // When opening outside succeeds, the work is done; a false result falls through to the web view.
  // Links not meant for an app skip this attempt.
  if (isForApp && (await openExternalUrl(requestURL))) return;
  // Marked as unauthenticated because the page belongs to the member's company and not to this
  // service.
  await WebViewScreens.startWebModal({requestURL, isAuthenticatedRequest: false});
}

/**
 * For the connected member the logo comes from the company manager first, and from the profile if
 * that gives nothing. For others it comes from the profile straight away.
 */
function logoOf(user: CommunityMember | undefined, profile: CommunityProfile | undefined) {
  const self = UserStoreAccessors.getConnectedUserEntity();
  // While the user is still loading, its id is undefined and doesn't match, so the own logo isn't
  // shown too early.
  if (self?.defaultCompanyId && self.id === user?.id) {
    const own = NonRealmCompanyManager.instance.getById(self.defaultCompanyId)?.getIconImageUrl(LOGO);
    if (own) return own;
  }
  // The icon is preferred to the logo. If neither gives a picture, the chain below ends in
  // undefined and the grey frame stays empty.
  const picture = toPicture(profile?.companyIconImage ?? profile?.companyLogoImage);
  return picture?.width(LOGO).scale().fill().autoFormat().highDpr().toUrl();
}

interface NetworkCompanyViewProps {
  /** While the profile is missing, placeholders are shown instead of the texts. */
  user?: CommunityMember;
}

export function NetworkCompanyView({user}: NetworkCompanyViewProps) {
  const profile = user?.network;
  // The display form also decides whether a website exists for this view: if it's empty, the
  // company row can't be pressed and the visit button is missing.
  const website = displayUrl(profile?.websiteUrl);
  const logo = logoOf(user, profile);
  const brandColor = profile?.companyBrandColor;
  // Opens the address from the profile, not the shortened text on screen. Both the company row and
  // the visit button use it.
  const openWebsite = () => openPage(toUrlForBrowser(profile?.websiteUrl ?? ''), 'website', true);

  // Without a website the company row is disabled, has no link role and is taken out of the focus
  // order, so a screen reader doesn't announce a link that leads nowhere. The name and the website
  // line are read separately from the logo, whose label is empty because it is decoration.
  return (
    <View style={styles.section}>
      <Pressable
        accessible={!!website}
        accessibilityRole={website ? 'link' : undefined}
        tabIndex={website ? 0 : -1}
        disabled={!website}
        onPress={openWebsite}
        style={({pressed}) => [styles.company, pressed && styles.pressed]}
      >
        <View style={styles.frame}>
          <View style={styles.logo}>
            {logo ? <Image accessibilityLabel="" source={logo} contentFit="cover" style={styles.fill} /> : null}
          </View>
        </View>
        <View style={styles.fill}>
          {profile ? (
            <PaperText numberOfLines={2} style={[Typography.title20, styles.bold]}>
              {profile.companyName}
            </PaperText>
          ) : (
            <Shimmer width={157} />
          )}
          {website ? (
            <PaperText numberOfLines={1} style={[Typography.body14, styles.grey]}>
              {website}
            </PaperText>
          ) : null}
          {profile ? null : <Shimmer width={130} height={12} marginTop={8} />}
        </View>
      </Pressable>
      {website ? (
        <Pressable
          accessibilityRole="link"
          onPress={openWebsite}
          style={({pressed}) => [styles.visit, pressed && styles.pressed]}
        >
          <Icon name="globe" color={Colors.GREY._TWO} />
          <PaperText style={Typography.title14}>VISIT WEBSITE</PaperText>
        </Pressable>
      ) : null}

      <AccentBar color={brandColor} />
      <View style={styles.about}>
        {profile ? (
          <PaperText accessibilityRole="header" style={styles.title}>
            About
          </PaperText>
        ) : (
          <Shimmer width={120} />
        )}
        <View style={styles.links}>
          {SOCIAL_LINKS.map(({type, key, domain, isForApp}) => {
            // A network that the profile doesn't name gets no icon, so the row holds from none to
            // three links. The stored value is turned into a full URL with the domain at the time
            // of the press.
            const address = profile?.[key];
            if (!address) return null;
            return (
              <Pressable
                key={type}
                accessibilityRole="link"
                accessibilityLabel={type}
                onPress={() => openPage(generateUrl(address, domain), type, isForApp)}
                style={({pressed}) => [styles.link, pressed && styles.pressed]}
              >
                <Icon name={`${type}-mark`} color={Colors.GREY._TWO} />
              </Pressable>
            );
          })}
        </View>
      </View>
      {profile?.about ? <PaperText style={styles.text}>{profile.about}</PaperText> : null}

      {profile?.affiliationVdl ? (
        <>
          <AccentBar color={brandColor} />
          <PaperText style={[styles.title, styles.bold, styles.member]}>Verdelle Member</PaperText>
          <PaperText style={[styles.title, styles.chapter]}>{profile.affiliationVdlChapter}</PaperText>
        </>
      ) : null}
    </View>
  );
}

/**
 * The about row's minimum height equals the title's line height, so it doesn't grow when the title
 * replaces the shimmer. The negative margin moves the last 44-wide touch target past the edge,
 * which brings its centred icon nearer to the text margin.
 */
const styles = StyleSheet.create({
  section: {marginHorizontal: 14, marginTop: 20},
  company: {flexDirection: 'row', alignItems: 'center', gap: 12},
  frame: {padding: 3, backgroundColor: Colors.WHITE._ONE, boxShadow: '0 12px 24px rgba(0, 0, 0, 0.2)'},
  logo: {width: LOGO, height: LOGO, backgroundColor: Colors.GREY._ONE},
  fill: {flex: 1},
  bold: {fontWeight: 'bold'},
  grey: {color: Colors.GREY._TWO},
  visit: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 12, height: 44, marginTop: 10},
  pressed: {opacity: 0.6},
  about: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 29, marginTop: 16},
  links: {flexDirection: 'row', marginRight: -10},
  link: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  title: {...Typography.emphasis24, lineHeight: 29},
  text: {...Typography.body16, marginTop: 16, lineHeight: 26},
  member: {marginTop: 16},
  chapter: {marginTop: 4, fontWeight: 'normal'},
});
