/*
 * Binds the shared adjustment sheet to the tax store and adds a note when a percentage tax comes
 * to nothing.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {rootStore} from '@/stores/rootStore';
import {AdjustmentSheet} from './AdjustmentSheet';

export const EditTax = observer(function EditTax({componentId}: {componentId: string}) {
  const store = rootStore.taxStore;
  // A tax of 8% on a taxable sum of 0 gives 0, and the note then explains why. `Number` makes a
  // text such as '0.00' count as zero; as a plain string it would be truthy.
  const taxesNothing = store.isRelative && store.isCalculated && store.value !== 0 && !Number(store.valueAbsolute);
  return (
    <AdjustmentSheet componentId={componentId} store={store} title="Tax">
      {taxesNothing ? (
        <PaperText accessibilityLiveRegion="polite" style={[Typography.body16, styles.note]}>
          Can't apply % tax. No items/packages marked as taxable.
        </PaperText>
      ) : null}
    </AdjustmentSheet>
  );
});

const styles = StyleSheet.create({note: {marginBottom: 16, color: Colors.GREY._TWO}});
