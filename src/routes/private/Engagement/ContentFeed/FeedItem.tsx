/*
 * Draws one blog article as a single pressable link with picture, title, category and age. It
 * holds no state and leaves opening the link to the `openLink` it is given.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Picture} from '@/platform/picture';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {BlogFeedItem} from '@/stores/ContentStore';

interface FeedItemProps {
  item: BlogFeedItem;
  openLink(link: string): void;
}

export const FeedItem = ({item, openLink}: FeedItemProps) => (
  <Pressable accessibilityRole="link" onPress={() => openLink(item.link)} style={styles.row}>
    <Picture source={item.srcset} width="100%" height={265} borderRadius={6} />
    <PaperText style={Typography.emphasis24}>{item.title}</PaperText>
    <View style={styles.line}>
      <View style={styles.tag}>
        <PaperText numberOfLines={1} style={Typography.body14}>
          {item.category}
        </PaperText>
      </View>
      <PaperText style={[Typography.body14, styles.age]}>{item.timeSincePubDate}</PaperText>
    </View>
  </Pressable>
);

/**
 * Only the tag may shrink, so a long category is cut to one line while the age keeps its full
 * width. The tag's radius is half its height, 15 of 30, which gives it round ends.
 */
const styles = StyleSheet.create({
  row: {gap: 16, padding: 16, borderBottomWidth: 1, borderBottomColor: Colors.GREY._THIRTEEN},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
  tag: {
    flexShrink: 1,
    justifyContent: 'center',
    height: 30,
    paddingHorizontal: 14,
    borderRadius: 15,
    backgroundColor: Colors.GREY._ONE,
  },
  age: {color: Colors.GREY._TWO},
});
