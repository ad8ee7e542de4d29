/*
 * Shows the reasons for archiving a project as a dialog card in a lightbox. The base class
 * supplies the frame and the dismissal, while the inner view lists the reasons and calls
 * `_dismiss` once one is chosen.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Colors} from '@/constants/Colors';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {BaseLightbox, type LightboxProps} from '@/src/app/Components/screens/BaseLightbox';
import {type NotInterestedData, NotInterestedReasonsView} from './NotInterestedReasonsView';

interface NotInterestedProps extends LightboxProps {
  data: NotInterestedData & {workspaceId: string; close?(): void};
}

export class NotInterestedContainerView extends BaseLightbox<NotInterestedProps> {
  /**
   * Field initializers of a subclass run right after `super(props)`, so the props are already
   * available here. The workspace may be missing, in which case the card shows no project name.
   */
  private readonly workspace = WorkspaceController.getWorkspaceById(this.props.data.workspaceId);

  constructor(props: NotInterestedProps) {
    super(props);
    QNAnalyticsController.startScreen('Archive Reasons');
  }

  _getAnalyticsPage() {
    return ANALYTICS_PAGES.ARCHIVE_REASONS;
  }

  _innerRender() {
    const {data} = this.props;
    return (
      <View role="dialog" aria-modal aria-label={data.title} style={styles.card}>
        <NotInterestedReasonsView data={data} name={this.workspace?.eventName} onChosen={this._dismiss} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  card: {width: '90%', maxHeight: '80%', borderRadius: 6, overflow: 'hidden', backgroundColor: Colors.WHITE._ONE},
});
