/*
 * Adds an info button to a labelled control. The label and the icon are built as one element and
 * passed to `ControlWithLabel` in place of its plain label, while the control itself goes through
 * as children. Pressing the icon opens the general info sheet with the title and content given
 * here.
 */
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ControlWithLabel} from './ControlWithLabel';

interface ControlWithLabelAndInfoProps {
  label: string;
  infoMessageTitle: string;
  infoMessageTextComponent: ReactNode;
  children: ReactNode;
}

export function ControlWithLabelAndInfo({
  label,
  infoMessageTitle,
  infoMessageTextComponent,
  children,
}: ControlWithLabelAndInfoProps) {
  // `void` discards the result, as nothing here waits for the overlay. The first argument names
  // the screen and the second carries what it shows.
  const showInfo = () =>
    void ActionSheetPresenter.showActionSheetOverlay(
      {screen: PrivateRoutes.GeneralInfoActionSheet},
      {title: infoMessageTitle, textComponent: infoMessageTextComponent},
    );
  return (
    <ControlWithLabel labelComponent={<LabelWithInfoIcon label={label} onPressInfoIcon={showInfo} />}>
      {children}
    </ControlWithLabel>
  );
}

/**
 * Takes over the stretching that the plain label would do in `ControlWithLabel`; without `flex: 1`
 * in its style the control would move next to the icon.
 */
const LabelWithInfoIcon = ({label, onPressInfoIcon}: {label: string; onPressInfoIcon(): void}) => (
  <View style={styles.label}>
    <PaperText style={Typography.body16}>{label}</PaperText>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`About "${label}"`}
      onPress={onPressInfoIcon}
      style={({pressed}) => [styles.info, pressed && {opacity: 0.6}]}
    >
      <Icon name="info-16" color={Colors.GREY._TWO} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  label: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  info: {width: 40, height: 44, alignItems: 'center', justifyContent: 'center'},
});
