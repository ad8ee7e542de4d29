import {HTTPMethods} from '@/constants/HTTPMethods';
import {api} from '@/core/api';
import {NetworkController} from '@/core/NetworkController';
import {pathSegment} from '@/core/pathSegment';
import type {RawRecord} from '@/model/entities/base/RawRecord';

type ShortLink = {id: string; token: string};

export const DeepLinkService = {
  /** Requests the link's URL unchanged, so that the server counts the link as opened. */
  ping: async (path: string) => NetworkController.fetchWrapper({path, method: HTTPMethods._GET}),
  linkResolve: async ({id, token}: ShortLink) => api.get<RawRecord>(`m/links/${pathSegment(id)}/${pathSegment(token)}`),
};
