import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {ApiKeys} from './ApiKeys';
import {FeatureFlagController} from './FeatureFlagController';

let service: Awaited<ReturnType<typeof startForTests>>;
let visitor = 0;

beforeAll(async () => {
  service = await startForTests();
  await service.connectApp();
});
afterAll(() => service.close());

// Each member's settings are fetched once, so every test has a member of its own.
beforeEach(() => {
  visitor += 1;
  rootStore.userStore.setUserId(`member-${visitor}`);
});

const decide = (values: object, status = 200) =>
  service.post('/test/next', {path: '/outside/remote_config', status, body: values});

test('the phone’s own keys win over the common ones, and defaults stay where neither speaks', async () => {
  await decide({
    _ert: '{"SEGMENT_IO_WRITE_KEY": "common", "RATE_APP_ON": false}',
    _aert: '{"SEGMENT_IO_WRITE_KEY": "android"}',
  });
  await ApiKeys.updateAPIKeys();
  expect(ApiKeys.getApiKeysWrapper()).toMatchObject({
    SEGMENT_IO_WRITE_KEY: 'android',
    RATE_APP_ON: false,
    REFERRALS_TRIGGER_INTERVAL: 60,
  });
});

test('flags come all together or not at all', async () => {
  await decide({
    available_features: '["flow_builder_carousel_id", "eligibleGiftCards"]',
    flow_builder_carousel_id: '7',
    eligibleGiftCards: '["a"]',
  });
  await FeatureFlagController.instance.updateFeatureFlags();
  expect(rootStore.featureFlagStore.flowBuilderCarouselId).toBe('7');

  rootStore.userStore.setUserId('member-with-damaged-flags');
  await decide({
    available_features: '["flow_builder_carousel_id", "broken"]',
    flow_builder_carousel_id: '8',
    broken: '{',
  });
  await expect(FeatureFlagController.instance.updateFeatureFlags()).rejects.toThrow();
  expect(rootStore.featureFlagStore.flowBuilderCarouselId).toBe('7');
});

test('settings that did not arrive are asked for again', async () => {
  await decide({}, 503);
  await expect(FeatureFlagController.instance.updateFeatureFlags()).rejects.toThrow();
  await FeatureFlagController.instance.updateFeatureFlags();
  expect(rootStore.featureFlagStore.flowBuilderCarouselId).toBe('1201');
});
