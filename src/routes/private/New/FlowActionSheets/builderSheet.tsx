import {observer} from 'mobx-react-lite';
import type {ComponentType} from 'react';
import type {ReportedBlock} from '@/bridge/PageReports';
import {lazyComponent} from '@/src/app/Components/screens/lazyComponent';
import type {SmartFileBuilder} from '../Flow/FlowView/useSmartFileBuilderViewController';

/** What a sheet can know of the file under it, and do to it. */
export interface BuilderSheetContext extends Pick<SmartFileBuilder, 'builder' | 'event' | 'onScreenEvents'> {
  flowId: string;
  /** The selected one. */
  block: ReportedBlock;
}

export type BuilderSheet = ComponentType<{context: BuilderSheetContext}>;

/** A sheet whose script comes when it is first shown, and what it is given of the file. */
export function builderSheet<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  propsFrom: (context: BuilderSheetContext) => NoInfer<Props>,
): BuilderSheet {
  const Sheet = lazyComponent(load);
  return observer(({context}) => <Sheet {...propsFrom(context)} />);
}

/** What most sheets of a block are given. */
export const blockProps = ({flowId, block, event}: BuilderSheetContext) => ({
  flowId,
  block,
  onMove: event.onMove,
  onClose: event.onBlockClose,
});
