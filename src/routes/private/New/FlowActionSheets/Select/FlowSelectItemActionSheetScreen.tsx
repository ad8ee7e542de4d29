/*
 * Shows a sheet in which the member chooses from a list with sections, with an optional second
 * page for the contents of one item. The sheet puts the caller's props into a context, and both
 * pages read them from there, because the pager receives the pages as bare components. Selection,
 * loading and the meaning of each tap stay with the caller, whose `renderItem` draws the rows. The
 * two pages share `onDone`, but their back buttons differ: the first calls the caller's `onBack`,
 * and the second returns to the first page.
 */
import {createContext, type ReactNode, type RefObject, useContext, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {SheetSectionList} from '@/platform/bottomSheet';
import {ProgressCircle} from '@/src/app/Components/motion/ProgressCircle';
import type {PagerHandle} from '@/src/app/Components/pages/Pager';
import {PagerActionSheet} from '@/src/app/Components/sheets/PagerActionSheet';
import type {ActionSheetRef} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {FlowActionSheetHeader} from '../FlowActionSheetHeader';
import {ListAction, type ListActionProps} from './ListAction';

interface SelectSection<Item> {
  /** If it's empty, the section has no heading. */
  title: string;
  data: readonly Item[];
}

interface InnerItems<Item> {
  title: string;
  subtitle: string;
  sections: readonly SelectSection<Item>[];
  renderItem(item: Item): ReactNode;
}

interface SelectProps<Item, InnerItem = never> {
  title: string;
  data: {
    sections: readonly SelectSection<Item>[];
    /**
     * Shown above the sections and scrolled along with them. While `isLoading` is set, neither
     * these nor the bottom actions appear, since the spinner replaces the whole list.
     */
    topActions?: readonly ListActionProps[];
    bottomActions?: readonly ListActionProps[];
  };
  renderItem(item: Item): ReactNode;
  isLoading?: boolean;
  /**
   * Puts a spinner in the footer in place of the bottom actions, while the items loaded so far
   * stay visible.
   */
  isLoadingMore?: boolean;
  loadMore?(): void;
  onDone?(): void;
  onBack?(): void;
  /** A second page with the contents of one item. `goToPageIndex(1)` of the pager opens it. */
  innerItemsData?: InnerItems<InnerItem>;
}

interface FlowSelectItemActionSheetScreenProps<Item, InnerItem> extends SelectProps<Item, InnerItem> {
  actionSheetRef: ActionSheetRef;
  /**
   * Needed only by a caller that opens the second page itself. Otherwise the sheet uses a ref of
   * its own.
   */
  pagerRef?: RefObject<PagerHandle | null>;
  withOverlay?: boolean;
  onClose(): void;
}

interface ContextValue {
  // biome-ignore lint/suspicious/noExplicitAny: the pages render each item with the caller's own function
  select: SelectProps<any, any>;
  goBack(): void;
}

const SelectContext = createContext<ContextValue | null>(null);

/**
 * Throws when there is no provider, so a page rendered elsewhere fails at once with a clear
 * message instead of on a missing property.
 */
function useSelect() {
  const value = useContext(SelectContext);
  if (!value) throw new Error('A page of a choice stands outside its sheet');
  return value;
}

/** The list loads more items when it's scrolled. The caller stores the choice. */
export function FlowSelectItemActionSheetScreen<Item extends object, InnerItem extends object = never>({
  actionSheetRef,
  pagerRef,
  withOverlay = false,
  onClose,
  ...select
}: FlowSelectItemActionSheetScreenProps<Item, InnerItem>) {
  // Created even if the caller passes a ref, because hooks must run in the same order on each
  // render.
  const ownPager = useRef<PagerHandle>(null);
  const pager = pagerRef ?? ownPager;
  return (
    <SelectContext value={{select, goBack: () => pager.current?.goBack()}}>
      <PagerActionSheet
        ref={pager}
        actionSheetRef={actionSheetRef}
        actionSheetProps={{accessibilityLabel: select.title}}
        tabs={pages}
        withOverlay={withOverlay}
        onClose={onClose}
      />
    </SelectContext>
  );
}

/**
 * Prefers `_id`, then `id`. An item with neither is keyed by its index, so its key changes when
 * items are inserted before it.
 */
const keyOf = (item: {_id?: string; id?: string}, index: number) => item._id ?? item.id ?? String(index);

const SectionHeader = ({title}: {title: string}) =>
  title ? <PaperText style={[Typography.subtitle14, styles.heading]}>{title}</PaperText> : null;

const Waiting = () => (
  <ProgressCircle indeterminate progress={0} size={35} color={Colors._QUILLNEST} style={styles.waiting} />
);

/**
 * The label serves as the React key, so labels must differ within one list of actions.
 */
const Actions = ({actions = []}: {actions?: readonly ListActionProps[]}) =>
  actions.map(action => <ListAction key={action.label} {...action} />);

function SelectItemList() {
  const {title, data, renderItem, isLoading, isLoadingMore, loadMore, onDone, onBack} = useSelect().select;
  return (
    <View style={styles.page}>
      <FlowActionSheetHeader title={title} onBack={onBack} onDone={onDone} />
      {isLoading ? (
        <Waiting />
      ) : (
        <SheetSectionList
          sections={data.sections as never}
          keyExtractor={keyOf}
          renderItem={({item}) => <>{renderItem(item)}</>}
          renderSectionHeader={({section}) => <SectionHeader title={section.title} />}
          stickySectionHeadersEnabled
          showsVerticalScrollIndicator={false}
          ListHeaderComponent={<Actions actions={data.topActions} />}
          ListFooterComponent={isLoadingMore ? <Waiting /> : <Actions actions={data.bottomActions} />}
          onEndReached={loadMore}
        />
      )}
    </View>
  );
}

function SelectInnerItemList() {
  const {select, goBack} = useSelect();
  const {innerItemsData, onDone} = select;
  // A sheet without inner items still has this page in its pager, where it stays empty.
  if (!innerItemsData) return null;
  return (
    <View style={styles.page}>
      <FlowActionSheetHeader title={innerItemsData.title} onBack={goBack} onDone={onDone} />
      <SheetSectionList
        sections={innerItemsData.sections as never}
        keyExtractor={keyOf}
        renderItem={({item}) => <>{innerItemsData.renderItem(item)}</>}
        renderSectionHeader={({section}) => <SectionHeader title={section.title} />}
        stickySectionHeadersEnabled
        ListHeaderComponent={
          <PaperText style={[Typography.body14, styles.subtitle]}>{innerItemsData.subtitle}</PaperText>
        }
      />
    </View>
  );
}

/**
 * The order matters: `goToPageIndex(1)` has to reach the inner items. The array stands outside the
 * component so that the pages keep their identity. Components created during a render would be
 * mounted anew each time and lose their scroll position.
 */
const pages = [SelectItemList, SelectInnerItemList];

/**
 * Both pages have the same fixed height, so the sheet doesn't jump between them or when loading
 * ends. A screen height of 812 gives 389.76, rounded down to 389. The headings need a background
 * because they stick to the top while rows scroll beneath them.
 */
const styles = StyleSheet.create({
  page: {height: Math.floor(SCREEN._HEIGHT * 0.48)},
  heading: {paddingHorizontal: 14, paddingVertical: 8, color: Colors.GREY._TWO, backgroundColor: Colors.WHITE._ONE},
  subtitle: {paddingHorizontal: 14, paddingBottom: 8, color: Colors.GREY._TWO},
  waiting: {alignSelf: 'center', marginVertical: 24},
});
