import {useState} from 'react';
import {MaterialTextField} from '@/src/app/Components/MaterialTextField';
import {PresetTextInput} from '@/src/app/Components/PresetTextInput';
import {QNTextInput} from '@/src/app/Components/QNTextInput';
import {Section} from './Section';

export function Fields() {
  const [name, setName] = useState('Whitaker & Cole Wedding');
  const [place, setPlace] = useState('');
  const [isShown, setShown] = useState(false);

  return (
    <Section name="Fields">
      <PresetTextInput label="Project name" value={name} onChangeText={setName} />
      <PresetTextInput label="Location" value={place} onChangeText={setPlace} placeholder="Where is it?" />
      <PresetTextInput label="Email" value="sadie@marlowefinch" error="Invalid email address" />
      <PresetTextInput
        label="Password"
        value="a secret"
        isSecret
        secureTextEntry={!isShown}
        icon={isShown ? 'eye-off' : 'eye'}
        iconOnPress={() => setShown(!isShown)}
        iconLabel={isShown ? 'Hide password' : 'Show password'}
      />
      <PresetTextInput label="Company" value="Marlowe & Finch" disabled showPlaceholderWhenDisabled={false} />
      <MaterialTextField label="Project name*" value={name} onChangeText={setName} />
      <MaterialTextField label="Project type" />
      <MaterialTextField label="Project name*" value="Wh" error="A project name is required" />
      <QNTextInput placeholder="Type to search" accessibilityLabel="Search" style={{fontSize: 16, height: 44}} />
    </Section>
  );
}
