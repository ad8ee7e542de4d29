/*
 * Puts an icon into the picture slot of a settings row, grey unless the caller gives a colour, and
 * passes everything else through.
 */
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {SettingsRow, type SettingsRowProps} from './SettingsRow';

interface IconRowProps extends SettingsRowProps {
  iconObject: {name: string; color?: string};
}

export const SettingsRowWithIconView = ({iconObject: {name, color = Colors.GREY._TWO}, ...props}: IconRowProps) => (
  <SettingsRow picture={<Icon name={name} color={color} />} {...props} />
);
