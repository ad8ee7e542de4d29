/*
 * Draws one line with a form's status as a badge and, beside it, the text for its action block
 * types. The badge is grey unless the status is 'live', which adds the green style on top.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {getActionTypesString} from '@/controllers/SmartFiles/getActionTypesString';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {LeadForm} from '@/stores/LeadFormsStore';

export function FormStatus({form: {public_flow_status: status, action_block_types}}: {form: LeadForm}) {
  return (
    <View style={styles.line}>
      <PaperText style={[styles.badge, status === 'live' && styles.live]}>{status.toUpperCase()}</PaperText>
      <PaperText numberOfLines={1} style={[Typography.caption12, styles.actions]}>
        {getActionTypesString(action_block_types)}
      </PaperText>
    </View>
  );
}

/**
 * `flex: 1` gives the actions the width that the badge leaves, so a long text is cut to one line
 * instead of pushing the badge. `overflow: 'hidden'` is needed for the badge's rounded corners, as
 * iOS doesn't clip the background of a text otherwise.
 */
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  badge: {
    height: 15,
    paddingHorizontal: 6,
    paddingTop: 1,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 13,
    fontWeight: '600',
    color: Colors.GREY._TWO,
    backgroundColor: Colors.GREY._ONE,
  },
  live: {color: Colors.WHITE._ONE, backgroundColor: Colors.GREEN._ONE},
  actions: {flex: 1, color: Colors.GREY._TWO},
});
