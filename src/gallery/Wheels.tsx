/*
 * Tries one wheel picker with two shapes of data and prints what it reports. A button chooses the
 * data set by its key and then calls the picker's show method through a ref. The callbacks for
 * turning and for finishing both write to the same state.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PickerAny, type PickerAnyHandle} from '@/src/app/Components/fields/PickerAny';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Row, Section} from './Section';

/**
 * An array gives independent columns, where any values combine. Nested objects make each column
 * depend on the one before: Wedding leads to Barn, and Barn to "Ceremony and dinner", which the
 * garden doesn't offer. The selected value must follow such a path.
 */
const pickers = {
  'Side by side': {
    pickerData: [
      [1, 2, 3, 4, 5, 6, 7, 8],
      ['day(s)', 'week(s)', 'month(s)'],
      ['before project date', 'after project date'],
    ],
    selectedValue: [2, 'week(s)', 'after project date'],
  },
  'One by another': {
    pickerData: {
      Wedding: {Barn: ['Ceremony', 'Ceremony and dinner'], 'Botanical garden': ['Ceremony']},
      Portrait: {Studio: ['One hour', 'Two hours']},
    },
    selectedValue: ['Wedding', 'Barn', 'Ceremony and dinner'],
  },
};

export function Wheels() {
  const [name, setName] = useState<keyof typeof pickers>('Side by side');
  // Choosing the other data set doesn't clear this, so the old values stay in the line until the
  // picker reports new ones.
  const [chosen, setChosen] = useState<readonly unknown[]>([]);
  const picker = useRef<PickerAnyHandle>(null);
  return (
    <Section name="Wheels">
      <PaperText>Turned to: {chosen.join(', ')}</PaperText>
      <Row>
        {(Object.keys(pickers) as (typeof name)[]).map(each => (
          <QNActionButton
            key={each}
            theme="secondary"
            text={each}
            onPress={() => {
              // The state change takes effect with the next render, so show() below is called on
              // the picker that is already mounted.
              setName(each);
              picker.current?.show();
            }}
          />
        ))}
      </Row>
      <View style={{height: 280, marginHorizontal: -14, overflow: 'hidden'}}>
        <PickerAny
          ref={picker}
          {...pickers[name]}
          pickerTitle="Length"
          onValueChange={setChosen}
          onPickerDone={setChosen}
        />
      </View>
    </Section>
  );
}
