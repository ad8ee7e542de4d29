/*
 * Combines the store, the rating and the rewrites into the one object that the draft sheet renders
 * from. It also decides where the sheet stands: it rises shortly after mounting, goes to the top
 * for a rewrite or an error, and is lowered by the Android back button. The store entry and the
 * inquiry controller are shared with the rest of the inquiry screen.
 */
import {useEffect} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {InquiryDataController} from '@/controllers/Inquiries/InquiryDataController';
import {InquiryNavigator} from '@/controllers/Inquiries/InquiryNavigator';
import {useAndroidBackButton} from '@/src/app/Components/screens/useAndroidBackButton';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import type {AutoSuggestion} from '@/stores/InquiryStore';
import {rootStore} from '@/stores/rootStore';
import type {useInquiryViewController} from '../Inquiry/useInquiryViewController';
import {trackDraft} from './trackDraft';
import {useDraftReaction} from './useDraftReaction';
import {useRewrites} from './useRewrites';

export interface MagicDraftProps {
  workspaceId: string;
  source: string;
  data: AutoSuggestion;
  inquiry: ReturnType<typeof useInquiryViewController>;
}

const {_LOAD, _ACTION} = ANALYTICS_EVENT_NAMES;
const {_MAIN, _LEARN_MORE} = ANALYTICS_PAGES.AI_COMPOSER;
const MS_UNTIL_RAISED = 600;
/**
 * Indexes into the snap points of the sheet, which must stay in the same order.
 */
const [LOWEST, MIDDLE, HIGHEST] = [0, 1, 2];

export function useMagicDraftViewController(props: MagicDraftProps) {
  const {workspaceId, source, data, inquiry} = props;
  // An entry for this workspace has to exist before the sheet is rendered, because its fields are
  // read straight away.
  const entry = rootStore.inquiryStore.inquiryData[workspaceId];
  // The loader stays until both the request and the time frame are over, so a fast answer doesn't
  // make it flash. An error is held back for just as long.
  const isRegenerating = entry.isRegenerating || inquiry.isInRegenerateTimeFrame;
  const isError = !isRegenerating && entry.isRegenerateError;
  const reaction = useDraftReaction(data);
  const rewrites = useRewrites(props);

  const {actionSheetRef} = useUltraActionSheet();
  const moveTo = (place: number) => actionSheetRef.current?.snapToIndex(place);

  useOnMount(() => {
    trackDraft(_LOAD, _MAIN, {source, ...inquiry.ids});
    void InquiryDataController.showAIResponseLearnMoreIfNeeded();
    const timer = setTimeout(() => moveTo(MIDDLE), MS_UNTIL_RAISED);
    // Cancels the pending move if the sheet goes away within the first 600 ms.
    return () => clearTimeout(timer);
  });

  // Stays true when a rewrite turns into an error, so the effect doesn't move the sheet a second
  // time at that point.
  const isWhole = isRegenerating || isError;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when rewriting starts or an error appears
  useEffect(() => {
    if (isWhole) moveTo(HIGHEST);
  }, [isWhole]);

  useAndroidBackButton(
    useLatestCallback(() => {
      // Returning true marks the press as handled. During a rewrite it therefore does nothing, and
      // the screen stays open.
      if (isRegenerating) return true;
      // Index 0 counts as false: from 1 or 2 the sheet is lowered first, and only a press at the
      // lowest point closes the screen.
      if (actionSheetRef.current?.sheetStateIndex) moveTo(LOWEST);
      else inquiry.closeScreen();
      return true;
    }),
  );

  return {
    ...reaction,
    ...rewrites,
    actionSheetRef,
    isRegenerating,
    isError,
    expand: () => moveTo(HIGHEST),
    // Passes the draft on as it came, including tags that the sheet replaces for display.
    onContinueWithThisDraft() {
      trackDraft(_ACTION, 'ai_composer_continue_with_prompt', inquiry.ids);
      inquiry.continueWithDraft(data);
    },
    onPressLearnMore() {
      // This page replaces the default one that trackDraft would send.
      trackDraft(_ACTION, 'ai_composer_learn_more', {page: _LEARN_MORE});
      void InquiryNavigator.showAboutMagicDraft();
    },
  };
}
