import {expect, test} from 'vitest';
import {settingChanges} from './settingChanges';

const loaded = {newOpportunityPushEnabled: true, notificationRadius: 50, subscribedVendorTypes: ['dj', 'florist']};

test.each([
  {name: 'unchanged settings are not sent', values: loaded, sent: {}, changes: {}},
  {
    name: 'types in another order are not sent',
    values: {subscribedVendorTypes: ['florist', 'dj']},
    sent: {},
    changes: {},
  },
  {
    name: 'a replaced type is sent',
    values: {subscribedVendorTypes: ['dj', 'venue']},
    sent: {},
    changes: {subscribedVendorTypes: ['dj', 'venue']},
  },
  {
    name: 'a setting that is changed back after it was saved is sent',
    values: {newOpportunityPushEnabled: true},
    sent: {newOpportunityPushEnabled: false},
    changes: {newOpportunityPushEnabled: true},
  },
  {
    name: 'a saved setting is not sent again',
    values: {notificationRadius: 75},
    sent: {notificationRadius: 75},
    changes: {},
  },
  {
    name: 'a setting that is changed back after a lost response is sent',
    values: {notificationRadius: 50},
    sent: {notificationRadius: undefined},
    changes: {notificationRadius: 50},
  },
  {
    name: 'an emptied list is sent',
    values: {subscribedVendorTypes: []},
    sent: {},
    changes: {subscribedVendorTypes: []},
  },
])('$name', ({values, sent, changes}) => {
  expect(settingChanges(values, {...loaded, ...sent})).toEqual(changes);
});
