/*
 * Shows the name of a task's workflow as a small chip with an icon, or nothing if the name is
 * missing or empty.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export const ItemWorkflow = ({workflowName}: {workflowName?: string}) =>
  workflowName ? (
    <View style={styles.chip}>
      <Icon name="switch" size={16} color={Colors.GREY._TWO} />
      <PaperText numberOfLines={1} style={[Typography.emphasis14, styles.name]}>
        {workflowName}
      </PaperText>
    </View>
  ) : null;

/**
 * The chip is as wide as its content, up to the full width. `flexShrink` then makes a long name
 * give way, so it's cut off instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    maxWidth: '100%',
    height: 26,
    marginTop: 8,
    paddingHorizontal: 6,
    borderRadius: 2,
    backgroundColor: Colors.WHITE._THREE,
  },
  name: {flexShrink: 1, color: Colors.GREY._TWO},
});
