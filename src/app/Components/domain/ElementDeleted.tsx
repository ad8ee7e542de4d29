/*
 * Fills the available space with a notice that an item is gone, a picture above centered text. The
 * line break is fixed, so `text` should be a short noun: "payment" gives "The payment was deleted
 * and therefore" on the first line.
 */
import {StyleSheet, View} from 'react-native';
import {SvgImage} from '@/platform/svg';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import emptyArchive from '@/src/assets/illustrations/empty-archive.svg';

/** `text` names the kind of the item, such as "payment". */
export const ElementDeleted = ({text}: {text: string}) => (
  <View style={styles.place}>
    <SvgImage source={emptyArchive} width={220} height={168} />
    <PaperText style={[Typography.body18, styles.text]}>
      {`The ${text} was deleted and therefore\ncan’t be accessed`}
    </PaperText>
  </View>
);

const styles = StyleSheet.create({
  place: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32},
  text: {textAlign: 'center'},
});
