/*
 * Shows the bar under the responses of a file, with one button to edit the file and one to share
 * it. Sharing goes straight to the caller's handler, while editing is reported to analytics first.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EntityUINames} from '@/constants/EntityUINames';
import {TestIds} from '@/constants/TestIds';
import {IntercomController} from '@/core/IntercomController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {FooterBar} from '@/src/app/Components/screens/FooterBar';

interface ShareAndEditProps {
  onNavigateToEdit?(): void;
  attachToEmail(): void;
}

export function ShareAndEdit({onNavigateToEdit, attachToEmail}: ShareAndEditProps) {
  // Both events are logged before the handler runs, so they are also recorded when no handler was
  // given or when it only opens a question.
  const onClickEdit = () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'edit_flow', {page: 'responses'});
    IntercomController.instance.logEventWrapped('flow_builder_edit_shared');
    onNavigateToEdit?.();
  };
  return (
    <FooterBar>
      <QNActionButton theme="secondary" text={`EDIT ${EntityUINames.FILE_SINGLE_ALL_CAPITAL}`} onPress={onClickEdit} />
      <QNActionButton
        theme="primary alternative"
        text="SHARE"
        onPress={attachToEmail}
        testID={TestIds.FLOW.BUILDER._SHARE_FLOW_BUTTON}
      />
    </FooterBar>
  );
}
