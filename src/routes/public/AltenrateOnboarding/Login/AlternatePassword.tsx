import {type ComponentProps, useState} from 'react';
import {type Control, type FieldValues, type Path, useController} from 'react-hook-form';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/Icon';
import {PresetTextInput} from '@/src/app/Components/PresetTextInput';

interface AlternatePasswordProps<Form extends FieldValues> extends ComponentProps<typeof PresetTextInput> {
  control: Control<Form>;
  fieldName: Path<Form>;
}

/** A password, hidden until the member asks to see it. */
export function AlternatePassword<Form extends FieldValues>({
  control,
  fieldName,
  ...props
}: AlternatePasswordProps<Form>) {
  const [isShown, setShown] = useState(false);
  const {field, fieldState} = useController({control, name: fieldName});

  return (
    <PresetTextInput
      {...props}
      isSecret
      secureTextEntry={!isShown}
      autoCapitalize="none"
      autoComplete="off"
      value={field.value}
      onChangeText={field.onChange}
      error={fieldState.error?.message}
      icon={field.value ? <Icon name={isShown ? 'eye-off' : 'eye'} color={Colors.GREY._TWO} /> : undefined}
      iconOnPress={() => setShown(!isShown)}
      iconLabel={isShown ? 'Hide password' : 'Show password'}
    />
  );
}
