/*
 * Draws one post of a list as a card with its head, a shortened description, its counts and, while
 * the post is active, a Reply button. Taps on the title, the description, the reply count and the
 * Reply button go through one local function, which records where the tap came from and opens the
 * post by deep link. The menu, the likes and the list of likers go to the shared post actions
 * instead. The component is a MobX observer, so it draws again when observable data that it read
 * from the post changes.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {truncateToNumberOfLines} from '@/core/common/truncateToNumberOfLines';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {Opportunity} from '@/model/entities/Opportunity';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';
import {inertProps} from '@/src/app/Components/pages/inertProps';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {PostCounts} from './PostCounts';
import {PostHead} from './PostHead';
import {showLikers, showPostMenu, toggleLike} from './postActions';
import {ReportedView} from './ReportedView';

interface ISOCardViewProps {
  data: Opportunity;
  /**
   * Needed only for showLikers. The deep link that opens the post works without it.
   */
  componentId: string;
}

/** A post in a list. */
export const ISOCardView = observer(function ISOCardView({data: post, componentId}: ISOCardViewProps) {
  const {id, lookingFor, description} = post;
  // This runs even when the post has no description, but the result is read only in the branch
  // that has one. There its length is compared with the full description: if they differ,
  // something was cut off and "More" is shown.
  const shortened = truncateToNumberOfLines(description, 3, 45, true);

  // The source tells the tap areas apart in analytics, so each caller passes its own. Only the
  // Reply button sets focusOnReply: it sends {opportunityId: id, focusOnReply: true}, while a tap
  // on the title sends false.
  const open = (source: string, focusOnReply = false) => {
    QNAnalyticsController.newTrackWithProperties('action', 'open_opp_full_view', {page: 'opportunity', source});
    DeepLinkingController.actionOnDeepLink({opportunityId: id, focusOnReply});
  };

  // A reported post keeps its content mounted, but invisible and closed to touches. The content
  // must stay in the layout because ReportedView is positioned absolutely and adds no height:
  // without it the card would shrink to its vertical padding of 16 + 16 = 32.
  return (
    <View style={styles.card}>
      <View {...(post.reported && inertProps)} style={post.reported && styles.hidden}>
        <PostHead
          post={post}
          title={
            <View style={styles.titleRow}>
              <Pressable
                accessibilityRole="button"
                onPress={() => open('opportunity_card_area')}
                style={({pressed}) => [styles.title, pressed && styles.pressed]}
              >
                <PaperText numberOfLines={3} style={Typography.display24}>
                  {lookingFor}
                </PaperText>
              </Pressable>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel="More options"
                onPress={() => showPostMenu(post)}
                style={({pressed}) => [styles.menu, pressed && styles.pressed]}
              >
                <Icon name="dots-vertical" color={Colors.GREY._TWO} />
              </Pressable>
            </View>
          }
        />
        {description ? (
          <Pressable
            accessibilityRole="button"
            onPress={() => open('opportunity_description')}
            style={({pressed}) => [styles.description, pressed && styles.pressed]}
          >
            <PaperText style={[Typography.body16, !post.isOppActive() && styles.faded]}>{shortened}</PaperText>
            {shortened.length === description.length ? null : (
              <PaperText style={[Typography.body16, styles.grey]}>More</PaperText>
            )}
          </Pressable>
        ) : null}
        <PostCounts
          post={post}
          onRepliesPress={() => open('opportunity_comments_header')}
          onLikersPress={() => showLikers(post, componentId, false)}
          onLikePress={() => toggleLike(post, false)}
        />
        {post.isOppActive() ? (
          <QNActionButton
            size="large"
            theme="secondary"
            text="Reply"
            CustomLeftElement={<Icon name="reply-16" size={16} color={Colors.BLACK._TWO} />}
            customContainerStyle={styles.reply}
            onPress={() => open('reply_button', true)}
          />
        ) : null}
      </View>
      {post.reported ? <ReportedView /> : null}
    </View>
  );
});

/**
 * The minimum height of 44 on the title and the description keeps one short line easy to tap.
 * "hidden" uses opacity and not display, because display "none" would also remove the height that
 * the cover needs.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 20,
    paddingVertical: 16,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 2px 4px rgba(0, 18, 71, 0.06)',
  },
  hidden: {opacity: 0, pointerEvents: 'none'},
  titleRow: {flexDirection: 'row', alignItems: 'flex-start', gap: 12, marginHorizontal: 14},
  title: {flex: 1, minHeight: 44, justifyContent: 'center'},
  menu: {width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  faded: {opacity: 0.5},
  grey: {color: Colors.GREY._TWO},
  description: {minHeight: 44, marginTop: 12, marginHorizontal: 14},
  reply: {marginTop: 8, marginHorizontal: 14, width: 'auto'},
});
