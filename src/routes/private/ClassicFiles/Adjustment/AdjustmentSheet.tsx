/*
 * Draws the action sheet that the discount and the tax share. The store owns the value, the type,
 * the error and the resulting amount: typing and switching tabs call the store, and its observable
 * changes redraw the label, the error and the button. The store is given the component id on
 * mount, is told when the sheet closes, and carries out both remove and save.
 */
import {observer} from 'mobx-react-lite';
import {type ReactNode, useRef} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {formatPriceWithCurrency} from '@/core/common/money';
import {ControlTabs} from '@/src/app/Components/buttons/ControlTabs';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperHelperText} from '@/src/app/Components/fields/PaperHelperText';
import {PaperTextInput} from '@/src/app/Components/fields/PaperTextInput';
import {TextFieldIcon} from '@/src/app/Components/fields/TextFieldIcon';
import {useAutoFocus} from '@/src/app/Components/fields/useAutoFocus';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {Header} from '@/src/app/Components/texts/Header';
import type {DiscountStore} from '@/stores/DiscountStore';
import type {TaxStore} from '@/stores/TaxStore';

interface AdjustmentSheetProps {
  componentId: string;
  /**
   * TypeScript allows the sheet to use only what both stores have in common.
   */
  store: DiscountStore | TaxStore;
  title: string;
  /**
   * Drawn between the error line and the apply button.
   */
  children?: ReactNode;
}

/**
 * Same order as the tabs: index 0 is '%' and index 1 is '$'. If only one of the two lists were
 * reordered, a tap would set the wrong type.
 */
const TYPES = ['relative', 'absolute'] as const;

/** Edits the discount or the tax of a file, as a percentage or an amount. The button shows the resulting amount. */
export const AdjustmentSheet = observer(function AdjustmentSheet(props: AdjustmentSheetProps) {
  const {componentId, store, title, children} = props;
  const {wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: {onClosed: () => store.dismissWrapper()},
  });
  useOnMount(() => store.setComponentId(componentId));
  const input = useRef<TextInput>(null);
  useAutoFocus(input, {afterMs: 500});
  // The trash icon and the apply button go through the same wrapper.
  const answer = useSinglePress(() => {}); // the store closes the sheet

  const {isRelative, error} = store;
  // A value of 0 can't be applied even when there is no error. Taking an adjustment away is done
  // with the trash icon instead.
  const canApply = !error && store.value !== 0;
  // Empty while nothing can be applied. For the title 'Tax' the button text then starts as
  // 'APPLY', two spaces and 'TAX', and the `replace` below reduces that one pair of spaces to a
  // single one.
  const money = canApply ? formatPriceWithCurrency(store.valueAbsolute) : '';
  // The text field is uncontrolled: `defaultValue` fills it at the start, and after that the typed
  // text goes to the store without being written back. The store can therefore parse or reject a
  // half-typed number without disturbing what the member sees. The helper text falls back to a
  // space, so its line is not empty when there is no error.
  return (
    <ActionsUltraActionSheet {...wrapperProps} accessibilityLabel={title}>
      <View style={styles.content}>
        <View style={styles.title}>
          <Header style={styles.heading}>{title}</Header>
          {store.showTrash ? (
            <TextFieldIcon
              icon="trash"
              accessibilityLabel={`Remove ${title.toLowerCase()}`}
              onPress={answer(() => store.remove())}
            />
          ) : null}
        </View>
        <View style={styles.row}>
          <ControlTabs
            values={['%', '$']}
            selectedIndex={TYPES.indexOf(store.type)}
            onTabPress={index => void store.setTypeWrapper(TYPES[index])}
            tabsContainerStyle={styles.tabs}
          />
          <PaperTextInput
            ref={input}
            mode="outlined"
            label={isRelative ? 'Percent' : 'Amount'}
            placeholder={isRelative ? '10' : '500'}
            inputMode="decimal"
            defaultValue={String(store.defaultValue)}
            onChangeText={text => store.setValue(text)}
            error={Boolean(error)}
            style={styles.field}
          />
        </View>
        <PaperHelperText type="error" visible={Boolean(error)} style={styles.error}>
          {error || ' '}
        </PaperHelperText>
        {children}
        <QNActionButton
          text={`APPLY ${money} ${title.toUpperCase()}`.replace('  ', ' ')}
          size="large"
          disabled={!canApply}
          onPress={answer(() => store.save())}
        />
      </View>
    </ActionsUltraActionSheet>
  );
});

/**
 * The error's left margin of 172 is the 160 of the tabs plus the row's gap of 12, which lines the
 * message up with the text field. Change the three values together.
 */
const styles = StyleSheet.create({
  content: {paddingHorizontal: 20, paddingTop: 16, paddingBottom: 20, backgroundColor: Colors.WHITE._ONE},
  title: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44, marginBottom: 16},
  heading: {marginBottom: 0},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  tabs: {width: 160},
  field: {flex: 1},
  error: {marginLeft: 172},
});
