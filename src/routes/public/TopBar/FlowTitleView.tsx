/*
 * Draws a file's title in the top bar above the name of its project, with its status and, for a
 * file scheduled to be sent, a clock. The file is fetched through getFlow on each render, and the
 * room for both lines is worked out from the screen's width. The whole block is one button, which
 * records the tap and then calls showRename. A sample file gets its own wording and shows no
 * status.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {showRename} from '@/controllers/SmartFiles/showRename';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import type {NonRealmFlow} from '@/model/entities/NonRealmFlow';
import {FlowStatusView} from '@/src/app/Components/domain/FlowStatusView';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface FlowTitleViewProps {
  getFlow(): Pick<NonRealmFlow, 'id' | 'title' | 'status' | 'expired' | 'scheduledToBeSent'>;
  /** The name of the project. */
  eventName: string;
  /** Whether the title leaves room for the “Attach” button. */
  defaultTitle?: boolean;
  /** Whether this is the sample file with which a new member tries the builder. */
  showTestFlow?: boolean;
}

/** A tap lets the member rename the file. */
export const FlowTitleView = observer(function FlowTitleView(props: FlowTitleViewProps) {
  const {getFlow, eventName, defaultTitle, showTestFlow} = props;
  // Calling getFlow inside the observer lets MobX track the observables that it reads, so a change
  // to them redraws the title.
  const flow = getFlow();
  const isScheduled = !!flow.scheduledToBeSent;
  // The clock needs space next to the title, so a scheduled file reserves as much as one with
  // defaultTitle. On a screen 390 wide, the title gets 182 in those cases and 270 otherwise.
  const titleWidth = SCREEN._WIDTH - (defaultTitle || isScheduled ? 208 : 120);
  // The clock isn't on this line, so scheduling doesn't matter: a screen 390 wide leaves 246 with
  // defaultTitle and 342 without.
  const projectWidth = SCREEN._WIDTH - (defaultTitle ? 144 : 48);

  const onPress = () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'rename_flow', {
      action: 'rename',
      source: 'title',
    });
    void showRename({flow});
  };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityHint="Renames the file"
      onPress={onPress}
      style={({pressed}) => [styles.block, pressed && styles.pressed]}
    >
      <View style={styles.row}>
        <PaperText numberOfLines={1} style={[Typography.title14, {maxWidth: titleWidth}]}>
          {showTestFlow ? `${UserController.getConnectedUser().name}'s file` : flow.title?.trim()}
        </PaperText>
        {showTestFlow ? null : <FlowStatusView flow={flow} />}
        {isScheduled ? <Icon name="clock-16" color={Colors.GREY._TWO} style={styles.clock} /> : null}
      </View>
      <PaperText numberOfLines={1} style={[Typography.caption12, styles.project, {maxWidth: projectWidth}]}>
        {showTestFlow ? 'Sample Project' : eventName}
      </PaperText>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  block: {minHeight: 44, justifyContent: 'center', paddingTop: 4},
  pressed: {opacity: 0.6},
  row: {flexDirection: 'row', alignItems: 'center', gap: 4},
  clock: {marginLeft: 2},
  project: {color: Colors.GREY._TWO},
});
