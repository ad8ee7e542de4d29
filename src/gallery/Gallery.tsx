import {ScrollView} from 'react-native';
import {Buttons} from './Buttons';
import {Fields} from './Fields';
import {Signs} from './Signs';
import {Texts} from './Texts';
import {Waiting} from './Waiting';

/** Every piece of the kit in all its states. */
export const Gallery = () => (
  <ScrollView contentContainerStyle={{gap: 8}}>
    <Buttons />
    <Fields />
    <Waiting />
    <Texts />
    <Signs />
  </ScrollView>
);
