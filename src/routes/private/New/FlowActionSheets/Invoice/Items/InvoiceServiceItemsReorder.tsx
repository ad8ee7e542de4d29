/*
 * A screen for dragging invoice lines into a new order, with an inner list for the items of each
 * package. Both lists end a drag in `move`, which records the move locally, reports it to the
 * opener and tracks it. The order on the screen is the initial data with the recorded moves
 * applied. While an inner item is lifted, the outer list can't scroll and the other packages are
 * dimmed.
 */
import {createContext, type ReactNode, use, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Colors} from '@/constants/Colors';
import {ReorderListItemType, ServiceItemType} from '@/constants/InvoiceEnums';
import {Screens} from '@/constants/Screens';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {DragList} from '@/src/app/Components/lists/DragList';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useSentChanges} from '../../useSentChanges';
import {ReorderListItem} from './ReorderListItem';
import {type InvoiceLine, movedLine, placeLine} from './reorderLines';

interface InvoiceServiceItemsReorderProps {
  componentId: string;
  initialData?: readonly InvoiceLine[];
  onReorderItem(line: InvoiceLine): void;
}

const PAGE = 'Reorder items';
const {_REORDER_INVOICE_ITEMS: eventName} = ANALYTICS_PAGES.FLOW;
const {Package, SubItem} = ReorderListItemType;
/**
 * Defined outside the component, so both lists get the same function on each render.
 */
const keyOf = ({block_id}: InvoiceLine) => block_id;

/** The id of the package in which the member is dragging an item. */
const ActivePackage = createContext<string | undefined>(undefined);

/** Each move is saved at once. */
export function InvoiceServiceItemsReorder({
  componentId,
  initialData = [],
  onReorderItem,
}: InvoiceServiceItemsReorderProps) {
  const [moves, addMove] = useSentChanges<InvoiceLine>();
  // Replays the moves in the order they were made, each on the result of the one before. The order
  // of `moves` therefore matters, and `initialData` stays the starting point.
  const lines = moves.reduce(placeLine, initialData);
  // Set by an inner list when an item is lifted, and cleared when it's put down. Dragging a whole
  // package doesn't set it.
  const [activeId, setActiveId] = useState<string>();
  const analytics = {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName, pageName: PAGE};
  // `dismiss` is declared on the next line, so it must be read at call time. Passing `dismiss`
  // itself to the hook would throw, as it has no value yet at that point.
  const close = () => dismiss();
  // Done has nothing left to save and simply closes the screen, like the other way out.
  const [dismiss] = useNavigationScreen(componentId, analytics, close, buttonId => {
    if (buttonId === Screens.NEW.FLOW.INVOICE.REORDER._DONE) close();
  });

  // `from` and `to` are positions in `list`, so the caller must pass the list in which the drag
  // took place: `lines` for a package, or the package's `children` for an item inside it.
  const move = (list: readonly InvoiceLine[], from: number, to: number, type: string) => {
    // Worked out from the list as it was before the drop. The same object is then recorded and
    // reported, so the screen and the opener get the same move.
    const moved = movedLine(list, from, to);
    addMove(moved);
    onReorderItem(moved);
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, eventName, {page: PAGE, type});
  };

  // An item that is alone in its package gets no `row`, and so no handle, as there is no other
  // place to drag it to.
  return (
    <View style={styles.screen}>
      <ActivePackage value={activeId}>
        <DragList
          data={lines}
          keyExtractor={keyOf}
          scrollEnabled={!activeId}
          onDragEnd={(...places) => move(lines, ...places, ServiceItemType.Package)}
          renderItem={(line, packageRow) => (
            <Section id={line.block_id} isActive={packageRow.isActive}>
              <ReorderListItem type={Package} item={line} row={packageRow} />
              <DragList
                isInner
                data={line.children ?? []}
                keyExtractor={keyOf}
                onLift={isLifted => setActiveId(isLifted ? line.block_id : undefined)}
                onDragEnd={(...places) => move(line.children ?? [], ...places, ServiceItemType.Service)}
                renderItem={(item, row) => (
                  <ReorderListItem
                    type={SubItem}
                    item={item}
                    isActive={row.isActive}
                    row={line.children?.length === 1 ? undefined : row}
                  />
                )}
              />
            </Section>
          )}
        />
      </ActivePackage>
    </View>
  );
}

interface SectionProps {
  id: string;
  isActive: boolean;
  children: ReactNode;
}

/**
 * Fades when an item is lifted in some other package. With `activeId` 'b', section 'a' is dimmed
 * and 'b' stays clear; with no `activeId`, neither is.
 */
function Section({id, isActive, children}: SectionProps) {
  const activeId = use(ActivePackage);
  return (
    <View style={[styles.section, isActive && styles.lifted, activeId && activeId !== id ? styles.dimmed : undefined]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  section: {borderBottomWidth: 1, borderColor: Colors.GREY._ONE, backgroundColor: Colors.WHITE._ONE},
  lifted: {boxShadow: `0 4px 12px ${Colors.BLACK.SHADOW._FIVE}`},
  dimmed: {opacity: 0.4},
});
