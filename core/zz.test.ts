/*
 * Starts a timer that sets n, and polls n.
 */
import {expect, test, vi} from 'vitest';
test('x', async () => { let n = 0; setTimeout(() => { n = 1; }, 2500); await vi.waitFor(() => expect(n).toBe(1)); });
