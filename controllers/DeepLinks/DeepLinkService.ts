import {HTTPMethods} from '@/constants/HTTPMethods';
import {api} from '@/core/api';
import {NetworkController} from '@/core/NetworkController';
import {pathSegment} from '@/core/pathSegment';
import type {RawRecord} from '@/model/entities/base/RawRecord';

type ShortLink = {id: string; token: string};

export const DeepLinkService = {
  /** The address is asked as it stands, and counts there as followed. */
  ping: async (path: string) => NetworkController.fetchWrapper({path, method: HTTPMethods._GET}),
  /** What a short link in a letter stands for. */
  linkResolve: async ({id, token}: ShortLink) => api.get<RawRecord>(`m/links/${pathSegment(id)}/${pathSegment(token)}`),
};
