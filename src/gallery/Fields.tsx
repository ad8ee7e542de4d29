/*
 * Shows a group of text inputs in fixed and editable states: filled, empty, failing, secret,
 * disabled and mandatory. Two of them write to local state as the user types. The error texts of
 * the others are passed in ready-made, except for one element that brings its own validate
 * function and reports through an event.
 */
import {useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {MaterialTextField} from '@/src/app/Components/fields/MaterialTextField';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {QNTextInput} from '@/src/app/Components/fields/QNTextInput';
import {ShortMaterialTextView} from '@/src/app/Components/fields/ShortMaterialTextView';
import {Section} from './Section';

/**
 * Kept outside the component, so it is the same object in every render. The rule asks for more
 * than two characters: "Wh" fails and "Whi" passes.
 */
const checkedElement = {
  id: 'name',
  text: 'Whitaker',
  titleObj: {text: 'Event name'},
  isMandatory: true,
  validation: {validate: (text: string) => text.length > 2, errorText: 'An event name is required'},
};

export function Fields() {
  const [name, setName] = useState('Whitaker & Cole Wedding');
  const [place, setPlace] = useState('');
  // One flag drives the secret field's masking, icon and label together, so the three can't
  // disagree.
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
      <ShortMaterialTextView
        element={checkedElement}
        onChangeText={() => {}}
        errorEvent={EVENT.PROJECT.EDIT._CHANGE_ERROR_STATE}
      />
      <MaterialTextField label="Project type" />
      <MaterialTextField label="Project name*" value="Wh" error="A project name is required" />
      <QNTextInput placeholder="Type to search" accessibilityLabel="Search" style={{fontSize: 16, height: 44}} />
    </Section>
  );
}
