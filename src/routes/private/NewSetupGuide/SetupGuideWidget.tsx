/*
 * Sums up the progress of the setup guide in a small card that leads to the guide when pressed.
 * The view controller supplies the texts, the progress and both handlers, while this component
 * only chooses the layout. `allStepsCompleted` decides between the progress line and a plain link,
 * and `isSettings` decides whether the card can be dismissed.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {AnimatedView} from '@/platform/animation';
import {SvgImage} from '@/platform/svg';
import {Icon} from '@/src/app/Components/images/Icon';
import {ProgressLine} from '@/src/app/Components/motion/ProgressLine';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {guidePictures} from './guidePictures';
import {useSetupGuideWidgetViewController} from './useSetupGuideWidgetViewController';

/** In the settings, the card stays visible when all steps are done. */
export const SetupGuideWidget = observer(function SetupGuideWidget({isSettings = false}: {isSettings?: boolean}) {
  // The hook isn't told about `isSettings`, so everything that differs in the settings is decided
  // below: the margins and shadow, the title's width and the dismiss button.
  const {picture, title, percent, allStepsCompleted, onPressContinueSetUp, onDismiss} =
    useSetupGuideWidgetViewController();

  // The dismiss button is a sibling of the large Pressable and not its child, so hiding the card
  // doesn't also open the guide. It comes last to lie on top of the card's corner, where the two
  // overlap.
  return (
    <AnimatedView animation="fadeIn" duration={400} style={[styles.card, isSettings && styles.inSettings]}>
      <Pressable
        accessibilityRole="button"
        onPress={onPressContinueSetUp}
        style={({pressed}) => [styles.content, pressed && styles.pressed]}
      >
        <View style={styles.row}>
          <SvgImage source={guidePictures[picture]} width={40} />
          <View style={styles.words}>
            <PaperText style={[styles.title, !isSettings && styles.narrow]}>{title}</PaperText>
            {allStepsCompleted ? null : <PaperText style={styles.link}>Continue setup</PaperText>}
          </View>
        </View>
        {allStepsCompleted ? (
          <PaperText style={[styles.link, styles.done]}>Go to setup</PaperText>
        ) : (
          <View style={styles.progress}>
            <View style={styles.line}>
              <ProgressLine percent={Number(percent)} />
            </View>
            <PaperText style={styles.percent}>{percent}%</PaperText>
          </View>
        )}
      </Pressable>
      {isSettings ? null : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Hide setup guide"
          onPress={onDismiss}
          style={styles.dismiss}
        >
          <Icon name="close-16" color={Colors.GREY._EIGHT} />
        </Pressable>
      )}
    </AnimatedView>
  );
});

/**
 * `narrow` keeps the title clear of the dismiss button. In a `TabFooter` 400 wide, the card gets
 * 93% of 380, about 353, so the button starts at about 309. The title starts at 12 + 40 + 12 = 64
 * and ends at 64 + 240 = 304 at most. `alignSelf` centers the card although the footer aligns its
 * children to the right.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: '93%',
    borderRadius: 2,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: `0 4px 16px ${Colors.BLACK.SHADOW._FIVE}`,
  },
  inSettings: {marginTop: 16, marginBottom: 4, boxShadow: `0 2px 4px ${Colors.BLUE._ELEVEN_OPACITY_06}`},
  content: {gap: 10, padding: 12},
  pressed: {opacity: 0.6},
  row: {flexDirection: 'row', gap: 12},
  words: {flex: 1, gap: 2},
  title: {...Typography.emphasis14, fontWeight: 'bold'},
  narrow: {maxWidth: SCREEN._WIDTH * 0.6},
  link: {...Typography.emphasis14, fontWeight: 'bold', color: Colors.BLUE._THREE},
  done: {alignSelf: 'flex-end', fontSize: 16},
  progress: {flexDirection: 'row', alignItems: 'center', gap: 8},
  line: {flex: 1},
  percent: {...Typography.emphasis14, fontVariant: ['tabular-nums']},
  dismiss: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
