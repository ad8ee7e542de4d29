/*
 * Shows the page for a stage without projects: picture, title, subtitle and sometimes a button.
 * The hook chooses the content from the stage id, and this component only lays it out. It is an
 * observer, so the page follows store values that are read during its render.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {isWidgetShown} from '@/controllers/SetupGuide/isWidgetShown';
import {SvgImage} from '@/platform/svg';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {StageButton} from './StageButton';
import {useEmptyStageViewController} from './useEmptyStageViewController';

export const EmptyStage = observer(function EmptyStage({stageId}: {stageId: string}) {
  // The button is optional, since many stages have nothing to offer but the text.
  const {image, title, subtitle, button} = useEmptyStageViewController(stageId);

  return (
    <View style={[styles.page, isWidgetShown() && styles.overWidget]}>
      <SvgImage source={image} width={220} height={168} />
      <PaperText style={[Typography.title20, styles.text, styles.title, SCREEN._IS_IPHONE_5 && styles.smallTitle]}>
        {title}
      </PaperText>
      <PaperText style={[Typography.body18, styles.text, styles.subtitle, SCREEN._IS_IPHONE_5 && styles.smallSubtitle]}>
        {subtitle}
      </PaperText>
      {button && <StageButton {...button} />}
    </View>
  );
});

/**
 * In the style arrays later entries win, so the small variants must come after the normal ones.
 * With the widget the top padding drops from 58 to 8, which moves the content up by 50 points.
 */
const styles = StyleSheet.create({
  page: {alignItems: 'center', paddingTop: 58, paddingBottom: 32},
  overWidget: {paddingTop: 8}, // otherwise the widget hides the button on phones with a navigation bar
  text: {marginTop: 10, marginHorizontal: 20, textAlign: 'center'},
  title: {fontWeight: '500'},
  smallTitle: {fontSize: 18, lineHeight: 22},
  subtitle: {lineHeight: 22, color: Colors.GREY._TWO},
  smallSubtitle: {fontSize: 16, lineHeight: 20},
});
