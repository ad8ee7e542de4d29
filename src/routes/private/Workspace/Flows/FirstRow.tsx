import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {FlowStatusView} from '@/src/app/Components/domain/FlowStatusView';
import {Thumbnail} from '@/src/app/Components/images/Thumbnail';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/** What the cards show of a smart file; a feed item may know no more of it. */
export interface FlowFacts {
  id: string;
  title?: string | null;
  status?: string | null;
  expired?: boolean | null;
  thumbnailImage?: object | null;
}

/** A smart file's picture, title and status. */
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
  // The corner belongs to the menu.
  texts: {flex: 1, alignItems: 'flex-start', paddingTop: 2, paddingRight: 36, gap: 5},
  status: {marginRight: 6},
});
