/*
 * Draws the row below a post with its repliers, its numbers of replies, views and likes, and the
 * like switch. It keeps no state and leaves every tap to its parent, so the same row opens the
 * post from a card and focuses the reply field in the full view. The numbers are read from the
 * post during rendering, which lets the observer follow observable changes without new props.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {Opportunity} from '@/model/entities/Opportunity';
import {Icon} from '@/src/app/Components/images/Icon';
import {UsersImageStackView} from '@/src/app/Components/images/UsersImageStackView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {likesText, repliesText, viewsText} from './postTexts';

interface PostCountsProps {
  post: Opportunity;
  onRepliesPress(): void;
  onLikersPress(): void;
  onLikePress(): void;
}

/**
 * Shared by the likes and the switch. The replies area has a style of its own because it takes up
 * the remaining width.
 */
const pressedStyle = ({pressed}: {pressed: boolean}) => [styles.button, pressed && styles.pressed];

export const PostCounts = observer(function PostCounts({
  post,
  onRepliesPress,
  onLikersPress,
  onLikePress,
}: PostCountsProps) {
  // The defaults cover a post without these values: 0 views hides the view count, and false gives
  // aria-checked a definite state. The view count appears from 2 on, so a single view shows
  // nothing.
  const {comments, uniqViews = 0, likesCount, isLiked = false} = post;
  // The limit of 5 applies to the pictures only. The text counts all comments, so a post with 12
  // replies is still described with 12. On an inactive post only the reply text fades; the likes
  // keep their look and stay usable.
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        onPress={onRepliesPress}
        style={({pressed}) => [styles.replies, pressed && styles.pressed]}
      >
        <UsersImageStackView users={post.commenters(true)} size={20} limit={5} overlapSize={4} />
        <PaperText style={[Typography.caption12, styles.grey, !post.isOppActive() && styles.faded]}>
          {repliesText(comments.length)}
        </PaperText>
        {uniqViews > 1 ? (
          <PaperText style={[Typography.caption12, styles.grey]}>{viewsText(uniqViews)}</PaperText>
        ) : null}
      </Pressable>
      <Pressable accessibilityRole="button" onPress={onLikersPress} style={pressedStyle}>
        <PaperText style={[Typography.caption12, styles.grey]}>{likesText(likesCount)}</PaperText>
      </Pressable>
      <Pressable
        accessibilityRole="switch"
        accessibilityLabel="Like"
        aria-checked={isLiked}
        onPress={onLikePress}
        style={pressedStyle}
      >
        <Icon
          name={isLiked ? 'liked' : 'like'}
          size={20}
          color={isLiked ? Colors._QUILLNEST_RED : Colors.GREY._THREE}
        />
      </Pressable>
    </View>
  );
});

/**
 * The right margin of 2 lines the heart up with the left margin of 14: the 20 wide icon is centred
 * in a 44 wide button, which leaves (44 - 20) / 2 = 12 beside it, and 12 + 2 = 14.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', height: 44, marginLeft: 14, marginRight: 2},
  replies: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10},
  button: {minWidth: 44, alignItems: 'center', justifyContent: 'center'},
  grey: {color: Colors.GREY._TWO},
  faded: {opacity: 0.5},
  pressed: {opacity: 0.6},
});
