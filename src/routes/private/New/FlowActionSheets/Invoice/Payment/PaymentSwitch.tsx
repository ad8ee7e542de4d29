/*
 * Places a switch beside its label, with an info message that ends in a help link. It keeps no
 * state: a flip only calls `onValueChange`, and the switch is given whatever `value` the parent
 * passes next, so the parent can refuse a change.
 */
import {URLS} from '@/constants/AppConstants/URLS';
import {PaperSwitch} from '@/src/app/Components/fields/PaperSwitch';
import {ControlWithLabelAndInfo} from '../../Controls/ControlWithLabelAndInfo';
import {ErrorText, LinkText} from '../../Controls/ErrorText';

interface PaymentSwitchProps {
  label: string;
  value: boolean;
  onValueChange(value: boolean): void;
  infoTitle: string;
  info: string;
}

export const PaymentSwitch = ({label, value, onValueChange, infoTitle, info}: PaymentSwitchProps) => (
  <ControlWithLabelAndInfo
    label={label}
    infoMessageTitle={infoTitle}
    infoMessageTextComponent={
      <ErrorText>
        {info} <LinkText url={URLS._TIPS_AND_AUTOPAY}>Learn more here</LinkText>{' '}
      </ErrorText>
    }
  >
    <PaperSwitch accessibilityLabel={label} value={value} onValueChange={onValueChange} />
  </ControlWithLabelAndInfo>
);
