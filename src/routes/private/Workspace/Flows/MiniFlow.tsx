/*
 * Shows a flow as a full card: title and status, the scheduled sending date if there is one, and a
 * second row below. What a tap on the card or its menu does comes from useMiniFlow. As an
 * observer, the card follows changes in the observable data it reads. Guests in the project get no
 * menu button.
 */
import {observer} from 'mobx-react-lite';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import type {NonRealmFlow} from '@/model/entities/NonRealmFlow';
import {ThreeDots} from '@/src/app/Components/buttons/ThreeDots';
import {Typography} from '@/src/app/Components/texts/Typography';
import {isGuestIn} from '../isGuestIn';
import {EntityContainer} from './EntityContainer';
import {FirstRow} from './FirstRow';
import {menuCorner} from './menuCorner';
import {ScheduledTextPlusIcon} from './ScheduledTextPlusIcon';
import {SecondRow} from './SecondRow';
import {useMiniFlow} from './useMiniFlow';

interface MiniFlowProps {
  flow: NonRealmFlow;
  workspaceId?: string;
  /** The name of the screen in the analytics. */
  page: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The style is split off for the container, and the remaining props go to useMiniFlow as they are.
 */
export const MiniFlow = observer(function MiniFlow({style, ...props}: MiniFlowProps) {
  const {flow} = props;
  const {onFlowPress, onThreeDotsPress} = useMiniFlow(props);
  // Read once, so the check and the date that is shown below can't differ within a render.
  const scheduledFor = flow.getScheduledToBeSent();

  return (
    <EntityContainer
      onPress={onFlowPress}
      style={style}
      testID={TestIds.PROJECT.VIEW._MINI_FLOW}
      corner={
        isGuestIn(props.workspaceId) ? null : (
          <ThreeDots
            accessibilityLabel={`Options for ${flow.title ?? 'this file'}`}
            onPress={onThreeDotsPress}
            style={menuCorner}
            testID={TestIds.PROJECT.VIEW._MINI_FLOW_THREE_DOTS}
          />
        )
      }
    >
      <FirstRow flow={flow} />
      {scheduledFor ? (
        <ScheduledTextPlusIcon
          date={scheduledFor}
          clockColor={Colors.GREY._NINE}
          clockStyle={styles.clock}
          textStyle={[Typography.caption12, styles.scheduled]}
          style={styles.schedule}
        />
      ) : null}
      <SecondRow flow={flow} style={styles.progress} />
    </EntityContainer>
  );
});

/**
 * The optional schedule line brings its own top margin, so leaving it out leaves no gap between
 * the rows.
 */
const styles = StyleSheet.create({
  schedule: {marginTop: 10},
  clock: {marginRight: 6},
  scheduled: {color: Colors.GREY._TWO},
  progress: {marginTop: 16},
});
