import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {FlowStatusView} from '@/src/app/Components/domain/FlowStatusView';
import {Thumbnail} from '@/src/app/Components/images/Thumbnail';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/** The data of a smart file that its cards show. A feed item may contain no more than this. */
export interface FlowFacts {
  id: string;
  title?: string | null;
  status?: string | null;
  expired?: boolean | null;
  thumbnailImage?: object | null;
}

export const FirstRow = ({flow, style}: {flow: FlowFacts; style?: StyleProp<ViewStyle>}) => (
  <View style={[styles.row, style]}>
    <Thumbnail thumbnailData={flow.thumbnailImage} />
    <View style={styles.texts}>
      <PaperText numberOfLines={1} style={Typography.title16}>
        {flow.title}
      </PaperText>
      <FlowStatusView flow={flow} style={styles.status} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  // Leaves room for the menu button in the corner.
  texts: {flex: 1, alignItems: 'flex-start', paddingTop: 2, paddingRight: 36, gap: 5},
  status: {marginRight: 6},
});
