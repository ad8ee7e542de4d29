/*
 * Compares the results of route builders with exact strings, including a missing path parameter,
 * which gives undefined instead of a broken path.
 */
import {expect, test} from 'vitest';
import {WebRoutes} from './WebRoutes';

// The slashes of '../../logout' become %2F, so the id stays a single segment. A false `preview` is
// left out like a missing one.
test.each([
  {url: WebRoutes.networkUserOtherProfile(), expected: undefined},
  {url: WebRoutes.networkUserOtherProfile('u1'), expected: 'app/community/profile/u1'},
  {url: WebRoutes.networkUserOtherProfile('../../logout'), expected: 'app/community/profile/..%2F..%2Flogout'},
  {url: WebRoutes.workspaceFile('f1', {preview: true}), expected: 'app/workspace_file/f1?preview=true'},
  {url: WebRoutes.workspaceFile('f1', {preview: false}), expected: 'app/workspace_file/f1'},
  {url: WebRoutes.workspaceFile('f1'), expected: 'app/workspace_file/f1'},
  {url: WebRoutes.opportunities({opportunity_id: 'a'}), expected: 'app/community?opportunity_id=a'},
  {url: WebRoutes.opportunities({}), expected: 'app/community'},
])('builds the path or URL $expected', ({url, expected}) => expect(url).toBe(expected));
