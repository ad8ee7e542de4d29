/*
 * Draws the middle of a project's top bar, where two layers share one place: the project's name
 * and a button with its stage. Both take their opacity from a single scroll offset, fed by scroll
 * events on AppEventBus, so they cross-fade as the cover leaves. The label and icon come from
 * stageChip. A tap only sends an event for this project and leaves the reaction to its listeners.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {AppEventBus} from '@/core/AppEventBus';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {IS_IPHONE} from '@/platform/device';
import {createScrollOffset, FollowingView} from '@/platform/scrollOffset';
import type {Course} from '@/platform/scrollOffset/types';
import {Icon} from '@/src/app/Components/images/Icon';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {stageChip} from './stageChip';

export interface StageViewProps {
  workspace: {
    id: string;
    eventName?: string | null;
    stageId?: string | null;
    isArchived?: boolean | null;
    event?: object | null;
  };
  /** Whether the member can move the project to another stage. Guests can't. */
  canMove: boolean;
}

/** How far a page has to be scrolled until the cover with the project's name has left the screen. */
const COVER_HEIGHT = IS_IPHONE ? 174 : 164;

/**
 * The first row holds scroll distances and the second the opacity at each. On an iPhone the name
 * goes from 0 at 58 to 1 at 174, when the cover is gone.
 */
const NAME: Course = [
  [COVER_HEIGHT / 3, COVER_HEIGHT],
  [0, 1],
];
/**
 * On an iPhone the chip goes from 1 at the top to 0 at 87. The name starts to appear at 58, so the
 * two overlap between 58 and 87.
 */
const CHIP: Course = [
  [0, COVER_HEIGHT / 2],
  [1, 0],
];

/** A button with the project's stage. While the cover scrolls away, the project's name replaces it. */
export function StageView({workspace, canMove}: StageViewProps) {
  const {label, icon, hasChevron} = stageChip(workspace);
  const offset = useCoverOffset(workspace.id);
  const onPress = () => {
    // The listener name is made from the event and this project's id, so a listener has to build
    // it from the same two.
    void AppEventBus.asyncEmit(WorkspaceController.generateListenerName(EVENT.WORKSPACE._TITLE_PRESSED, workspace.id));
  };

  // The name is hidden from screen readers and lets touches through, because it covers the same
  // area as the button.
  return (
    <View style={styles.place}>
      <FollowingView aria-hidden offset={offset} opacity={NAME} style={[styles.layer, styles.untouchable]}>
        <PaperText numberOfLines={1} style={styles.name}>
          {workspace.eventName}
        </PaperText>
      </FollowingView>
      <FollowingView offset={offset} opacity={CHIP} style={styles.stage}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Stage: ${label}`}
          disabled={!canMove}
          onPress={onPress}
          style={({pressed}) => [styles.chip, pressed && styles.pressed]}
          testID={TestIds.PROJECT.VIEW._STAGE_PICKER}
        >
          {icon ? <Icon {...icon} /> : null}
          <PaperText numberOfLines={1} style={[Typography.title16, styles.label]}>
            {label}
          </PaperText>
          {hasChevron && canMove ? <Icon name="chevron-down-16" color={Colors.WHITE._ONE} /> : null}
        </Pressable>
      </FollowingView>
    </View>
  );
}

function useCoverOffset(workspaceId: string) {
  // createScrollOffset is passed as an initializer, so later renders keep the same offset object.
  const [offset] = useState(createScrollOffset);
  useOnMount(() => {
    const scrolled = WorkspaceController.generateListenerName('scroll', workspaceId);
    // Sets the value on the offset object rather than through a state setter, so scrolling doesn't
    // make StageView render again.
    const subscription = AppEventBus.instance.addListener(scrolled, (y: number) => offset.setValue(y));
    return () => subscription.remove();
  });
  return offset;
}

const styles = StyleSheet.create({
  place: {alignSelf: 'stretch', flex: 1},
  layer: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  // Not positioned absolutely, because the top bar makes room for the width of this element.
  stage: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  untouchable: {pointerEvents: 'none'},
  name: {fontWeight: '500', fontSize: SCREEN.DESIGN.TITLE._FONT_SIZE, color: Colors.WHITE._ONE},
  chip: {flexDirection: 'row', alignItems: 'center', minHeight: 44, maxWidth: '100%', gap: 8, paddingHorizontal: 8},
  pressed: {opacity: 0.6},
  label: {flexShrink: 1, fontWeight: '500', letterSpacing: 0.3, color: Colors.WHITE._ONE},
});
