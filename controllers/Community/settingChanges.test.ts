import {expect, test} from 'vitest';
import {settingChanges} from './settingChanges';

const loaded = {newOpportunityPushEnabled: true, notificationRadius: 50, subscribedVendorTypes: ['dj', 'florist']};

test.each([
  {name: 'nothing new', values: loaded, sent: {}, changes: {}},
  {name: 'another order', values: {subscribedVendorTypes: ['florist', 'dj']}, sent: {}, changes: {}},
  {
    name: 'one type for another',
    values: {subscribedVendorTypes: ['dj', 'venue']},
    sent: {},
    changes: {subscribedVendorTypes: ['dj', 'venue']},
  },
  {
    name: 'put back after it was sent',
    values: {newOpportunityPushEnabled: true},
    sent: {newOpportunityPushEnabled: false},
    changes: {newOpportunityPushEnabled: true},
  },
  {name: 'sent already', values: {notificationRadius: 75}, sent: {notificationRadius: 75}, changes: {}},
  {
    name: 'put back after nobody knows whether it was saved',
    values: {notificationRadius: 50},
    sent: {notificationRadius: undefined},
    changes: {notificationRadius: 50},
  },
  {name: 'none left', values: {subscribedVendorTypes: []}, sent: {}, changes: {subscribedVendorTypes: []}},
])('$name', ({values, sent, changes}) => {
  expect(settingChanges(values, {...loaded, ...sent})).toEqual(changes);
});
