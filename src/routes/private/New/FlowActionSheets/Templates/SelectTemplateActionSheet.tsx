/*
 * Lets the member fill an invoice or contract block from a saved template. The templates come from
 * a store, and `observer` renders the sheet again as they load. A tap chooses a template's block
 * at once, except for a template with several contracts, which opens a second page to pick one of
 * them. `useTemplateChoice` keeps the choice and applies it, while this component keeps only the
 * template opened on the second page. “Start from blank” and the header's done button both end by
 * closing the sheet.
 */
import {observer} from 'mobx-react-lite';
import {useRef, useState} from 'react';
import type {ReportedBlock} from '@/bridge/PageReports';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {getReusableSmartFileTemplates} from '@/model/controllers/flow/reuse';
import type {PagerHandle} from '@/src/app/Components/pages/Pager';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {rootStore} from '@/stores/rootStore';
import {FlowSelectItemActionSheetScreen} from '../Select/FlowSelectItemActionSheetScreen';
import {ReusableSmartFileListItem} from './ReusableSmartFileListItem';
import type {ReusableTemplate, TemplateBlock} from './ReusableTemplate';
import {SelectedRow} from './SelectedRow';
import {useTemplateChoice} from './useTemplateChoice';

const {_INVOICE, _CONTRACT, _CONTRACT_INNER} = TestIds.FLOW.BUILDER.REUSABLE_BLOCKS;

/**
 * What differs between the two kinds. The keys are also passed to the loader as the kind of
 * template to fetch.
 */
const kinds = {
  invoice: {
    title: 'Add Invoice',
    heading: 'SELECT A TEMPLATE TO REUSE ITS INVOICE',
    testId: _INVOICE,
    blockIdOf: (template: ReusableTemplate) => template.action_block_data?.singular_block_id,
  },
  contract: {
    title: 'Add Contract',
    heading: 'SAVED CONTRACTS',
    testId: _CONTRACT,
    // Only used when the template doesn't have several contracts, so the first one is the one to
    // take. The result is undefined if the summary is missing.
    blockIdOf: (template: ReusableTemplate) => template.action_block_data?.per_block_data?.[0]?._id,
  },
};

interface SelectTemplateActionSheetProps {
  kind: keyof typeof kinds;
  flowId: string;
  block: ReportedBlock;
  onClose(): void;
}

/** The sheet stays open, so that the member can try several templates. */
export const SelectTemplateActionSheet = observer(function SelectTemplateActionSheet({
  kind,
  flowId,
  block,
  onClose,
}: SelectTemplateActionSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const pager = useRef<PagerHandle>(null);
  const {chosen, choose, startFromBlank, finish} = useTemplateChoice(flowId, block);
  // The template whose contracts fill the second page. It isn't a choice yet: that takes a tap on
  // one of the contracts.
  const [opened, setOpened] = useState<ReusableTemplate>();

  const {title, heading, testId, blockIdOf} = kinds[kind];
  const {smartFileTemplates, isLoadingTemplates, isLoadingMoreTemplates} = rootStore.reusableSmartFileTemplatesStore;
  // Leaves out the flow being edited, so that it can't be offered as its own template.
  const templates = (smartFileTemplates as readonly ReusableTemplate[]).filter(({_id}) => _id !== flowId);
  const countOf = (template?: ReusableTemplate) => template?.action_block_data?.count ?? 0;
  // With a count of 3, a contract template opens the second page. With 1, or without a summary,
  // which counts as 0, a tap chooses directly. Invoices never open the second page.
  const hasSeveral = (template: ReusableTemplate) => kind === 'contract' && countOf(template) > 1;

  const onPress = (template: ReusableTemplate) => {
    if (!hasSeveral(template)) return choose(template, blockIdOf(template));
    // Set together with the page change, so that the second page has its title and contracts when
    // it comes into view.
    setOpened(template);
    pager.current?.goToPageIndex(1);
  };
  // Returns a handler that runs the given step first and then closes the sheet.
  const thenClose = (end: () => void) => () => {
    end();
    close();
  };

  return (
    <FlowSelectItemActionSheetScreen<ReusableTemplate, TemplateBlock & {name: string}>
      actionSheetRef={actionSheetRef}
      pagerRef={pager}
      title={title}
      data={{
        sections: templates.length || kind === 'contract' ? [{title: heading, data: templates}] : [],
        topActions: [{label: 'Start from blank', onPress: thenClose(startFromBlank)}],
      }}
      renderItem={template => (
        <ReusableSmartFileListItem
          item={template}
          blockType={block.type}
          isSelected={!!template._id && template._id === chosen?.template._id}
          isMultiple={hasSeveral(template)}
          onPress={() => onPress(template)}
          testID={`${testId}.${template._id}`}
        />
      )}
      isLoading={isLoadingTemplates}
      isLoadingMore={isLoadingMoreTemplates}
      loadMore={() => {
        // Checks the unfiltered list, so loading can go on even if the only template so far is the
        // current flow. The end of the list can be reached before the first templates arrive or
        // repeatedly during one request, and neither case should start another.
        if (smartFileTemplates.length && !isLoadingMoreTemplates) void getReusableSmartFileTemplates([kind], false);
      }}
      innerItemsData={{
        title: opened?.title ?? '',
        subtitle: `Select one of ${countOf(opened)} contracts`,
        sections: (opened?.action_block_data?.per_block_data ?? []).map((contract, index) => ({
          title: `PAGE ${contract.page?.number}: ${contract.page?.title}`,
          data: [{...contract, name: `Contract ${index}`}],
        })),
        // Each contract is a section of its own, headed by its page. The check for `_id` keeps a
        // contract without an ID from looking selected while nothing is chosen, when both sides
        // would be undefined.
        renderItem: ({_id, name, first_line}) => (
          <SelectedRow
            title={name}
            isSelected={!!_id && _id === chosen?.blockId}
            onPress={() => opened && choose(opened, _id)}
            testID={`${_CONTRACT_INNER}.${_id}`}
          >
            <PaperText numberOfLines={1} style={[Typography.body14, {color: Colors.GREY._TWO}]}>
              {first_line}
            </PaperText>
          </SelectedRow>
        ),
      }}
      onDone={thenClose(finish)}
      onClose={onClose}
    />
  );
});
