/*
 * Shows a flow as a compact card with its first row and, if allowed, a menu button in the corner.
 * It has no behaviour of its own: taps are handed to the caller's callbacks.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet} from 'react-native';
import {ThreeDots} from '@/src/app/Components/buttons/ThreeDots';
import {EntityContainer} from './EntityContainer';
import {FirstRow, type FlowFacts} from './FirstRow';
import {menuCorner} from './menuCorner';

/**
 * The type parameter lets a caller pass a richer flow than FlowFacts and get that same type back
 * in onFlowPress. The menu callback receives just the id.
 */
interface MicroFlowProps<Flow extends FlowFacts> {
  flow: Flow;
  /** Whether the file still exists and the member isn't a guest in the project. Otherwise the card has no menu. */
  isValid: boolean;
  onFlowPress(flow: Flow): void;
  onThreeDotsPress(flowId: string): void;
}

export const MicroFlow = observer(function MicroFlow<Flow extends FlowFacts>({
  flow,
  isValid,
  onFlowPress,
  onThreeDotsPress,
}: MicroFlowProps<Flow>) {
  return (
    <EntityContainer
      onPress={() => onFlowPress(flow)}
      corner={
        isValid ? (
          <ThreeDots
            accessibilityLabel={flow.title ? `Options for ${flow.title}` : undefined}
            onPress={() => onThreeDotsPress(flow.id)}
            style={menuCorner}
          />
        ) : null
      }
      style={styles.card}
    >
      <FirstRow flow={flow} />
    </EntityContainer>
  );
});

const styles = StyleSheet.create({card: {marginVertical: 8}});
