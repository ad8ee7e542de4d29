/*
 * Shows one post on a full screen. A controller hook supplies the post, the load status, the reply
 * action and the refs, and this component picks between a pending view, a failure view with a
 * retry, and the post itself. The post scrolls together with its replies, while the reply box, or
 * a notice that replying is disabled, stays below the scroll area. Buttons of the navigation
 * screen arrive in a callback and are told apart by their ids.
 */
import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {FULL_VIEW_BUTTONS} from '@/controllers/Community/fullViewButtons';
import {KEYBOARD_ON_DRAG} from '@/platform/keyboard';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {PendingView} from '@/src/app/Components/motion/PendingView';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import unplugged from '@/src/assets/illustrations/error-unplugged.svg';
import {LinkedText} from './LinkedText';
import {PostCounts} from './PostCounts';
import {PostHead} from './PostHead';
import {sharePost, showLikers, showPostMenu, toggleLike} from './postActions';
import {Replies} from './Replies';
import {ReplyBox} from './ReplyBox';
import {ReportedFullView} from './ReportedView';
import {type ISOFullViewProps, useISOFullViewController} from './useISOFullViewController';

export const ISOFullView = observer(function ISOFullView({componentId, data}: ISOFullViewProps) {
  // The input ref is filled only while ReplyBox is mounted. On an inactive post it is null, so a
  // tap on the reply count does nothing there.
  const {post, status, reload, reply, input, page} = useISOFullViewController(data);
  // close comes from the same call that receives this callback. The arrow function delays reading
  // it until the call has returned; passing close directly would throw, because the constant isn't
  // set yet.
  const [close] = useNavigationScreen(
    componentId,
    {},
    () => close(),
    button => {
      // Closing works at any time, but the menu and sharing need a loaded post, so those buttons
      // are ignored until there is one.
      if (button === FULL_VIEW_BUTTONS.close) close();
      if (post && button === FULL_VIEW_BUTTONS.more) void showPostMenu(post);
      if (post && button === FULL_VIEW_BUTTONS.share) void sharePost(post);
    },
  );

  // Every status except "failed" counts as loading here. Once a post exists the status is no
  // longer checked, so a later failure would not replace the post on screen. The hooks must stay
  // above this return, since React needs them to run in the same order on each render.
  if (!post) {
    return status === 'failed' ? (
      <EmptyState picture={unplugged} title="Bad connection" button={{text: 'Try again', onPress: reload}} />
    ) : (
      <PendingView message="Loading Opportunity" />
    );
  }

  // With taps set to "handled", a button in the scroll area reacts to the first tap even while the
  // keyboard is open. ReportedFullView comes last so that it is drawn over its siblings, the reply
  // box included.
  return (
    <View style={styles.screen}>
      <ScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={KEYBOARD_ON_DRAG}
        contentContainerStyle={styles.content}
      >
        <PostHead
          post={post}
          title={
            <PaperText accessibilityRole="header" style={[Typography.display24, styles.title]}>
              {post.lookingFor}
            </PaperText>
          }
        />
        {post.description ? (
          <LinkedText text={post.description} style={[styles.description, !post.isOppActive() && styles.faded]} />
        ) : null}
        <PostCounts
          post={post}
          onRepliesPress={() => input.current?.focus()}
          onLikersPress={() => showLikers(post, componentId, true)}
          onLikePress={() => toggleLike(post, true)}
        />
        <Replies comments={post.comments} />
      </ScrollView>
      {post.isOppActive() ? (
        <ReplyBox ref={input} postId={post.id} onSend={reply} />
      ) : (
        <View style={styles.closed}>
          <PaperText style={Typography.body16}>Replying disabled by author</PaperText>
        </View>
      )}
      <KeyboardSpacer />
      {post.reported ? <ReportedFullView onPress={close} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  content: {paddingVertical: 14},
  title: {marginHorizontal: 14, lineHeight: 29},
  description: {marginTop: 16, marginHorizontal: 14},
  faded: {opacity: 0.5},
  closed: {height: 48, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.GREY._ONE},
});
