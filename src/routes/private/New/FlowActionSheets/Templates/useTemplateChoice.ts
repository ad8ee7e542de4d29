import {useState} from 'react';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import type {ReusableTemplate} from './ReusableTemplate';

/** Fills a block from a template, or empties it. The web page shows each choice at once. */
export function useTemplateChoice(flowId: string, block: ReportedBlock) {
  const [choices, setChoices] = useState<readonly {template: ReusableTemplate; blockId?: string}[]>([]);
  const chosen = choices.at(-1);
  // The web page has rejected the last template, and keeps the previous one.
  useAppEvent(EVENT.FLOW._SERVER_ERROR, () => setChoices(all => all.slice(0, -1)));

  const apply = (template?: ReusableTemplate, blockId?: string) => {
    injectJavaScript(FlowBuilderCommands.applyReusableSFTemplate({template, blockId, blockType: block.type}));
    SmartFileBuilderBridge.setSmartFileBuilderData(flowId, {
      block: {...block, source_flow_id: template?._id, isBlockOverlayOn: false},
    });
  };
  return {
    chosen,
    startFromBlank: () => apply(),
    choose(template: ReusableTemplate, blockId?: string) {
      setChoices(all => [...all, {template, blockId}]);
      apply(template, blockId);
    },
    /**
     * If the member hasn't chosen a template, the new block starts blank. `chosen` is checked first, because a late
     * report of the web page may still say that the block is new, and the chosen content must not be deleted.
     */
    finish() {
      if (!chosen && block.isBlockOverlayOn) apply();
    },
  };
}
