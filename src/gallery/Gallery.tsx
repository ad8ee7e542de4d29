import {ScrollView} from 'react-native';
import {Buttons} from './Buttons';
import {Fields} from './Fields';
import {Sheets} from './Sheets';
import {Signs} from './Signs';
import {Texts} from './Texts';
import {Waiting} from './Waiting';

/** Every piece of the kit in all its states. */
export const Gallery = () => (
  <ScrollView contentContainerStyle={{gap: 8}}>
    <Buttons />
    <Sheets />
    <Fields />
    <Waiting />
    <Texts />
    <Signs />
  </ScrollView>
);
