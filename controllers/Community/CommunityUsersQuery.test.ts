/*
 * Compares searches in small pages with one large page, and counts the requests to prove that
 * paging stops in time.
 */
import {expect, test, vi} from 'vitest';
import {serverWithMember} from '@/model/testing';
import {CommunityService} from './CommunityService';
import {CommunityUsersQuery} from './CommunityUsersQuery';

serverWithMember();

test('a search loads all pages of members, and sends no request after the last page', async () => {
  const everybody = await new CommunityUsersQuery().pageSize(500).fetchStart();
  const requests = vi.spyOn(CommunityService, 'listNetworkUsers');
  // Ten members, for example, would give pages of 4, 4 and 2, hence three requests.
  const query = new CommunityUsersQuery().pageSize(Math.ceil(everybody.length / 3));

  expect(await query.fetchAll()).toEqual(everybody);
  expect(requests).toHaveBeenCalledTimes(3);
  expect(await query.fetchMore()).toEqual([]);
  expect(requests).toHaveBeenCalledTimes(3);

  // `fetchStart` clears the end mark, so a finished query can load again.
  expect(await query.fetchStart()).toHaveLength(query.params.num_results);
});

test('a search with a limit loads no more members than that', async () => {
  expect(await new CommunityUsersQuery().pageSize(2).limit(4).fetchAll()).toHaveLength(4);
});
