/*
 * Shows two lists of posts side by side as swipeable pages, those by the member and those they
 * follow, with a dot for each page below. LISTS drives everything: the pages, the dots and the
 * analytics events are all made from it, in its order. useCarousel supplies the page width and the
 * current index, and a press on a dot turns to the page with the same index.
 */
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {OPPORTUNITIES_FILTER_TYPE} from '@/constants/AppConstants/OPPORTUNITIES_FILTER_TYPE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {createOpportunity} from '@/controllers/Community/postingScreens';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useCarousel} from '@/src/app/Components/pages/useCarousel';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import nothing from '@/src/assets/illustrations/empty-opportunities.svg';
import {PostList} from './PostList';

const page = 'opps_my_posts';

function writePost() {
  QNAnalyticsController.newTrackWithProperties('action', `create_opp_${page}`, {page});
  void createOpportunity();
}

/**
 * The position here is the page number: 0 is 'Posted by me' and 1 is 'Following'. The names are
 * React keys and also what a screen reader says for the dots, so they must differ.
 */
const LISTS = [
  {
    name: 'Posted by me',
    filterType: OPPORTUNITIES_FILTER_TYPE._MY_OPPORTUNITIES,
    page,
    tab: 'posted by me',
    empty: {
      picture: nothing,
      title: 'Post an Opportunity',
      text: 'Tap into a creative network that\nbrings you to top talent that is fit\nfor your opportunity',
      button: {text: 'POST OPPORTUNITY', onPress: writePost},
    },
  },
  {
    name: 'Following',
    filterType: OPPORTUNITIES_FILTER_TYPE._FOLLOWING_OPPORTUNITIES,
    page: 'following_list',
    tab: 'following',
    empty: {
      picture: nothing,
      title: 'No posts here',
      text: "When you comment on\nan opportunity it'll show here,\nso you can easily find it",
    },
  },
] as const;

export function MyPostsContainerView({componentId}: {componentId: string}) {
  const {width, page: current, turnTo, scrollProps} = useCarousel();
  // Header button and hook callback end in the same close. The callback reads it only when called,
  // after the assignment.
  const [close] = useNavigationScreen(
    componentId,
    {},
    () => close(),
    button => {
      if (button === Screens.COMMUNITY.ISO.MY_POSTS._CLOSE) close();
    },
  );
  useOnMount(() => {
    QNAnalyticsController.startScreen('My Posts Container View');
    // Both lists are mounted from the start, so both events are recorded at once, whichever page
    // the member looks at.
    for (const list of LISTS) QNAnalyticsController.newTrackWithProperties('load', list.page, {tab: list.tab});
  });

  // Each page gets exactly the carousel's width; otherwise the pages would drift away from the
  // index that the dots show.
  return (
    <View style={styles.screen}>
      <ScrollView {...scrollProps} contentContainerStyle={styles.pages}>
        {LISTS.map(({name, filterType, empty}) => (
          <View key={name} style={[styles.page, {width}]}>
            <PostList componentId={componentId} filterType={filterType} empty={empty} />
          </View>
        ))}
      </ScrollView>
      <View accessibilityRole="tablist" testID="given look" style={styles.dots}>
        {LISTS.map(({name}, index) => (
          <Pressable
            key={name}
            accessibilityRole="tab"
            accessibilityLabel={name}
            aria-selected={index === current}
            onPress={() => turnTo(index)}
            style={styles.dotArea}
          >
            <View style={[styles.dot, index === current && styles.currentDot]} />
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * The 44 point area makes an 8 point dot easy to press. The current dot grows to 10 points by a
 * transform, which leaves the layout unmoved.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  pages: {height: '100%'},
  page: {height: '100%'},
  dots: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  dotArea: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.GREY._FOUR},
  currentDot: {backgroundColor: Colors._QUILLNEST, transform: [{scale: 1.25}]},
});
