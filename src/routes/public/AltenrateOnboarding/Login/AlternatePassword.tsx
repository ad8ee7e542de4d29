/*
 * Wraps the preset text field as a password field whose eye icon, present only while there is
 * text, switches between hidden and readable. The caller's props are spread first, so they can't
 * override the secrecy settings.
 */
import {type ComponentProps, useState} from 'react';
import {Colors} from '@/constants/Colors';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {Icon} from '@/src/app/Components/images/Icon';

export function AlternatePassword(props: ComponentProps<typeof PresetTextInput>) {
  const [isShown, setShown] = useState(false);

  return (
    <PresetTextInput
      {...props}
      isSecret
      secureTextEntry={!isShown}
      autoCapitalize="none"
      autoComplete="off"
      icon={props.value ? <Icon name={isShown ? 'eye-off' : 'eye'} color={Colors.GREY._TWO} /> : undefined}
      iconOnPress={() => setShown(!isShown)}
      iconLabel={isShown ? 'Hide password' : 'Show password'}
    />
  );
}
