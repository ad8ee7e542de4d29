/*
 * Shows a project's details as a sectioned list, built on the shared parallax list. The sections
 * come from ProjectViewBuilderController for the event of the current workspace, and each item's
 * type then picks the view that draws its element. The workspace is read again on each of these
 * calls instead of being kept in state, so the header, rows and footer work from what
 * _getWorkspace returns at that moment. Without an event there are no sections, rows or footer.
 */
import {StyleSheet, View} from 'react-native';
import {PROJECT_DETAILS} from '@/constants/AppConstants/PROJECT_DETAILS';
import {Colors} from '@/constants/Colors';
import type {ProjectDetailsItem, ProjectDetailsSection} from '@/controllers/Projects/ProjectDetailsSection';
import {ProjectViewBuilderController} from '@/controllers/Projects/ProjectViewBuilderController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {PrivateSectionView} from '@/src/app/Components/domain/PrivateSectionView';
import {PendingFeed} from '@/src/app/Components/motion/PendingFeed';
import {BaseParallaxListView, type ProjectPageProps} from '../BaseParallaxListView';
import {DatesAndLocationsView} from './DatesAndLocationsView';
import {DetailsHeaderView} from './DetailsHeaderView';
import {NoteView} from './NoteView';
import {OwnCalendarView} from './OwnCalendarView';
import {LongTextView, ShortTextView} from './TextViews';

const {TYPES, SECTION_TYPES} = PROJECT_DETAILS;

interface ProjectDetailsProps extends ProjectPageProps {
  /** Whether the project came in as an inquiry, and is still in the stage for inquiries. */
  isInquiry: boolean;
}

export class ProjectDetailsListView extends BaseParallaxListView<
  ProjectDetailsItem,
  ProjectDetailsSection,
  ProjectDetailsProps
> {
  state = {isLoading: true};
  _pageColor = Colors.WHITE._ONE;

  /**
   * The base class has mount work of its own, which this override would replace without the super
   * call. The screen name is taken once, from isInquiry as it is at mount.
   */
  componentDidMount() {
    super.componentDidMount();
    QNAnalyticsController.startScreen(this._getAnalyticsPage());
  }

  _getAnalyticsPage() {
    return this.props.isInquiry ? 'Inquiry View' : 'Event View';
  }

  _getAnalyticsUnique() {
    return this.props.isInquiry ? 'view_inquiry_view' : 'view_event_view';
  }

  _getSections() {
    const event = this._getWorkspace()?.event;
    return event ? ProjectViewBuilderController.getProjectDetailsSectionObj(event) : [];
  }

  /**
   * The index keeps keys apart when two items share a type and a title. An item without a title
   * still gets a key, such as "X undefined 3" for type X at index 3.
   */
  _keyExtractor({type, element: {titleObj}}: ProjectDetailsItem, index: number) {
    return `${type} ${titleObj?.text} ${index}`;
  }

  /**
   * A section with a missing or empty title gets no header, but its items are still listed.
   */
  _renderSection({section: {type, title = '', subtitle}}: {section: ProjectDetailsSection}) {
    if (!title) return null;
    return (
      <PrivateSectionView title={title} subtitle={subtitle} showIcon={type !== SECTION_TYPES._SCHEDULED_SESSIONS} />
    );
  }

  _renderItem({item: {type, element}}: {item: ProjectDetailsItem}) {
    const workspace = this._getWorkspace();
    if (!workspace?.event) return null;
    switch (type) {
      case TYPES._HEADER:
        return <DetailsHeaderView workspace={workspace} userOnClick={this.props.userOnClick} />;
      case TYPES._DATES_AND_LOCATIONS:
        return <DatesAndLocationsView element={element} />;
      case TYPES._OWN_CALENDAR:
        return <OwnCalendarView componentId={this.props.componentId} element={element} event={workspace.event} />;
      case TYPES._LONG_TEXT:
        return <LongTextView element={element} />;
      // A type without a case of its own ends up here and is drawn as short text, so a new type
      // that needs another layout must get a case above.
      default:
        return <ShortTextView element={element} />;
    }
  }

  _renderListFooterComponent() {
    const event = this._getWorkspace()?.event;
    if (!event) return null;
    return event.isInViewMode ? <View style={styles.end} /> : <NoteView event={event} />;
  }

  _renderListEmptyComponent() {
    return <PendingFeed />;
  }
}

/** Leaves room for the bottom bar, which would otherwise cover the last row. */
const styles = StyleSheet.create({end: {height: 100}});
