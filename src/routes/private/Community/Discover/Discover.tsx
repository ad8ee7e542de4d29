/*
 * Builds one scrolling list of projects, whose header holds the featured carousel, the member's
 * own profile row and two strips of members. `useDiscover` supplies the data and the reload, and
 * this component adds whether the carousel plays and how far the list is scrolled. Scrolling down
 * stops the carousel, and coming back to the top starts it again after a rest. The same scroll
 * offset drives the dark view laid over the list. If the strips and the projects have all failed,
 * the strips are left out and one failure text covers them.
 */
import {observer} from 'mobx-react-lite';
import {useRef, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {VENDOR_TYPES_ORIGIN_MAP} from '@/constants/DomainConstants/VENDOR_TYPES_ORIGIN_MAP';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WebRoutes} from '@/core/WebRoutes';
import {UserController} from '@/model/controllers/UserController';
import {IS_IPHONE} from '@/platform/device';
import {createScrollOffset, leadWithList} from '@/platform/scrollOffset';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';
import {UserImage} from '@/src/app/Components/images/UserImage';
import {EmptyState, type EmptyStateProps} from '@/src/app/Components/lists/EmptyState';
import {LoadedList} from '@/src/app/Components/lists/LoadedList';
import {FillIntoDarkView} from '@/src/app/Components/screens/FillIntoDarkView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import nothing from '@/src/assets/illustrations/empty-opportunities.svg';
import {ProjectView} from '../ProjectView';
import {FEATURED_HEIGHT, FeaturedCarousel} from './FeaturedCarousel';
import {MemberStrip, NothingNear, SectionTitle} from './MemberStrip';
import {useDiscover} from './useDiscover';

/**
 * How long the list has to stay at the top before the carousel plays again.
 */
const REST_MS = 1500;

/** Featured members of the community, then members and new projects near the business. */
export function Discover({componentId}: {componentId: string}) {
  const {
    vendorType,
    isFirstLoad,
    featured,
    sameType,
    otherTypes,
    projects,
    hasFailed,
    reload,
    hasPlace,
    onSetPlacePress,
  } = useDiscover(componentId);
  // Changed from two sides: by the scroll handler below, and by the carousel when a member is
  // tapped.
  const [isPlaying, setPlaying] = useState(true);
  // Keeps the pending timer between renders, so that a later scroll event can cancel it. Changing
  // a ref causes no render.
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The function itself is passed, so React calls it once and the same offset is used for as long
  // as the screen is mounted.
  const [scrollY] = useState(createScrollOffset);
  // Also made once. The handler only uses the offset, the ref and the state setter, which stay the
  // same between renders, so it can't work with old values.
  const [scroll] = useState(() =>
    leadWithList(scrollY, y => {
      // Clearing first leaves at most one timer pending. If the list reaches 0 and moves to 40
      // after 900 ms, the restart is cancelled and the carousel stays still. A negative offset, as
      // when iOS bounces, counts as the top.
      clearTimeout(rest.current);
      if (y > 0) setPlaying(false);
      else rest.current = setTimeout(() => setPlaying(true), REST_MS);
    }),
  );

  // `reload` has to come after the spread of `projects`. It replaces the reload of the projects
  // alone, so a pull also refreshes the carousel and the strips.
  return (
    <View style={styles.screen}>
      <LoadedList
        {...projects}
        {...scroll}
        reload={reload}
        canPull
        failureText={hasFailed ? 'The community could not be loaded' : 'Projects could not be loaded'}
        renderItem={({item}) => <ProjectView project={item} analyticsPage="discover_screen" style={styles.project} />}
        empty={
          IS_IPHONE ? (
            <EmptyState {...(hasPlace ? invitation : placeQuestion(onSetPlacePress))} />
          ) : (
            <NothingNear text="No projects near you yet" />
          )
        }
        ListHeaderComponent={
          <View>
            <FeaturedCarousel members={featured.data} isPlaying={isPlaying} onStop={() => setPlaying(false)} />
            {isFirstLoad ? null : <OwnProfileRow />}
            {hasFailed ? null : (
              <>
                <MemberStrip
                  title={`Top ${pluralOf(vendorType)} Nearby`}
                  members={vendorType ? sameType.data : undefined}
                  isLoading={isFirstLoad}
                  appPath="top_nearby_users_like_me"
                />
                <MemberStrip
                  title="Top Creatives Nearby"
                  members={otherTypes.data}
                  isLoading={isFirstLoad}
                  appPath="top_nearby_users"
                />
                <View style={styles.projects}>
                  <SectionTitle text="New Projects Nearby" isLoading={isFirstLoad} />
                  {IS_IPHONE ? (
                    <QNActionButton
                      text="CREATE"
                      customContainerStyle={styles.create}
                      onPress={() => createProject('projects_section_top')}
                    />
                  ) : null}
                </View>
              </>
            )}
          </View>
        }
      />
      <FillIntoDarkView scrollY={scrollY} height={FEATURED_HEIGHT} />
    </View>
  );
}

/**
 * A type without an entry in the map gives "Creatives", so a title then reads "Top Creatives
 * Nearby".
 */
const pluralOf = (vendorType?: string | null) => VENDOR_TYPES_ORIGIN_MAP[vendorType ?? '']?.plural ?? 'Creatives';

/**
 * Shown when there are no projects although the place is known. It depends on nothing that
 * changes, so one object serves all renders.
 */
const invitation: EmptyStateProps = {
  picture: nothing,
  text: 'Welcome to the creative community.\nPublish a project & get noticed by\ncreatives nearby.',
  button: {text: 'GET FEATURED', onPress: () => createProject('empty_state_create_project')},
};

/**
 * Made during the render, unlike `invitation`, because the text needs the connected user and the
 * button needs the handler from `useDiscover`.
 */
const placeQuestion = (onPress: () => void): EmptyStateProps => ({
  picture: nothing,
  text: `Find out who the top ${pluralOf(UserController.getConnectedUser().getVendorType(true))} are in your area`,
  button: {text: 'SET BUSINESS LOCATION', onPress},
});

/**
 * `source` tells the analytics which button was tapped: the one beside the section title or the
 * one in the empty state.
 */
function createProject(source: string) {
  QNAnalyticsController.newTrackWithProperties('tap', 'create_network_project', {page: 'discover_screen', source});
  // The promise isn't awaited, so nothing here reacts when the browser opens or closes.
  void DeepLinkingController.openLinkWithInAppBrowser(WebRoutes.createNetworkProject() ?? '', true);
}

/**
 * As an observer, the row redraws by itself when an observable field that it reads changes,
 * without a render of the whole screen.
 */
const OwnProfileRow = observer(function OwnProfileRow() {
  const user = UserController.getConnectedUser();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => DeepLinkingController.openProfile(user.id ?? '')}
      style={({pressed}) => [styles.own, pressed && styles.pressed]}
    >
      <UserImage user={user} imageWidth={64} displayWidth={32} />
      <PaperText numberOfLines={1} style={[Typography.title16, styles.ownName]}>
        {user.name}
      </PaperText>
      <Icon name="chevron-right-16" color={Colors.GREY._TWO} />
    </Pressable>
  );
});

/**
 * `ownName` takes the free width, which pushes the chevron to the right edge and cuts a long name
 * to one line.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  own: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 54,
    paddingHorizontal: 14,
    borderBottomWidth: 1,
    borderColor: Colors.GREY._ONE,
  },
  ownName: {flex: 1},
  pressed: {opacity: 0.6},
  projects: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingRight: 14},
  create: {width: 'auto', marginTop: 12, paddingHorizontal: 16},
  project: {marginHorizontal: 12, marginBottom: 12},
});
