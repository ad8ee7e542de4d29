/*
 * Checks which server address the app uses, depending on the kind of build, an address in
 * `Globals` and a developer's choice, and how ids of environments become addresses and names. The
 * tests change shared state directly and read the result through `LocalConfigController`.
 * `afterEach` therefore puts the globals and the chosen server back, or else one test would affect
 * the next.
 */
import {afterEach, expect, test} from 'vitest';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {rootStore} from '@/stores/rootStore';
import {Globals} from './Globals';
import {LocalConfigController} from './LocalConfigController';

afterEach(() => {
  Object.assign(Globals, {IS_PROD_ENV: true, IS_DEBUG: false, API_URL: ''});
  rootStore.devSettingsStore.clearDevApiServer();
});

test.each([
  {
    name: 'members, address given',
    isProd: true,
    apiUrl: 'https://api.example',
    choice: 'QA',
    address: 'https://api.example',
  },
  {name: 'members, no address', isProd: true, apiUrl: '', choice: '', address: 'https://production.example'},
  {
    name: 'developers, address given',
    isProd: false,
    apiUrl: 'https://api.example',
    choice: '',
    address: 'https://api.example',
  },
  {
    name: 'developers who chose',
    isProd: false,
    apiUrl: 'https://api.example',
    choice: 'Mobile Staging',
    address: 'https://qa.example',
  },
])('$name: the app uses the server $address', ({isProd, apiUrl, choice, address}) => {
  Object.assign(buildConfiguration, {
    productionApiUrl: 'https://production.example',
    qaServerUrl: 'https://qa.example',
  });
  Object.assign(Globals, {IS_PROD_ENV: isProd, API_URL: apiUrl});
  // A choice only matters outside production. In the last case it makes the app ignore the given
  // address, and because `getApiAddress` gets no id, the default environment decides: the QA
  // server, not Mobile Staging.
  rootStore.devSettingsStore.setDevApiServer(choice);
  expect(LocalConfigController.getApiAddress()).toBe(address);
});

test('every environment has an address and a name', () => {
  Globals.IS_PROD_ENV = false;
  expect(LocalConfigController.getAddressById(50, '')).toBe(`https://mobile.stg.${buildConfiguration.stagingDomain}`);
  expect(LocalConfigController.getAddressById(12345, '')).toBeUndefined();
  LocalConfigController.updateLocalHostAddress('http://10.1.1.1');
  expect([LocalConfigController.getAddressById(200, ''), LocalConfigController.getAddressById(201, '')]).toEqual([
    'http://10.1.1.1',
    'http://10.1.1.1',
  ]);
  // The address is kept in a variable of the module, which `afterEach` doesn't reset, so the test
  // clears it itself.
  LocalConfigController.updateLocalHostAddress();
  expect([7, 11, 50, 200, 1000].map(id => LocalConfigController.getCurrEnvDescription(id))).toEqual([
    'QA',
    'Localhost(Device)',
    'Mobile Staging',
    undefined,
    'Production',
  ]);
});
