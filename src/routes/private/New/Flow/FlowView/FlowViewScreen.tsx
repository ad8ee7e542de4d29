/*
 * Connects the screen's controller with its view. The controller is created outside the provider,
 * because the provider needs the `flowId` that it works out. The same controller object then goes
 * down to the container as a prop.
 */
import {observer} from 'mobx-react-lite';
import type {SmartFileScreenData} from '@/controllers/SmartFiles/SmartFileScreenData';
import {FlowContainer} from './FlowContainer';
import {FlowProvider} from './FlowSettingsContext';
import {useFlowViewScreenViewController} from './useFlowViewScreenViewController';

interface FlowViewScreenProps {
  componentId: string;
  data: SmartFileScreenData;
}

/** Shows one smart file: either the responses of its clients, or its builder. */
export const FlowViewScreen = observer(function FlowViewScreen({componentId, data}: FlowViewScreenProps) {
  const screen = useFlowViewScreenViewController(componentId, data);
  return (
    <FlowProvider componentId={componentId} flowId={screen.flowId} data={data}>
      <FlowContainer componentId={componentId} data={data} screen={screen} />
    </FlowProvider>
  );
});
