/*
 * Loads the projects of members, stores them as entities and remembers the list of each requested
 * member by user id. `getNetworkProjects` reads that memory without a request and gives
 * `undefined` until a list was stored.
 */
import {sessionCaches} from '@/core/sessionCaches';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import type {NetworkProject} from '@/model/entities/NetworkProject';
import {NetworkProjectManager} from '@/model/entities/NetworkProjectManager';
import {CommunityService} from './CommunityService';

const portfolios = new Map<string, NetworkProject[]>();
// Registered so that one member's session doesn't leave its lists to the next.
sessionCaches.add(() => portfolios.clear());

export const NetworkProjectController = {
  // Loads the connected member's own projects, and leaves `portfolios` untouched.
  async getNetworkUserProjects(requireImages = false, pageSize = 20) {
    const {data} = await CommunityService.getNetworkUserProjects(UserStoreAccessors.getConnectedUserId() ?? '', {
      page_size: pageSize,
      ...(requireImages && {require_images: true}),
    });
    // An empty list is a valid answer; a missing one is an error.
    if (!data) throw new Error('error no projects returned');
    return NetworkProjectManager.instance.updateEntities(data);
  },

  async getNetworkUserProjectsForUser(userId: string) {
    const response = await CommunityService.listNetworkUserProjects(userId);
    return NetworkProjectController.updateNetworkUserProjects(userId, response);
  },

  // Replaces the remembered list, also for callers that already hold a response.
  updateNetworkUserProjects(userId: string, response: RawRecord[]) {
    const projects = NetworkProjectManager.instance.updateEntities(response);
    portfolios.set(userId, projects);
    return projects;
  },

  getNetworkProjects: (userId: string) => portfolios.get(userId),
};
