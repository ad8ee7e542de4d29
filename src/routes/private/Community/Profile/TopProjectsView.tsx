/*
 * Draws the top of a profile: a darkened project photo with the face, name, occupation, connection
 * badge and connections over it. As the scroll offset grows, the header slides up until a bar
 * remains, while its details fade out and a layer with the name fades in. The movement and the
 * fades follow the same offset, which the parent's list supplies, so no render is needed for each
 * scroll step. Missing data shows as shimmering bars.
 */
import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {COMPONENTS} from '@/constants/AppConstants/COMPONENTS';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {CONNECTION_STATUS} from '@/constants/DomainConstants/CONNECTION_STATUS';
import {toPicture} from '@/controllers/Community/memberFacts';
import type {CommunityMember} from '@/model/entities/CommunityMember';
import type {NetworkProject} from '@/model/entities/NetworkProject';
import {IS_IPHONE} from '@/platform/device';
import {FollowingView} from '@/platform/scrollOffset';
import type {ScrollOffset} from '@/platform/scrollOffset/types';
import {CommunityUserImage} from '@/src/app/Components/images/CommunityUserImage';
import {Icon} from '@/src/app/Components/images/Icon';
import {PhotoOverlay} from '@/src/app/Components/images/PhotoOverlay';
import {UsersImageStackView} from '@/src/app/Components/images/UsersImageStackView';
import {Shimmer} from '@/src/app/Components/motion/Shimmer';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {connectionsText, occupationAndPlace} from './profileTexts';

/**
 * The minimum height has to be smaller than the maximum, as the scroll ranges are computed from
 * the difference.
 */
interface TopProjectsViewProps {
  maxHeight: number;
  minHeight: number;
  scrollY: ScrollOffset;
  user?: CommunityMember;
  connectionStatus?: string;
  /** The first image of this project is the background of the header. */
  project?: NetworkProject;
  /** Missing while the connections are loading. */
  connections?: readonly CommunityMember[];
}

const BLACK = '#000000';
/**
 * A status without an entry gives undefined, and then no badge is drawn.
 */
const BADGES: Record<string, {label: string; icon: string; opacity: number} | undefined> = {
  [CONNECTION_STATUS._CONNECTED]: {label: 'CONNECTED', icon: 'connected-16', opacity: 1},
  [CONNECTION_STATUS._REQUESTED]: {label: 'PENDING', icon: 'clock-16', opacity: 0.6},
};

/**
 * Both addresses are undefined when the project has no first image, and the header then shows its
 * navy background. The small blurred version is used twice: as the placeholder while the full
 * picture loads and as the background of the collapsed bar.
 */
function backgroundOf(project: NetworkProject | undefined, height: number) {
  // A function, so that each of the two chains asks for its own picture to start from.
  const image = () => toPicture(project?.assets[0]);
  return {
    preview: image()?.width(100).scale().blur(300).colorOverlay(55, BLACK).toUrl(),
    full: image()?.width(SCREEN._WIDTH).height(height).fill().autoFormat().highDpr().colorOverlay(55, BLACK).toUrl(),
  };
}

/** The header of a member's profile. While the member scrolls, it collapses to a bar with the name. */
export function TopProjectsView({
  maxHeight,
  minHeight,
  scrollY,
  user,
  connectionStatus = '',
  project,
  connections,
}: TopProjectsViewProps) {
  const distance = maxHeight - minHeight;
  // The fades end at five sixths of the way, before the header stops. With heights of 380 and 80,
  // for example, the distance is 300 and the fades are complete at 250.
  const places = [0, (distance * 5) / 6];
  const {preview, full} = backgroundOf(project, maxHeight);
  const profile = user?.network;
  const badge = BADGES[connectionStatus];

  // The outer view moves up by exactly the scrolled distance and then stays, which leaves its
  // lowest strip, as high as the minimum, on screen. The order of the children matters: the
  // collapsed layer comes after the face and the badge and covers them as it becomes opaque, so
  // they need no fade. The connections are drawn over that layer and have to fade out themselves.
  // The collapsed name is hidden from screen readers because it repeats the name above.
  return (
    <FollowingView
      offset={scrollY}
      translateY={[
        [0, distance],
        [0, -distance],
      ]}
      style={[styles.header, {height: maxHeight}]}
    >
      {full ? (
        <Image
          accessibilityLabel=""
          source={full}
          placeholder={preview}
          placeholderContentFit="cover"
          contentFit="cover"
          transition={300}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {full ? <PhotoOverlay /> : null}

      <CommunityUserImage user={user} imageWidth={FACE} isNoBorder containerStyle={styles.face} />
      <FollowingView offset={scrollY} opacity={[places, [1, 0]]} style={styles.texts}>
        {profile ? (
          <PaperText accessibilityRole="header" numberOfLines={1} style={styles.name}>
            {profile.fullName}
          </PaperText>
        ) : (
          <Shimmer width={240} marginTop={17} backgroundColor={BAR} />
        )}
        {profile ? (
          <PaperText numberOfLines={1} style={styles.place}>
            {occupationAndPlace(profile)}
          </PaperText>
        ) : (
          <Shimmer width={270} marginTop={13} backgroundColor={BAR} />
        )}
      </FollowingView>
      {badge ? (
        <View style={styles.badge}>
          <Icon name={badge.icon} size={16} color={Colors.WHITE._ONE} style={{opacity: badge.opacity}} />
          <PaperText style={[styles.badgeText, {opacity: badge.opacity}]}>{badge.label}</PaperText>
        </View>
      ) : null}

      <FollowingView offset={scrollY} opacity={[places, [0, 1]]} aria-hidden style={styles.collapsed}>
        {preview ? (
          <Image accessibilityLabel="" source={preview} contentFit="cover" style={StyleSheet.absoluteFill} />
        ) : null}
        {preview ? <View style={[StyleSheet.absoluteFill, styles.dark]} /> : null}
        <PaperText numberOfLines={1} style={styles.collapsedName}>
          {profile?.fullName}
        </PaperText>
      </FollowingView>

      <FollowingView offset={scrollY} opacity={[places, [1, 0]]} style={styles.connections}>
        {connections ? (
          <UsersImageStackView users={connections} size={24} limit={5} overlapSize={2} isNoBorder />
        ) : (
          <Shimmer width={240} backgroundColor={BAR} />
        )}
        {profile ? <PaperText style={styles.count}>{connectionsText(profile.connectionsCount)}</PaperText> : null}
      </FollowingView>
    </FollowingView>
  );
}

/**
 * The component above can use these two constants because it reads them when it renders, after the
 * module has run. The styles read the size at once, so it must stay above them.
 */
const FACE = COMPONENTS.PROFILE.TOP_PROJECTS._USER_IMAGE_SIZE;
const BAR = Colors.WHITE._OPACITY_15;

/**
 * The header lies over the list, and without pointer events it lets drags that start on it scroll
 * the list. The collapsed layer aligns its content to the bottom, since that is the part left on
 * screen, and the wide side margins keep a long name away from both edges.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    paddingHorizontal: 20,
    overflow: 'hidden',
    backgroundColor: Colors.BLUE._NAVY,
    pointerEvents: 'none',
    zIndex: 1, // above the list, which follows so that it's read aloud second
  },
  face: {
    marginTop: IS_IPHONE ? (SCREEN._IS_IPHONE_X ? 110 : 90) : 60,
    width: FACE,
    height: FACE,
    borderRadius: FACE / 2,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.35)',
  },
  texts: {alignItems: 'center', maxWidth: '100%'},
  name: {
    marginTop: IS_IPHONE ? 20 : 10,
    ...Typography.display24,
    lineHeight: 29,
    textAlign: 'center',
    color: Colors.WHITE._ONE,
  },
  place: {...Typography.body18, lineHeight: 24, color: Colors.WHITE._ONE},
  badge: {flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 4},
  badgeText: {...Typography.emphasis12, color: Colors.WHITE._ONE},
  collapsed: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'flex-end',
    backgroundColor: Colors.BLUE._NAVY,
  },
  dark: {backgroundColor: Colors.BLACK._ONE_OPACITY_2},
  collapsedName: {
    marginHorizontal: IS_IPHONE ? 100 : 104,
    marginBottom: IS_IPHONE ? 12 : 18,
    ...Typography.title18,
    fontWeight: 'bold',
    textAlign: 'center',
    color: Colors.WHITE._ONE,
  },
  connections: {
    position: 'absolute',
    bottom: 24,
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  count: {...Typography.emphasis12, opacity: 0.7, color: Colors.WHITE._ONE},
});
