/*
 * Offers preset reasons on one page and a free-text field on a second, and sends the chosen reason
 * to the inquiry service. Both pages share one `submit`, which goes through `answer`, the
 * single-press wrapper around `close`, before `send` runs. `send` works outside the component, so
 * it reports its result through notices rather than through component state.
 */
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Colors} from '@/constants/Colors';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import {InquiryService} from '@/model/services/InquiryService';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {notices} from '@/navigation/notices';
import {IS_ANDROID} from '@/platform/device';
import type {PagerHandle} from '@/src/app/Components/pages/Pager';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PagerActionSheet} from '@/src/app/Components/sheets/PagerActionSheet';
import {SheetRow} from '@/src/app/Components/sheets/SheetRow';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PagesHeader} from '@/src/app/Components/texts/PagesHeader';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {OtherReasonInput} from './OtherReasonInput';

interface ThumbsDownProps {
  componentId: string;
  /** `suggestionId` is empty if the draft has no ID. */
  data: {suggestionId: string};
}

const REASONS = [
  'Not my tone and style',
  'Would have replied differently',
  'Plan to decline this inquiry',
  'Reply is too long',
  'Wrong links were added',
  'Tone change request didn’t work',
  'Report inappropriate content',
];

/**
 * How long showOther waits before it turns to the text page: a full second on Android. Elsewhere
 * the zero delay still defers the turn until the current press handler has finished.
 */
const MS_UNTIL_OTHER = IS_ANDROID ? 1000 : 0;

const {_MAIN, _THUMBS_DOWN} = ANALYTICS_PAGES.AI_COMPOSER;
const {_LOAD, _ACTION} = ANALYTICS_EVENT_NAMES;
const track = QNAnalyticsController.newTrackWithProperties;

/**
 * Handles its own failures, which is why callers may drop the promise. The submit event is tracked
 * before the request, so it counts attempts, including those that fail.
 */
async function send(suggestionId: string, reason: string) {
  track(_ACTION, 'ai_composer_feedback_reason_submit', {page: _MAIN, reason});
  try {
    await InquiryService.saveAutoSuggestionReactionReason(suggestionId, reason);
    notices.success('Thanks for your feedback!\nWe’ll keep working to make it better for you.', 4);
  } catch (error) {
    Log.log('saveAutoSuggestionReactionReason error: ', error);
    // The retry calls `send` again with the same arguments, so each retry also tracks another
    // submit event.
    notifyFailure(error, 'Your feedback could not be sent', () => send(suggestionId, reason));
  }
}

/** Asks why the member didn't like a drafted reply. The "dislike" itself is already saved. */
export function ThumbsDownActionSheet({componentId, data: {suggestionId}}: ThumbsDownProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const pager = useRef<PagerHandle>(null);
  const answer = useSinglePress(close);

  useOnMount(() => track(_LOAD, 'ai_composer_feedback_reason', {page: _THUMBS_DOWN}));

  // The initializer runs on the first render only, so both page functions keep their identity when
  // the sheet renders again. New functions would be new component types to React, and a remount
  // would lose the text typed on the second page. The pages therefore keep the `answer` and
  // `suggestionId` of the first render.
  const [pages] = useState(() => {
    // `answer` returns a handler, which the trailing parentheses call at once with the reason
    // already bound.
    const submit = (reason: string) => answer(() => void send(suggestionId, reason))();
    let turning: ReturnType<typeof setTimeout>;
    const showOther = () => {
      // Repeated taps leave one pending turn. On Android, taps at 0 and 400 ms turn the page once,
      // at 1400 ms.
      clearTimeout(turning);
      // The ref is read when the timer fires, and it is null if the sheet has been unmounted by
      // then.
      turning = setTimeout(() => pager.current?.goToPageIndex(1), MS_UNTIL_OTHER);
    };
    return [
      () => <ThumbsDownReason onSelect={submit} onOther={showOther} />,
      () => <OtherReasonInput onSubmit={submit} onBack={() => pager.current?.goBack()} />,
    ];
  });

  return (
    <PagerActionSheet
      ref={pager}
      actionSheetRef={actionSheetRef}
      onClose={() => NavigationAdapter.dismissOverlay(componentId)}
      tabs={pages}
      keyboardShouldPersistTaps="always"
      actionSheetProps={{backdropPressBehavior: 'none'}}
    />
  );
}

const ThumbsDownReason = ({onSelect, onOther}: {onSelect(reason: string): void; onOther(): void}) => (
  <View style={styles.page}>
    <PagesHeader>How’d we do with the email?</PagesHeader>
    <PaperText style={[Typography.body16, styles.subtitle]}>Your feedback drives improvement, thanks!</PaperText>
    {REASONS.map(reason => (
      <SheetRow key={reason} item={{title: reason}} onPress={() => onSelect(reason)} />
    ))}
    <SheetRow item={{title: 'Other'}} onPress={onOther} />
  </View>
);

const styles = StyleSheet.create({
  page: {paddingBottom: 14},
  subtitle: {marginTop: -8, marginBottom: 8, marginHorizontal: 14, color: Colors.GREY._TWO},
});
