import {useState} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import type {NonRealmFlow} from '@/model/entities/NonRealmFlow';
import {MiniFlow} from './MiniFlow';

interface FlowsPagerProps {
  flows: readonly NonRealmFlow[];
  workspaceId: string;
  /** The analytics page of the screen. */
  page: string;
  style?: StyleProp<ViewStyle>;
}

/** The project's active smart files, one card at a time. */
export function FlowsPager({flows, workspaceId, page, style}: FlowsPagerProps) {
  const [shown, setShown] = useState(0);
  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) =>
    setShown(Math.round(nativeEvent.contentOffset.x / SCREEN._WIDTH));

  return (
    <View style={style}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.cards}
      >
        {flows.map(flow => (
          <View key={flow.id} style={styles.page}>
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

const styles = StyleSheet.create({
  cards: {paddingVertical: 6},
  page: {width: SCREEN._WIDTH},
  card: {marginHorizontal: 16},
  dots: {flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 8},
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.GREY._FOUR},
  shownDot: {backgroundColor: Colors.BLUE._THREE},
});
