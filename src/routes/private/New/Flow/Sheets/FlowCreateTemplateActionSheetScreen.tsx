/*
 * Asks for a name under which a smart file is saved as a template. NameForm holds the text and the
 * save button, while this component supplies the wording, the tip and the sheet. A submitted name
 * is logged and passed to the caller, which does the saving.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {FlowAnalyticsActions} from '@/controllers/SmartFiles/flowAnalytics';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {NameForm} from './NameForm';
import {useFlowSheet} from './useFlowSheet';

interface FlowCreateTemplateData {
  id: string;
  /**
   * Gets the name in an object, the shape that the rename sheet uses too.
   */
  onSubmit(values: {title: string}): void;
  onClosed?(): void;
}

const ids = TestIds.FLOW.BUILDER.THREE_DOTS_FLOW_ACTION_MENU;

export function FlowCreateTemplateActionSheetScreen(props: {componentId: string; data: FlowCreateTemplateData}) {
  const {componentId, data} = props;
  // The empty options change nothing, so the sheet keeps the defaults of useFlowSheet.
  const sheet = useFlowSheet(componentId, data, ['flow_save_template', 'Flow Create Template Screen'], {});
  return (
    <NameForm
      sheet={sheet}
      title="Save as a template"
      label="Template name"
      placeholder="Corporate price guide, Project pitch etc.."
      leastCharacters={3}
      testID={ids._TEMPLATE_NAME}
      saveTestID={ids._SAVE_TEMPLATE}
      onSubmit={title => {
        // NameForm gets here only with three characters or more: 'ab' leaves the button disabled,
        // 'abc' enables it.
        sheet.logAction(FlowAnalyticsActions.saveAsTemplate);
        data.onSubmit({title});
      }}
    >
      <View style={styles.tip}>
        <Icon name="idea" color={Colors.GREY._TWO} />
        <PaperText style={[Typography.body14, styles.text]}>
          <PaperText style={styles.strong}>Pro tip:</PaperText> Choose a name your client will expect to see. Your
          template name will be used when sending this template automatically through an automation.
        </PaperText>
      </View>
    </NameForm>
  );
}

const styles = StyleSheet.create({
  tip: {flexDirection: 'row', gap: 12, marginTop: 24},
  text: {flex: 1},
  strong: {fontWeight: '600'},
});
