/*
 * Gathers helper functions from several modules in one object. The modules are spread in order, so
 * a later one replaces an earlier export of the same name, and the functions listed singly at the
 * end take precedence over all of them.
 */
import {argsToString} from './argsToString';
import * as counts from './common/counts';
import * as dayLabels from './common/dayLabels';
import {getOptimalFontSize} from './common/getOptimalFontSize';
import * as money from './common/money';
import {formatPhoneNumber} from './common/phoneNumber';
import {replaceHTMLTags} from './common/replaceHTMLTags';
import * as text from './common/text';
import {truncateToNumberOfLines} from './common/truncateToNumberOfLines';
import * as webAddress from './common/webAddress';
import {toSnakeCase} from './toSnakeCase';
import {toSpaceCase} from './toSpaceCase';

export const CommonUtils = {
  ...money,
  ...counts,
  ...text,
  ...webAddress,
  ...dayLabels,
  argsToString,
  camelCaseToSnakeCase: toSnakeCase,
  formatPhoneNumber,
  getOptimalFontSize,
  replaceHTMLTags,
  toSpaceCase,
  truncateToNumberOfLines,
};
