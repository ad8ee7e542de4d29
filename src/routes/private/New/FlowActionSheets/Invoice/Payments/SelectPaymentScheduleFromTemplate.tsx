/*
 * Lists templates that contain an invoice, so that their payment schedule can be reused in the
 * current block. Opening the sheet starts a load into the shared template store, and the observer
 * renders again as the store changes. Choosing a template marks it and sends it to the schedule
 * controller right away, so Done merely closes the sheet.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import type {ReportedBlock} from '@/bridge/PageReports';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {TestIds} from '@/constants/TestIds';
import {InvoicePaymentsScheduleController} from '@/controllers/SmartFileBuilder/InvoicePaymentsScheduleController';
import {AppEventBus} from '@/core/AppEventBus';
import {getReusableSmartFileTemplates} from '@/model/controllers/flow/reuse';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';
import {FlowSelectItemActionSheetScreen} from '../../Select/FlowSelectItemActionSheetScreen';
import {ReusableSmartFileListItem} from '../../Templates/ReusableSmartFileListItem';
import type {ReusableTemplate} from '../../Templates/ReusableTemplate';
import {useOverlaySheet} from '../../useOverlaySheet';

/**
 * Shared by the first load and the later ones, so that further pages continue the same list.
 */
const FILTERS = ['invoice'];

interface SelectPaymentScheduleProps {
  componentId: string;
  data: {flowId: string; block: ReportedBlock};
}

/** The sheet stays open, so that the member can try several templates. */
export const SelectPaymentScheduleFromTemplate = observer(function SelectPaymentScheduleFromTemplate({
  componentId,
  data: {flowId, block},
}: SelectPaymentScheduleProps) {
  const {sheetProps, close} = useOverlaySheet(componentId);
  // Starts undefined, and so may a template's _id. The list therefore also checks that the _id is
  // set, or such a template would look selected before any choice.
  const [chosenId, setChosenId] = useState<string>();
  useOnMount(() => {
    // True is passed for the load on opening, false when the list asks for more.
    void getReusableSmartFileTemplates(FILTERS, true);
    // If the web page rejects a change, this sheet closes, and so does the schedule below it.
    const refusals = AppEventBus.instance.addListener(EVENT.FLOW._PAYMENT_ACTIONS_ERROR, close);
    return refusals.remove;
  });

  const {smartFileTemplates, isLoadingTemplates, isLoadingMoreTemplates} = rootStore.reusableSmartFileTemplatesStore;
  // Leaves out the flow being edited, so it isn't offered as a source for itself.
  const templates = (smartFileTemplates as readonly ReusableTemplate[]).filter(({_id}) => _id !== flowId);
  // The mark is set before the controller is called and doesn't wait for a result. A later choice
  // replaces it.
  const choose = (template: ReusableTemplate) => {
    setChosenId(template._id);
    InvoicePaymentsScheduleController.reuseSchedule(
      template,
      template.action_block_data?.singular_block_id,
      block.type,
    );
  };

  return (
    <FlowSelectItemActionSheetScreen<ReusableTemplate>
      {...sheetProps}
      withOverlay
      title="Select a payment schedule"
      data={{sections: [{title: 'REUSE A PAYMENT SCHEDULE FROM A TEMPLATE', data: templates}]}}
      renderItem={template => (
        <ReusableSmartFileListItem
          item={template}
          blockType={block.type}
          isSelected={!!template._id && template._id === chosenId}
          onPress={() => choose(template)}
          testID={`${TestIds.FLOW.BUILDER.REUSABLE_BLOCKS._INVOICE}.${template._id}`}
        />
      )}
      isLoading={isLoadingTemplates}
      isLoadingMore={isLoadingMoreTemplates}
      loadMore={() => {
        // Checks the unfiltered list, so loading can go on even if the current flow is the only
        // template so far. It skips the call while nothing has been loaded or another page is on
        // its way.
        if (smartFileTemplates.length && !isLoadingMoreTemplates) void getReusableSmartFileTemplates(FILTERS, false);
      }}
      onDone={close}
    />
  );
});
