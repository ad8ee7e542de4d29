/*
 * Puts the sections of the gallery below each other in one scrolling page.
 */
import {ScrollView} from 'react-native';
import {Bars} from './Bars';
import {BuilderSection} from './Builder';
import {Buttons} from './Buttons';
import {Choices} from './Choices';
import {Choosers} from './Choosers';
import {Fields} from './Fields';
import {Overlays} from './Overlays';
import {PaymentsSection} from './Payments';
import {Search} from './Search';
import {Sheets} from './Sheets';
import {Signs} from './Signs';
import {Texts} from './Texts';
import {Waiting} from './Waiting';
import {Wheels} from './Wheels';

/**
 * The order here is the order on screen. A ScrollView mounts all its children at once, so the
 * event listeners of Overlays are active before that section is scrolled into view.
 */
export const Gallery = () => (
  <ScrollView contentContainerStyle={{gap: 8}}>
    <Buttons />
    <Sheets />
    <BuilderSection />
    <PaymentsSection />
    <Overlays />
    <Choosers />
    <Choices />
    <Fields />
    <Wheels />
    <Search />
    <Bars />
    <Waiting />
    <Texts />
    <Signs />
  </ScrollView>
);
