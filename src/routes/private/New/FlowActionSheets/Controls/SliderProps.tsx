import {useContext} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Slider} from '@/src/app/Components/fields/Slider';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {SheetHold} from '../SheetHold';
import {useReported} from '../useReported';

interface SliderPropsProps {
  text: string;
  /** The value that the web page has reported. */
  value?: number;
  minValue?: number;
  maxValue?: number;
  /** Called once for each drag, when the member lets go of the thumb. */
  save(value: number): void;
}

/** The slider follows the member's finger, and then shows the value that the web page reports. */
export function SliderProps({text, value, minValue = 1, maxValue = 100, save}: SliderPropsProps) {
  const hold = useContext(SheetHold);
  const [shown, setShown] = useReported(value ?? minValue);

  return (
    <View style={styles.row}>
      <View style={styles.labels}>
        <PaperText style={Typography.body16}>{text}</PaperText>
        <PaperText style={[Typography.body16, styles.number]}>{shown}</PaperText>
      </View>
      <Slider
        accessibilityLabel={text}
        value={shown}
        minValue={minValue}
        maxValue={maxValue}
        onChange={setShown}
        onHold={() => hold(true)}
        onRelease={latest => {
          hold(false);
          save(latest);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {paddingVertical: 8, gap: 4},
  labels: {flexDirection: 'row', justifyContent: 'space-between', gap: 12},
  number: {color: Colors.GREY._THREE, fontVariant: ['tabular-nums']},
});
