/*
 * Shows the items as cards on top of each other in the browser, and animates them in and out. The
 * reducer from `cards.ts` holds which cards are drawn. Each card runs its own transitions and
 * sends events back to the reducer when it is painted, at rest or gone, which in turn changes the
 * place of the cards below or removes closed ones.
 */
import {type Dispatch, type ReactNode, useEffect, useLayoutEffect, useReducer, useState} from 'react';
import type {Layer} from '@/platform/navigation/tree/Layer';
import type {Screen} from '@/platform/navigation/tree/Screen';
import {type CardEvent, changeCards, isReplaced, placeOf} from './cards';
import type {Place} from './Place';
import type {StackViewProps} from './StackViewProps';
import {animate} from './transitions.web';
import {useFocusArea} from './useFocusArea.web';

/** A closed item stays until it has faded out. A replaced item stays until the new one has ended its transition. */
export function StackView<Item extends Screen | Layer>({items, render, onAtRest}: StackViewProps<Item>) {
  // The items of the first render. They appear without a transition.
  const [first] = useState(items);
  const [cards, change] = useReducer(changeCards<Item>, {open: items, shown: items, painted: []});
  // React repeats the render at once with the new cards, so no frame shows the old ones. The
  // repeat ends because `open` is then the same array as `items`.
  if (cards.open !== items) change({opened: items});

  return cards.shown.map(item => (
    <Card
      key={item.key}
      item={item}
      leaves={items.includes(item) ? undefined : isReplaced(cards, item) ? 'when covered' : 'now'}
      isStill={first.includes(item) || item.enter.ms === 0}
      place={placeOf(cards, item)}
      onAtRest={onAtRest}
      change={change}
    >
      {render(item)}
    </Card>
  ));
}

interface CardProps<Item> {
  item: Item;
  /**
   * "now" starts the exit animation. "when covered" only waits: if A, B becomes A, C, then B stays
   * under C until C is at rest.
   */
  leaves?: 'now' | 'when covered';
  /** Shown at once, without a transition. */
  isStill: boolean;
  place: Place;
  onAtRest(item: Item): void;
  change: Dispatch<CardEvent<Item>>;
  children: ReactNode;
}

function Card<Item extends Screen | Layer>({
  item,
  leaves,
  isStill,
  place,
  onAtRest,
  change,
  children,
}: CardProps<Item>) {
  // `placeOf` only fits open items. A closed one is not in `open`, so all open items would count
  // as above it and could hide it too early.
  const front = useFocusArea(leaves ? {...place, isReachable: false, isVisible: true} : place);
  const element = front.ref;

  // A layout effect, so that the transition starts before the browser paints the card in its final
  // position.
  useLayoutEffect(() => {
    if (isStill || !element.current) return;
    animate(element.current, item.enter, 'in', () => {
      onAtRest(item);
      change({cameToRest: item});
    });
    // The timeout lets the browser draw the first frame before the cards below are rendered again.
    requestAnimationFrame(() => setTimeout(() => change({painted: item})));
  }, [element, item, isStill, onAtRest, change]);

  // Without an animation there is no end to wait for, so the card reports its rest right after
  // mounting.
  useEffect(() => {
    if (!isStill) return;
    onAtRest(item);
    change({cameToRest: item});
  }, [item, isStill, onAtRest, change]);

  useLayoutEffect(() => {
    if (leaves === 'now' && element.current) animate(element.current, item.exit, 'out', () => change({gone: item}));
  }, [element, item, leaves, change]);

  return <div {...front}>{children}</div>;
}
