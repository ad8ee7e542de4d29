/*
 * Checks `ruleAgainst` with a table of block types and pages. Each row names the page that gets
 * the block, the other pages of the file and the expected rule, where undefined means that the
 * block is allowed.
 */
import {expect, test} from 'vitest';
import type {ReportedPage} from '@/bridge/PageReports';
import {type AddedType, ruleAgainst} from './addBlock';

/**
 * The flag also serves as the page id, so that the test titles tell which kind of page is meant.
 */
const page = (flag = ''): ReportedPage => ({page_id: flag, title: '', order: 1, root_block_id: 'root', [flag]: true});
const plain = page();
const contract = page('isContractContainerBlock');
const invoice = page('isInvoiceContainerBlock');
const services = page('isServiceSelectionContainerBlock');

test.each<{type: AddedType; on: ReportedPage; others?: ReportedPage[]; rule?: string}>([
  {type: 'text', on: contract, rule: undefined},
  {type: 'contract', on: plain, others: [invoice], rule: undefined},
  {type: 'contract', on: contract, rule: 'ACTION_EXISTS_ERROR'},
  {type: 'invoice', on: contract, rule: 'ACTION_EXISTS_ERROR'},
  {type: 'invoice', on: services, rule: 'ACTION_EXISTS_ERROR'},
  {type: 'invoice', on: contract, others: [invoice], rule: 'INVOICE_EXISTS_ERROR'},
  {type: 'invoice', on: plain, others: [invoice], rule: 'INVOICE_EXISTS_ERROR'},
])('adding $type to $on.page_id breaks the rule: $rule', ({type, on, others = [], rule}) => {
  // The target page is part of the list too. With a contract on it and an invoice elsewhere, the
  // invoice rule wins over the action rule.
  expect(ruleAgainst(type, on, [on, ...others])).toBe(rule);
});
