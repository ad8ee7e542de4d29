/*
 * Shows the files of a project as a list with titled sections. On mounting, it requests the
 * attachments, which end up in the workspace model, and fileSections turns that model into
 * sections of typed rows. The type of a row then decides which card renders it, and the type of a
 * section decides its title. Scrolling, listeners and access to the workspace come from the base
 * class.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {COMPONENTS} from '@/constants/AppConstants/COMPONENTS';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {FeatureFlagController} from '@/core/FeatureFlagController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {BaseParallaxListView} from '../BaseParallaxListView';
import {MiniFlow} from '../Flows/MiniFlow';
import {FileAttachmentCardView} from './FileAttachmentCardView';
import {type FileRow, type FileSection, fileSections, keyOfFile} from './fileSections';
import {ImagePairView} from './ImagePairView';
import {NoFilesView} from './NoFilesView';
import {QNFileCardView} from './QNFileCard/QNFileCardView';

/**
 * The Record type makes the compiler demand a title here when a new row type is added.
 */
const TITLES: Record<FileSection['type'], string> = {
  flow: EntityUINames.SMART_FILES_MANY_ALL_CAPITAL,
  workspaceFile: 'QUILLNEST FILES',
  fileAttachment: 'ATTACHMENTS',
  imagePair: 'IMAGES',
};

export class WorkspaceFilesListView extends BaseParallaxListView<FileRow, FileSection> {
  state = {isLoading: true};

  componentDidMount() {
    // The base class does its own mounting work before this screen starts tracking, loading and
    // listening.
    super.componentDidMount();
    QNAnalyticsController.startScreen('Files');
    // Mounting doesn't wait for the request. Its errors are caught inside the method, so the
    // ignored promise doesn't reject.
    void this._refreshWorkspaceAttachments();
    this.addListener(EVENT.MODAL._REFRESH_FILE_LIST_, this._refreshState);
  }

  /** Loads the attachments into the model, which the list observes. */
  async _refreshWorkspaceAttachments() {
    try {
      await WorkspaceController.getWorkspaceAttachments(this.props.workspace.id);
    } catch (error) {
      // A failed request is logged and goes no further, so the list keeps showing the files that
      // the model already has.
      this.log('_refreshWorkspaceAttachments - Error getting workspace', error);
    }
  }

  _getAnalyticsPage() {
    return ANALYTICS_PAGES.WORKSPACE_FILES;
  }

  _getAnalyticsUnique() {
    return 'files_list';
  }

  _getSections() {
    const workspace = this._getWorkspace();
    // Either flag is enough to include the flows. With both off, their section is left out even if
    // the project has some.
    const {isFlowsEnabled, isInFlowsCohort} = FeatureFlagController.instance;
    // Without a workspace there are no sections, rather than an error.
    return workspace ? fileSections(workspace, isFlowsEnabled || isInFlowsCohort) : [];
  }

  /**
   * Keys come from the content of a row and not from its position, so a card keeps its state, such
   * as unfolded details, when other files are added before it.
   */
  _keyExtractor(row: FileRow) {
    return keyOfFile(row);
  }

  _renderSection({section}: {section: FileSection}) {
    return (
      <PaperText accessibilityRole="header" aria-level={2} style={[Typography.emphasis12, styles.title]}>
        {TITLES[section.type]}
      </PaperText>
    );
  }

  _renderItem({item}: {item: FileRow}) {
    // The side margins are set here once for the four kinds of cards, which therefore don't need
    // their own.
    return <View style={styles.row}>{this._renderFile(item)}</View>;
  }

  /**
   * Checking the type also narrows row.item, which is an array for an image pair and a single
   * entity otherwise. The cases cover the whole FileRow union, so a new type needs a case here.
   */
  private _renderFile(row: FileRow) {
    switch (row.type) {
      case 'flow':
        return <MiniFlow flow={row.item} workspaceId={this.props.workspace.id} page={this._getAnalyticsPage()} />;
      case 'workspaceFile':
        return <QNFileCardView file={row.item} />;
      case 'fileAttachment':
        return <FileAttachmentCardView file={row.item} sentOn={row.sentOn} senderId={row.senderId} />;
      case 'imagePair':
        return <ImagePairView images={row.item} componentId={this.props.componentId} />;
    }
  }

  _renderListEmptyComponent() {
    return <NoFilesView />;
  }

  /** Leaves room for the bottom bar, which would otherwise cover the last rows. */
  _renderListFooterComponent() {
    return <View style={styles.footer} />;
  }
}

/**
 * ImagePairView subtracts the same margin twice from the window width. If the rows used another
 * value, two images would no longer fit the row exactly.
 */
const {SIDE_MARGINS} = COMPONENTS.PROJECT.FILES.FILES_LIST;

const styles = StyleSheet.create({
  title: {
    paddingTop: 16,
    paddingBottom: 14,
    paddingHorizontal: SIDE_MARGINS,
    fontSize: 13,
    letterSpacing: 0.4,
    color: Colors.GREY._TWO,
    backgroundColor: Colors.WHITE._THREE,
  },
  row: {marginHorizontal: SIDE_MARGINS, marginBottom: 20},
  footer: {height: 300},
});
