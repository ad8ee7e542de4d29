import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {Colors} from '@/constants/Colors';
import {InvoiceHiddenTypes} from '@/constants/InvoiceEnums';
import {FlowActionSheetHeader} from '../../FlowActionSheets/FlowActionSheetHeader';
import type {SmartFileBuilder} from './useSmartFileBuilderViewController';

const STAYS_IN_ITEM: readonly string[] = [
  InvoiceHiddenTypes.ServiceQuantityAndPrice,
  InvoiceHiddenTypes.ServiceDescription,
];

/** Shows the name of the field that the member is editing in the web page, and a button that ends the editing. */
export const TitleActionSheet = observer(function TitleActionSheet({builder}: {builder: SmartFileBuilder}) {
  const {isEditFieldBarShown, block} = builder.builder;
  if (!isEditFieldBarShown || !block) return null;
  const {name, fieldId, hidden} = block;

  const onDone = () => {
    injectJavaScript(FlowBuilderCommands.dismissKeyboard());
    injectJavaScript(FlowBuilderCommands.unselectBlock(STAYS_IN_ITEM.includes(fieldId ?? '')));
    builder.event.onBlockClose();
  };
  return (
    <View style={styles.bar}>
      <FlowActionSheetHeader title={textOf(name)} hidden={hidden} type={fieldId} onDone={onDone} />
    </View>
  );
});

/** Labels from the web page may contain HTML tags. */
const textOf = (label = '') => label.replace(/<[^>]*>/g, '').trim();

const styles = StyleSheet.create({
  bar: {
    backgroundColor: Colors.WHITE._ONE,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    boxShadow: `0 -4px 8px ${Colors.BLACK.SHADOW._FIVE}`,
  },
});
