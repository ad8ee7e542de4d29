import {useState} from 'react';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {injectJavaScript} from '@/bridge/WebViewController';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import type {ReusableTemplate} from './ReusableTemplate';

/** Fills a block from templates, or empties it. What is chosen shows in the page at once. */
export function useTemplateChoice(flowId: string, block: ReportedBlock) {
  const [choices, setChoices] = useState<readonly {template: ReusableTemplate; blockId?: string}[]>([]);
  const chosen = choices.at(-1);
  useAppEvent(EVENT.FLOW._SERVER_ERROR, () => setChoices(all => all.slice(0, -1))); // the page keeps the one before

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
    /** A block in which nothing was chosen yet begins blank. A late report of the page must not empty a chosen one. */
    finish() {
      if (!chosen && block.isBlockOverlayOn) apply();
    },
  };
}
