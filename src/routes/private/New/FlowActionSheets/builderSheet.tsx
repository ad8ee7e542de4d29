import {observer} from 'mobx-react-lite';
import type {ComponentType} from 'react';
import type {ReportedBlock} from '@/bridge/PageReports';
import {lazyComponent} from '@/src/app/Components/screens/lazyComponent';
import type {SmartFileBuilder} from '../Flow/FlowView/useSmartFileBuilderViewController';

export interface BuilderSheetContext extends Pick<SmartFileBuilder, 'builder' | 'event' | 'onScreenEvents'> {
  flowId: string;
  block: ReportedBlock;
}

export type BuilderSheet = ComponentType<{context: BuilderSheetContext}>;

/** Defines a sheet and its props. The sheet's code is loaded when it's first shown. */
export function builderSheet<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  propsFrom: (context: BuilderSheetContext) => NoInfer<Props>,
): BuilderSheet {
  const Sheet = lazyComponent(load);
  return observer(({context}) => <Sheet {...propsFrom(context)} />);
}

/** The props of most sheets that belong to a block. */
export const blockProps = ({flowId, block, event}: BuilderSheetContext) => ({
  flowId,
  block,
  onMove: event.onMove,
  onClose: event.onBlockClose,
});
