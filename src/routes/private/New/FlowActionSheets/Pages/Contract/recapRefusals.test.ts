/*
 * Checks how the refusal texts end or begin, including which page they name.
 */
import {expect, test} from 'vitest';
import type {ReportedPage} from '@/bridge/PageReports';
import {recapRefusals} from './recapRefusals';

/**
 * Builds five pages and flags the given ones, so `pagesWith(2, 4)` must lead to page 4. The cast
 * is needed because just two fields are filled in.
 */
const pagesWith = (...servicePages: number[]) =>
  [1, 2, 3, 4, 5].map(
    number => ({page_id: `p${number}`, isServiceSelectionContainerBlock: servicePages.includes(number)}) as unknown,
  ) as ReportedPage[];

test('a member who cannot add a recap here is told to move the contract after the last page with services', () => {
  expect(recapRefusals.services(pagesWith(2, 4)).text).toMatch(/on page 4\.$/);
  expect(recapRefusals.payments(pagesWith(2), true).text).toMatch(/on page 2\.$/);
  expect(recapRefusals.payments(pagesWith(2), false).text).toMatch(/^You don’t have an invoice in this file/);
});
