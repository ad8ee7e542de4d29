/*
 * Runs each set of rules against values that must pass and values that must fail.
 */
import {expect, test} from 'vitest';
import {type InputRules, isValidInput} from './isValidInput';

/**
 * Only looks for a dot in the text, so an empty string passes too.
 */
const isWhole = (value: unknown) => !String(value).includes('.');

// The limit applies to the parsed integer: ' 101.5' becomes 101 and exceeds 100, while 'many'
// becomes NaN, which is never greater than the limit.
test.each<{rules: InputRules; valid: unknown[]; invalid: unknown[]}>([
  {rules: {type: 'email'}, valid: ['nora@quillnest.example'], invalid: ['', 'nora', 'nora@quillnest', 7, undefined]},
  {rules: {type: 'password'}, valid: [' ', 'secret'], invalid: ['', undefined]},
  {rules: {type: 'number', maxValue: 100}, valid: ['100', '99.9', '', 'many', '-200'], invalid: ['150', ' 101.5']},
  {rules: {type: 'number', maxValue: 0}, valid: ['150'], invalid: []},
  {
    rules: {type: 'phone'},
    valid: ['2125550123', '(212) 555-0123', '+1 212 555 0123'],
    invalid: ['', '555-0123', '112 555 0123', '212 555 01234'],
  },
  {rules: {type: 'numbers-and-punctuation'}, valid: ['', '1.5'], invalid: []},
  {rules: {type: 'freeText', extraValidation: isWhole}, valid: ['', '15'], invalid: ['1.5']},
  {rules: {extraValidation: isWhole}, valid: ['15'], invalid: ['1.5']},
])('with the rules $rules, $valid are valid and $invalid are not', ({rules, valid, invalid}) => {
  // Filtering keeps the order, so the result equals `valid` only if no valid value is dropped and
  // no invalid one gets through.
  expect([...valid, ...invalid].filter(value => isValidInput(value, rules))).toEqual(valid);
});
