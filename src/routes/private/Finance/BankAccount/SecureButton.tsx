/*
 * Stacks a large action button over a short note. Label and handler come from the caller, and the
 * handler goes to the button unchanged.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export const SecureButton = ({text, onPress}: {text: string; onPress(): void}) => (
  <View style={styles.foot}>
    <QNActionButton text={text} theme="primary alternative" size="large" onPress={onPress} />
    <PaperText style={[Typography.caption12, styles.note]}>
      All your info is kept secure using SSL encryption.
    </PaperText>
  </View>
);

/**
 * Stretching matters in a parent that centres its children, where the foot would otherwise shrink
 * to its content.
 */
const styles = StyleSheet.create({
  foot: {gap: 12, alignSelf: 'stretch'},
  note: {textAlign: 'center', color: Colors.GREY._TWO},
});
