/*
 * Presents the desktop website as a scrolling list of panels with a floating button. Both the
 * pictures and the button report to one handler from the hook, which tells them apart by the text
 * it receives.
 */
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {IS_ANDROID} from '@/platform/device';
import {SvgImage} from '@/platform/svg';
import {QNGradientButtonWrapper} from '@/src/app/Components/buttons/QNGradientButtonWrapper';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {desktopPanels} from './desktopPanels';
import {useSetupGuideDesktop} from './useSetupGuideDesktop';

/**
 * Both the label and the argument of onPress, so a new wording also changes what the hook
 * receives.
 */
const BUTTON = 'EXPERIENCE QUILLNEST ON DESKTOP';
/**
 * Leaves 24 on each side, as the content is centred. The value is computed once when the module
 * loads. With a screen width of 390 it is 342, and a picture with a ratio of 1.5 becomes 228 high.
 */
const WIDTH = SCREEN._WIDTH - 48;

export function SetupGuideDesktop({componentId}: {componentId: string}) {
  const {onPress} = useSetupGuideDesktop(componentId);

  // A panel's title is its key, the label of its picture and the argument of the press, so it must
  // be unique in desktopPanels. The button sits outside the ScrollView and stays in place while
  // the panels move.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <PaperText style={[Typography.display24, styles.text]}>{'Unlock the power\nof our desktop website.'}</PaperText>
        {desktopPanels.map(({title, subtitle, picture, ratio}) => (
          <View key={title} style={styles.panel}>
            <PaperText style={[Typography.title20, styles.text]}>{title}</PaperText>
            <PaperText style={[Typography.body16, styles.text, styles.subtitle]}>{subtitle}</PaperText>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={title}
              onPress={() => onPress(title)}
              style={({pressed}) => pressed && styles.pressed}
            >
              <SvgImage source={picture} width={WIDTH} height={WIDTH / ratio} />
            </Pressable>
          </View>
        ))}
      </ScrollView>
      <QNGradientButtonWrapper isFloating isEnabled buttonText={BUTTON} onPress={() => onPress(BUTTON)} />
    </View>
  );
}

/**
 * On Android, the two bar heights are added to the top padding: bars of 56 and 24 would give 96,
 * against 16 elsewhere. A missing status bar height counts as 0. The large bottom padding lets the
 * last panel scroll clear of the floating button.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  content: {
    alignItems: 'center',
    paddingTop: 16 + (IS_ANDROID ? SCREEN._NAV_BAR_HEIGHT + (SCREEN._STATUS_BAR_HEIGHT ?? 0) : 0),
    paddingBottom: 150,
  },
  text: {textAlign: 'center'},
  panel: {alignItems: 'center', gap: 8, marginTop: 70},
  subtitle: {color: Colors.GREY._TWO, marginBottom: 16},
  pressed: {opacity: 0.6},
});
