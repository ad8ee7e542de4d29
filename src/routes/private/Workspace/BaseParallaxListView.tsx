/*
 * Renders a page as a sectioned list that scrolls together with a header owned by the pager.
 * Subclasses supply the sections, rows, footer and empty view, while this class picks between a
 * blank page, a placeholder and the list. On mount the page registers with the pager from the
 * context, which can then scroll it through scrollToOffset. The pager also gives the offsets and
 * the scroll props that the list needs. Subclasses have to set the initial state, and
 * _refreshState ends the page's own loading.
 */
import {Observer} from 'mobx-react-lite';
import type {ReactElement, ReactNode, RefObject} from 'react';
import {createRef} from 'react';
import {View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {COMPOSER_SOURCE} from '@/constants/AppConstants/COMPOSER_SOURCE';
import {IM_INTERESTED} from '@/constants/AppConstants/IM_INTERESTED';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {SCREEN_STATES} from '@/constants/DomainConstants/SCREEN_STATES';
import type {ValueOf} from '@/constants/ValueOf';
import {ComposerViewController} from '@/controllers/Emails/ComposerViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {type Section, SectionedList} from '@/src/app/Components/lists/SectionedList';
import {PendingFeed} from '@/src/app/Components/motion/PendingFeed';
import {BaseComponent} from '@/src/app/Components/screens/BaseComponent';
import {type ParallaxList, ParallaxListContext, type ScrollablePage} from './Pager/ParallaxList';

export interface ProjectPageProps {
  componentId: string;
  /**
   * Only the id is read here. The workspace itself is looked up again on each use, so the page
   * doesn't hold on to an old one.
   */
  workspace: {id: string};
  title: string;
  /** Whether the screen is still opening. Until it has opened, the page shows nothing. */
  isScreenLoading: boolean;
  /**
   * Holds one of the screen states, not a yes or no. The placeholder depends on it being _LOADING.
   */
  isLoadingCompleted: ValueOf<typeof SCREEN_STATES>;
  userOnClick(user: NonRealmUser, appPath?: string): void;
}

export interface ProjectPageState {
  /** True until the page has rendered its own data. */
  isLoading: boolean;
}

export interface Reply {
  fromReply: boolean;
  feedItemId: string;
  subject: string;
}

/** One page of a project: a list of sections below the project's header. */
export abstract class BaseParallaxListView<
    Row,
    Group extends Section<Row>,
    Props extends ProjectPageProps = ProjectPageProps,
    State extends ProjectPageState = ProjectPageState,
  >
  extends BaseComponent<Props, State>
  implements ScrollablePage
{
  /**
   * Makes this.context the pager's value, so the page has to be rendered below a provider of this
   * context.
   */
  static contextType = ParallaxListContext;

  /**
   * Null while the blank page or the placeholder is shown, because the list isn't mounted then.
   */
  _innerRef: RefObject<ScrollablePage | null> = createRef();
  /** The color behind the rows. A page without rows is always white. */
  _pageColor: string = Colors.WHITE._THREE;

  /** Reads the sections from the model. The list renders again when this data changes. */
  abstract _getSections(): Group[];
  abstract _renderItem(row: {item: Row; index: number; section: Group}): ReactNode;
  abstract _renderListFooterComponent(): ReactElement | null;
  abstract _renderListEmptyComponent(): ReactElement | null;

  _renderSection(_group: {section: Group}): ReactElement | null {
    return null;
  }

  /**
   * The index keeps equal rows apart: "a" at positions 0 and 3 gives "a0" and "a3". A row that
   * moves gets a new key, so a page whose rows have an id can override this.
   */
  _keyExtractor(item: Row, index: number) {
    return `${item}${index}`;
  }

  _getAnalyticsPage(): string | undefined {
    return undefined;
  }

  /** The name for the analytics when the member opens the composer. */
  _getAnalyticsUnique(): string | undefined {
    return undefined;
  }

  /** Called with the rows that the member sees. */
  _onView = (_rows: Row[]) => {};

  /** Called after the member has sent an email from this page. */
  _refreshWorkspace = () => {};

  _refreshState = () => {
    this.log('componentDidMount _refreshState');
    // The cast is needed because TypeScript can't tell that an unknown State accepts this partial
    // object.
    this.setStateWrapper({isLoading: false} as Partial<State>);
  };

  componentDidMount() {
    super.componentDidMount();
    this._pager.register(this);
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    // Takes the page out of the pager, which would otherwise keep a reference to an unmounted
    // component.
    this._pager.register(null);
  }

  private get _pager() {
    return this.context as ParallaxList;
  }

  /** Undefined until the project has been loaded. */
  _getWorkspace() {
    return WorkspaceController.getWorkspaceById(this.props.workspace.id);
  }

  /**
   * Does nothing until the list is mounted.
   */
  scrollToOffset({offset, animated}: {offset: number; animated: boolean}) {
    this._innerRef.current?.scrollToOffset({offset, animated});
  }

  /**
   * Called without a reply, it starts a new message. The tap is tracked first, so it counts even
   * if the workspace isn't loaded and no composer opens.
   */
  _showComposer(reply?: Reply) {
    this.log('Showing composer after user pressed on send message or file button');
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, this._getAnalyticsUnique(), {
      from_reply: reply?.fromReply ? 'Yes' : 'No',
      page: this._getAnalyticsPage(),
    });
    const workspace = this._getWorkspace();
    if (!workspace) return;
    // The thread is passed only if the reply has a feedItemId. Spreading undefined or an empty
    // string adds no property at all.
    void ComposerViewController.showMessageComposerModal({
      workspaceId: workspace.id,
      decisionType: IM_INTERESTED,
      source: COMPOSER_SOURCE._FEED,
      postSendCallback: this._refreshWorkspace,
      fromReply: reply?.fromReply,
      ...(reply?.feedItemId && {replyToThread: reply}),
    });
  }

  render() {
    const {isScreenLoading, isLoadingCompleted} = this.props;
    if (isScreenLoading) return <View style={{flex: 1, backgroundColor: this._pageColor}} />;

    const {top, spacerHeight} = this._pager;
    // Both conditions have to hold. Once the project is no longer loading, the list shows even if
    // the page hasn't called _refreshState, and the same is true the other way round.
    if (this.state.isLoading && isLoadingCompleted === SCREEN_STATES._LOADING) {
      return <PendingFeed style={{flex: 1, paddingTop: top + spacerHeight, backgroundColor: Colors.WHITE._ONE}} />;
    }
    // The list is built inside the Observer callback so that MobX tracks what _getSections reads.
    // Building it directly in render would lose that, and changes in the model wouldn't update the
    // page.
    return <Observer>{() => this._renderList()}</Observer>;
  }

  /**
   * The list starts below top, and an empty header of spacerHeight keeps the first rows clear of
   * the project's header. The minimum content height lets even a short page scroll that header
   * away: with a screen of 800, top 100 and a spacer of 200, the content is at least 900 high in a
   * space of at most 700, which leaves 200 to scroll.
   */
  private _renderList() {
    const {top, spacerHeight, scroll} = this._pager;
    const sections = this._getSections();
    const backgroundColor = sections.length ? this._pageColor : Colors.WHITE._ONE;
    return (
      <SectionedList<Row, Group>
        {...scroll}
        ref={this._innerRef}
        data={sections}
        keyExtractor={(item, index) => this._keyExtractor(item, index)}
        renderItem={row => this._renderItem(row)}
        renderSectionHeader={group => this._renderSection(group)}
        onView={this._onView}
        ListHeaderComponent={<View style={{height: spacerHeight}} />}
        ListFooterComponent={this._renderListFooterComponent()}
        ListEmptyComponent={this._renderListEmptyComponent()}
        style={{flex: 1, marginTop: top, backgroundColor}}
        contentContainerStyle={{minHeight: SCREEN._HEIGHT - top + spacerHeight}}
      />
    );
  }
}
