/*
 * Lists the members who like a post, with the connected member first, and invites those who have
 * not liked it yet to do so. useLoaded fetches the members and the loader also sets the title of
 * the top bar. A successful like runs the same loader again, which refreshes both the list and the
 * title.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {OpportunitiesController} from '@/controllers/Community/OpportunitiesController';
import {getLikesString} from '@/core/common/counts';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {UserController} from '@/model/controllers/UserController';
import {Navigation} from '@/navigation/Navigation';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';
import {LoadedList} from '@/src/app/Components/lists/LoadedList';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {useCloseScreen} from '@/src/app/Components/screens/useCloseScreen';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {LikerRow} from './LikerRow';

const {_CLOSE, _BACK} = Screens.COMMUNITY.ISO.LIKES;
const page = 'opportunity_likers';
const ANALYTICS = {mainEvent: 'load', eventName: page, pageName: 'Opportunity likes view', props: {page}};

interface LikesProps {
  componentId: string;
  data: {isoId: string};
}

export const Likes = observer(function Likes({componentId, data: {isoId}}: LikesProps) {
  // Can be missing; then there is no banner and like does nothing, but the members are still
  // requested by isoId.
  const post = OpportunitiesController.getISO(isoId);
  const [isLiking, setLiking] = useState(false);
  const {close} = useCloseScreen(componentId);
  useNavigationScreen(
    componentId,
    ANALYTICS,
    close,
    buttonId => (buttonId === _CLOSE || buttonId === _BACK) && close?.(),
  );

  const likers = useLoaded(async () => {
    const members = await OpportunitiesController.getOpportunityLikes(isoId);
    // Worked out after the request, so the title is set again with each successful load and left
    // alone when the request fails.
    const text = getLikesString(post);
    Navigation.mergeOptions(componentId, {topBar: {title: {text, ...DESIGN._TITLE}}});
    const isSelf = ({id}: {id: string}) => id === UserController.getConnectedUserID();
    // Two filters keep the order of the others: [A, self, B] becomes [self, A, B]. If the
    // connected member is not among them, nothing moves.
    return [...members.filter(isSelf), ...members.filter(member => !isSelf(member))];
  });

  const like = async () => {
    if (!post) return;
    QNAnalyticsController.newTrackWithProperties('action', 'like_opp_from_likers', {page});
    setLiking(true);
    // The list is requested again only if the like succeeded. The button stays busy until that
    // reload has ended, and after a failure it can be pressed again.
    if (await tryAndLog('Liking a post', () => OpportunitiesController.likeOpportunity(post))) await likers.reload();
    setLiking(false);
  };

  // Also true while the first load is running, as data is still undefined. After a failure it is
  // false, so the banner keeps its compact form.
  const isAlone = likers.status !== 'failed' && !likers.data?.length;
  const banner =
    post && !post.isLiked ? (
      <View style={[styles.banner, isAlone && styles.alone]}>
        <PaperText style={[Typography.body16, styles.text]}>Be supportive of your community!</PaperText>
        <QNActionButton
          text="LIKE THIS OPPORTUNITY"
          isBusy={isLiking}
          CustomLeftElement={<Icon name="liked" size={16} color={Colors.WHITE._ONE} />}
          onPress={() => void like()}
          customContainerStyle={styles.button}
        />
      </View>
    ) : null;

  // The same banner goes to two places, but isAlone removes it from the header when the list is
  // empty, so it does not appear twice.
  return (
    <LoadedList
      {...likers}
      failureText="Likes could not be loaded"
      renderItem={({item}) => <LikerRow user={item} />}
      ListHeaderComponent={isAlone ? null : banner}
      empty={banner}
      style={styles.list}
    />
  );
});

/**
 * Without likers the banner is pushed down to roughly the middle: on a screen 844 high, the
 * padding is (844 - 64) * 0.4 = 312.
 */
const styles = StyleSheet.create({
  list: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  banner: {alignItems: 'center', gap: 8, padding: 14, backgroundColor: Colors.WHITE._THREE},
  alone: {paddingTop: Math.floor((SCREEN._HEIGHT - 64) * 0.4), backgroundColor: Colors.WHITE._ONE},
  text: {color: Colors.GREY._TWO},
  button: {width: 'auto', paddingHorizontal: 24},
});
