/*
 * Wraps one request in a RUM resource, which is stopped under the same key whether the request
 * resolves or rejects; the caller gets the request's own result.
 */
import {RumTracker} from '@/core/RumTracker';

type Resource = {key: string; method: string; url: string; context: object};

export async function trackResource<Result>(
  resource: Resource,
  request: () => Promise<Result>,
  statusOf: (failure: unknown) => number,
) {
  const {key, context} = resource;
  // Holds for a request that resolves; a rejection replaces it by way of `statusOf`.
  let statusCode = 200;
  await RumTracker.startResourceTracking(resource);
  try {
    return await request();
  } catch (failure) {
    statusCode = statusOf(failure);
    throw failure;
  } finally {
    await RumTracker.stopResourceTracking({key, statusCode, kind: 'xhr', context});
  }
}
