/*
 * Loads API keys and feature flags from a test server that runs for the whole file. Each test
 * first prepares the server's response with `decide`, then starts an update and checks what the
 * app holds afterwards. The stores are shared by all tests, so values from an earlier one can
 * still be there.
 */
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {ApiKeys} from './ApiKeys';
import {FeatureFlagController} from './FeatureFlagController';

let server: Awaited<ReturnType<typeof startForTests>>;
let visitor = 0;

beforeAll(async () => {
  server = await startForTests();
  await server.connectApp();
});
afterAll(() => server.close());

// The settings are loaded only once for each member, so every test needs a new member.
beforeEach(() => {
  visitor += 1;
  rootStore.userStore.setUserId(`member-${visitor}`);
});

/**
 * Must be awaited before the update that is to get this response.
 */
const decide = (values: object, status = 200) =>
  server.post('/test/next', {path: '/outside/remote_config', status, body: values});

test('the keys of the platform override the common ones, and defaults apply where both are missing', async () => {
  await decide({
    _ert: '{"SEGMENT_IO_WRITE_KEY": "common", "RATE_APP_ON": false}',
    _aert: '{"SEGMENT_IO_WRITE_KEY": "android"}',
  });
  await ApiKeys.updateAPIKeys();
  // The first key is in both lists, the second only in the common one and the third in neither, so
  // each shows another level of precedence.
  expect(ApiKeys.getApiKeysWrapper()).toMatchObject({
    SEGMENT_IO_WRITE_KEY: 'android',
    RATE_APP_ON: false,
    REFERRALS_TRIGGER_INTERVAL: 60,
  });
});

test('changes either all feature flags or none', async () => {
  await decide({
    available_features: '["flow_builder_carousel_id", "eligibleGiftCards"]',
    flow_builder_carousel_id: '7',
    eligibleGiftCards: '["a"]',
  });
  await FeatureFlagController.instance.updateFeatureFlags();
  expect(rootStore.featureFlagStore.flowBuilderCarouselId).toBe('7');

  // Another member is needed within this test, or the second update wouldn't request anything.
  rootStore.userStore.setUserId('member-with-damaged-flags');
  await decide({
    available_features: '["flow_builder_carousel_id", "broken"]',
    flow_builder_carousel_id: '8',
    broken: '{',
  });
  await expect(FeatureFlagController.instance.updateFeatureFlags()).rejects.toThrow();
  // The 8 was valid and listed before the damaged value. That the store still holds 7 shows that
  // nothing is applied until everything has been parsed.
  expect(rootStore.featureFlagStore.flowBuilderCarouselId).toBe('7');
});

test('requests the settings again after a failure', async () => {
  await decide({}, 503);
  await expect(FeatureFlagController.instance.updateFeatureFlags()).rejects.toThrow();
  // The member is the same as before, so a failed load must not count as the only one.
  await FeatureFlagController.instance.updateFeatureFlags();
  expect(rootStore.featureFlagStore.flowBuilderCarouselId).toBe('1201');
});
