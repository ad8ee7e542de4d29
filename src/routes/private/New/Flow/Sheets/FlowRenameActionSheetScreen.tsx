/*
 * Asks for a new name for a smart file, or for the name of a new project when
 * `isChooseWorkspaceName` is set. That flag picks the wording, the kind of modal, whether the name
 * starts selected, and what happens on submit. NameForm holds the text, and the caller's
 * `onSubmit` acts on the name.
 */
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {TestIds} from '@/constants/TestIds';
import {FlowAnalyticsActions} from '@/controllers/SmartFiles/flowAnalytics';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {dismissKeyboard} from '@/platform/keyboard';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {NameForm} from './NameForm';
import {useFlowSheet} from './useFlowSheet';

interface FlowRenameData {
  /**
   * Without an id, useFlowSheet looks up no flow and the status is undefined.
   */
  id?: string;
  title?: string;
  /**
   * The result is ignored, so a returned promise isn't awaited.
   */
  onSubmit(values: {title: string}): unknown;
  /** Asks for the name of a new project instead. */
  isChooseWorkspaceName?: boolean;
  onClosed?(): void;
}

const {_LIGHT_BOX, _MODAL} = NavigationAdapter.ORDER;

export function FlowRenameActionSheetScreen({componentId, data}: {componentId: string; data: FlowRenameData}) {
  const {title, onSubmit, isChooseWorkspaceName = false} = data;
  const onClosed = () => {
    data.onClosed?.();
    dismissKeyboard();
  };
  // `onClosed` comes after the spread to replace the caller's own; the other way round, the
  // keyboard would not be dismissed when the caller passes one.
  const sheet = useFlowSheet(componentId, {...data, onClosed}, ['flow_rename', 'Flow Rename Screen'], {
    modalType: isChooseWorkspaceName ? _LIGHT_BOX : _MODAL,
  });

  return (
    <NameForm
      sheet={sheet}
      title={isChooseWorkspaceName ? 'Choose Name' : 'Rename'}
      label={isChooseWorkspaceName ? 'Project name' : `${EntityUINames.FILE_SINGLE_FIRST_CAPITAL} name`}
      placeholder="Corporate price guide, Design proposal…"
      initialName={title}
      isNameSelected={isChooseWorkspaceName}
      leastCharacters={2}
      testID={TestIds.FLOW.BUILDER._RENAME_FLOW}
      onSubmit={name => {
        // Naming a project logs no flow action.
        if (!isChooseWorkspaceName) sheet.logAction(FlowAnalyticsActions.renameSmartFile);
        onSubmit({title: name});
        // The next screen opens in place of this sheet.
        if (isChooseWorkspaceName) NavigationAdapter.dismissOverlay(componentId);
      }}
    >
      {isChooseWorkspaceName ? null : (
        <PaperText style={[Typography.body14, styles.note]}>FYI, your client will see the name you choose</PaperText>
      )}
    </NameForm>
  );
}

const styles = StyleSheet.create({note: {marginTop: 14, color: Colors.GREY._TWO}});
