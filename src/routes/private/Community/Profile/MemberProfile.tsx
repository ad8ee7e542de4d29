/*
 * Lays out a member's profile for both the own and the foreign profile screen: a collapsing
 * header, company details, the projects and, where it applies, a button to connect. One scroll
 * offset ties the parts together: the list drives it, the header and the dark fill follow it, and
 * the optional callback gets it as a share. The data arrives as props from the profile hook, and
 * missing values mean that placeholders are shown.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import type {NetworkProject} from '@/model/entities/NetworkProject';
import {IS_IPHONE} from '@/platform/device';
import {createScrollOffset, leadWithList} from '@/platform/scrollOffset';
import {QNGradientButtonWrapper} from '@/src/app/Components/buttons/QNGradientButtonWrapper';
import {Icon} from '@/src/app/Components/images/Icon';
import {LoadFailure} from '@/src/app/Components/lists/LoadFailure';
import {VirtualList} from '@/src/app/Components/lists/VirtualList';
import {FillIntoDarkView} from '@/src/app/Components/screens/FillIntoDarkView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ProjectView} from '../ProjectView';
import {AccentBar} from './AccentBar';
import {NetworkCompanyView} from './NetworkCompanyView';
import {connectText, projectsTitle} from './profileTexts';
import {TopProjectsView} from './TopProjectsView';
import type {useMemberProfile} from './useMemberProfile';

/**
 * The header's full height. The list's top padding and the collapse share depend on the same
 * value.
 */
const MAX_HEIGHT = IS_IPHONE ? 380 : 290;

interface MemberProfileProps extends ReturnType<typeof useMemberProfile> {
  /** Gets how far the header has collapsed, from 0 to 1. */
  onCollapse?(share: number): void;
}

/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const renderProject = ({item}: {item: NetworkProject}) => (
  <ProjectView project={item} analyticsPage="profile" showDate style={styles.project} />
);

export function MemberProfile({
  user,
  connections,
  projects,
  connectionStatus,
  hasFailed,
  reload,
  connect,
  onCollapse,
}: MemberProfileProps) {
  // State with an initializer creates the offset once; a new one on each render would cut the list
  // off from the header.
  const [scrollY] = useState(createScrollOffset);
  // Also built once, so the onCollapse of the first render is the one that stays in use; a
  // callback should therefore read changing values through refs. With a height of 380, an offset
  // of 95 gives 0.25. The limits keep a bounce above the top at 0 and a long scroll at 1.
  const [scroll] = useState(() => leadWithList(scrollY, y => onCollapse?.(Math.min(1, Math.max(0, y / MAX_HEIGHT)))));
  const profile = user?.network;
  // An empty result means there is nothing to offer, and the button below is left out.
  const offer = connectText(connectionStatus, profile?.firstName);

  // The list gets its projects once the profile is there too, so no project appears under
  // placeholder details. A failure replaces just the company details, inside the list, and leaves
  // the header in place. The footer is a third of the screen for fewer than two projects, which
  // leaves enough length to scroll the header away; projects still loading count as two and get
  // 160.
  return (
    <View style={styles.screen}>
      <TopProjectsView
        maxHeight={MAX_HEIGHT}
        minHeight={SCREEN._NAV_BAR_HEIGHT + (SCREEN._STATUS_BAR_HEIGHT ?? 0)}
        scrollY={scrollY}
        user={user}
        connectionStatus={connectionStatus}
        project={projects?.[0]}
        connections={connections}
      />
      <VirtualList<NetworkProject>
        {...scroll}
        data={profile ? projects : undefined}
        renderItem={renderProject}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={
          <View style={styles.head}>
            {hasFailed ? (
              <View style={styles.failure}>
                <LoadFailure text="This profile could not be loaded" onRetry={reload} />
              </View>
            ) : (
              <NetworkCompanyView user={user} />
            )}
            {profile && projects ? (
              <View style={styles.projects}>
                <AccentBar color={profile.companyBrandColor} />
                <PaperText accessibilityRole="header" style={styles.title}>
                  {projectsTitle(projects.length)}
                </PaperText>
                {projects.length ? null : (
                  <View style={styles.noProjects}>
                    <Icon name="image" size={64} color={Colors.GREY._THREE} />
                  </View>
                )}
              </View>
            ) : null}
          </View>
        }
        ListFooterComponent={<View style={{height: (projects?.length ?? 2) < 2 ? SCREEN._HEIGHT / 3 : 160}} />}
        style={styles.list}
      />
      <FillIntoDarkView scrollY={scrollY} height={MAX_HEIGHT / 3} />
      {offer ? (
        <QNGradientButtonWrapper isFloating isEnabled isCapitalized={false} buttonText={offer} onPress={connect} />
      ) : null}
    </View>
  );
}

/**
 * The head's top padding must equal the header's full height, because the header lies over the
 * list and takes no space in the layout.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  list: {flex: 1},
  head: {paddingTop: MAX_HEIGHT},
  failure: {marginTop: 20},
  project: {marginHorizontal: 12, marginBottom: 12},
  projects: {marginHorizontal: 14},
  title: {marginTop: 16, marginBottom: 16, ...Typography.display24, lineHeight: 29},
  noProjects: {height: 196, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.GREY._ONE},
});
