/*
 * Renders the bottom sheet with the AI draft and switches its content between three states: a
 * loader during a rewrite, an error with a retry, and the draft itself with its buttons. State and
 * handlers come from useMagicDraftViewController, while this code handles only layout and text.
 * The sheet has no overlay and can't be closed by dragging down; it moves between three snap
 * points instead. The bar that leads on to the email is present only in the draft state. The
 * observer wrapper matters, because the hooks read the store during render and the sheet has to
 * follow its changes.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {ShareController} from '@/controllers/Sharing/ShareController';
import {AnimatedView} from '@/platform/animation';
import {FADE, QNGradientButtonWrapper} from '@/src/app/Components/buttons/QNGradientButtonWrapper';
import {Icon} from '@/src/app/Components/images/Icon';
import {BottomInset} from '@/src/app/Components/screens/BottomInset';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {MagicDraftActionButtons} from './MagicDraftActionButtons';
import {RegenerateError} from './RegenerateError';
import {RegenerateLoader} from './RegenerateLoader';
import {type MagicDraftProps, useMagicDraftViewController} from './useMagicDraftViewController';

/**
 * Used both for the height of the header and for the lowest snap point, so that exactly the header
 * stays visible when the sheet is lowered. Change them together.
 */
const HEADER_HEIGHT = 75;
/**
 * Ordered from lowest to highest. The view controller moves the sheet by index (0, 1, 2), so
 * adding or reordering entries requires a change there too.
 */
const SNAP_POINTS = [HEADER_HEIGHT, '35%', '85%'];

/** Replaces HTML tags with quotation marks, because members would take a tag for an error in the draft. */
const withoutTags = (body = '') => body.replace(/<[^>]*>/g, '"');
/**
 * Returns a handler instead of copying at once, so that it can be given directly to onLongPress.
 */
const copy = (text: string) => () => void ShareController.copyTextToClipboard(text, 'Text was copied to clipboard');

/** Shows the AI draft for a reply to a lead. The member can rate it, have it rewritten, or use it in an email. */
export const MagicDraftActionSheet = observer(function MagicDraftActionSheet(props: MagicDraftProps) {
  const draft = useMagicDraftViewController(props);
  const {subject = '', body, edits} = props.data;
  // This is the text that is both displayed and copied by a long press. For example, "Hi
  // <b>there</b>" becomes Hi "there". The draft in props.data keeps its tags.
  const shownBody = withoutTags(body);
  // ReviewBar captures the first onReview and never a later one, so this callback has to keep its
  // identity while calling the newest handler.
  const onReview = useLatestCallback(draft.onContinueWithThisDraft);
  // Kept in state so that the footer remains the same component type. A new function on each
  // render would make React unmount and rebuild the bar. The outer arrow is needed because
  // useState calls a function that it gets as its initial value.
  const [ReviewBar] = useState(() => () => <Review onPress={onReview} />);

  // Regenerating is checked before the error, here and for the footer, so the loader wins. A tap
  // on the draft area raises the sheet to its highest point.
  return (
    <UltraActionSheet
      actionSheetRef={draft.actionSheetRef}
      accessibilityLabel={EntityUINames.AI_COMPOSER_FEATURE_NAME}
      snapPoints={SNAP_POINTS}
      withOverlay={false}
      withHandle={false}
      enablePanDownToClose={false}
      childrenStyle={styles.content}
      backdropPressBehavior="none"
      HeaderComponent={<Head onPressLearnMore={draft.onPressLearnMore} />}
      footerComponent={draft.isRegenerating || draft.isError ? undefined : ReviewBar}
    >
      {draft.isRegenerating ? (
        <RegenerateLoader />
      ) : draft.isError ? (
        <RegenerateError onTryAgain={draft.onRegenerateTryAgain} onCancel={draft.onRegenerateErrorCancel} />
      ) : (
        <AnimatedView animation="fadeIn" duration={400}>
          <Pressable accessible={false} tabIndex={-1} onPress={draft.expand} style={styles.draft}>
            <PaperText onLongPress={copy(subject)} style={Typography.subtitle16}>
              Subject: {subject}
            </PaperText>
            <PaperText onLongPress={copy(shownBody)} style={[Typography.body16, styles.body]}>
              {shownBody}
            </PaperText>
            <MagicDraftActionButtons
              reaction={draft.reaction}
              edits={edits}
              isDisabled={draft.isReachedRegenerateLimit}
              onPressThumbsUp={draft.onPressThumbsUp}
              onPressThumbsDown={draft.onPressThumbsDown}
              onRegenerateNewResponse={draft.onRegenerateNewResponse}
            />
          </Pressable>
        </AnimatedView>
      )}
    </UltraActionSheet>
  );
});

/**
 * The bar is pulled up by FADE so that its upper edge lies over the end of the draft. The draft
 * has a bottom padding of the same size, so its last line can still be scrolled clear of it.
 */
const Review = ({onPress}: {onPress(): void}) => (
  <View style={styles.review}>
    <QNGradientButtonWrapper isEnabled buttonText="REVIEW BEFORE SENDING" onPress={onPress} />
    <View style={styles.edge}>
      <BottomInset />
    </View>
  </View>
);

/**
 * The handle is only drawn here, as the built-in one is switched off. Its margin of 8 and height
 * of 4 leave 63 of the 75 for the row.
 */
const Head = ({onPressLearnMore}: {onPressLearnMore(): void}) => (
  <View style={styles.head}>
    <View style={styles.handle} />
    <View style={styles.row}>
      <Icon name="draft" color={Colors.BLUE._THREE} />
      <PaperText accessibilityRole="header" style={Typography.display24}>
        {EntityUINames.AI_COMPOSER_FEATURE_NAME}
      </PaperText>
      <Icon name="spark-16" color={Colors.BLUE._THREE} />
      <View style={styles.space} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Learn more"
        onPress={onPressLearnMore}
        style={({pressed}) => [styles.info, pressed && styles.pressed]}
      >
        <Icon name="info" color={Colors.GREY._TWO} />
      </Pressable>
    </View>
  </View>
);

/**
 * FADE appears as padding in draft and as negative margin in review; the two have to stay equal.
 */
const styles = StyleSheet.create({
  content: {flexGrow: 1},
  head: {height: HEADER_HEIGHT},
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginTop: 8,
    borderRadius: 2,
    backgroundColor: Colors.GREY._FOUR,
  },
  row: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 16, paddingRight: 6},
  space: {flex: 1},
  info: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  draft: {paddingHorizontal: 16, paddingBottom: FADE, cursor: 'auto'},
  body: {marginTop: 24, marginBottom: 30},
  review: {marginTop: -FADE},
  edge: {backgroundColor: Colors.WHITE._ONE},
});
