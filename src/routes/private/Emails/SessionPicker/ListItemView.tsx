/*
 * Draws one session of the picker as a row with a color mark, its name and a line of details.
 * Round robin sessions get one more line that names the team. A tap hands the whole session to
 * `onSelect`, and the list decides what to do with it.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {SessionConfig} from '@/model/controllers/UserController';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {colorDictionary} from './sessionLooks';
import {detailsOf, isRoundRobin, teamOf} from './sessionTexts';

interface ListItemViewProps {
  item: SessionConfig;
  onSelect(session: SessionConfig): void;
}

export function ListItemView({item, onSelect}: ListItemViewProps) {
  // This is `false` for other sessions and an empty string for a team without members. Both leave
  // out the third line.
  const team = isRoundRobin(item) && teamOf(item);
  // A session without a color, or with one that the dictionary doesn't have, gets no background
  // color, but the mark keeps its space and the texts stay aligned.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onSelect(item)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <View style={[styles.color, {backgroundColor: colorDictionary[item.sessionColor ?? '']}]} />
      <View style={styles.texts}>
        <PaperText style={Typography.emphasis16}>{item.sessionName}</PaperText>
        <PaperText style={[Typography.body14, styles.details]}>{detailsOf(item)}</PaperText>
        {team ? (
          <PaperText numberOfLines={1} style={[Typography.body14, styles.details]}>
            {team}
          </PaperText>
        ) : null}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12, paddingHorizontal: 14, paddingVertical: 12},
  pressed: {opacity: 0.6},
  color: {width: 16, height: 16, marginTop: 3, borderRadius: 2},
  texts: {flex: 1, gap: 2},
  details: {color: Colors.GREY._TWO},
});
