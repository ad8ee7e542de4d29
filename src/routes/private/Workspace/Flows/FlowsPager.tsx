/*
 * Shows flows as cards that are swiped sideways, one to a page, with a row of dots below that
 * marks the current page. The carousel hook supplies the page width, the scroll behaviour and the
 * index of the page on display. With a single flow the dots are left out.
 */
import {ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {NonRealmFlow} from '@/model/entities/NonRealmFlow';
import {useCarousel} from '@/src/app/Components/pages/useCarousel';
import {MiniFlow} from './MiniFlow';

interface FlowsPagerProps {
  flows: readonly NonRealmFlow[];
  workspaceId: string;
  /** The name of the screen in the analytics. */
  page: string;
  style?: StyleProp<ViewStyle>;
}

export function FlowsPager({flows, workspaceId, page, style}: FlowsPagerProps) {
  // The carousel's page is an index and is renamed, because the prop called page holds the
  // analytics name.
  const {width, page: shown, scrollProps} = useCarousel();

  return (
    <View style={style}>
      <ScrollView {...scrollProps} contentContainerStyle={styles.cards}>
        {flows.map(flow => (
          <View key={flow.id} style={{width}}>
            <MiniFlow flow={flow} workspaceId={workspaceId} page={page} style={styles.card} />
          </View>
        ))}
      </ScrollView>
      {flows.length > 1 ? (
        <View style={styles.dots}>
          {flows.map(({id}, index) => (
            <View key={id} style={[styles.dot, index === shown && styles.shownDot]} />
          ))}
        </View>
      ) : null}
    </View>
  );
}

/**
 * The card's margin lies inside a wrapper as wide as the page, so it doesn't shift the pages. The
 * vertical padding leaves room for the card's shadow, which reaches 2 + 4 = 6 below it.
 */
const styles = StyleSheet.create({
  cards: {paddingVertical: 6},
  card: {marginHorizontal: 16},
  dots: {flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 8},
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.GREY._FOUR},
  shownDot: {backgroundColor: Colors.BLUE._THREE},
});
