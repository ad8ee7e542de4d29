import {memberCaches} from '@/core/memberCaches';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import type {NetworkProject} from '@/model/entities/NetworkProject';
import {NetworkProjectManager} from '@/model/entities/NetworkProjectManager';
import {CommunityService} from './CommunityService';

const portfolios = new Map<string, NetworkProject[]>();
memberCaches.add(() => portfolios.clear());

/** The portfolios of the community's members. */
export const NetworkProjectController = {
  /** The signed-in member's own. */
  async getNetworkUserProjects(requireImages = false, pageSize = 20) {
    const {data} = await CommunityService.getNetworkUserProjects(UserStoreAccessors.getConnectedUserId() ?? '', {
      page_size: pageSize,
      ...(requireImages && {require_images: true}),
    });
    if (!data) throw new Error('error no projects returned');
    return NetworkProjectManager.instance.updateEntities(data);
  },

  async getNetworkUserProjectsForUser(userId: string) {
    const answer = await CommunityService.listNetworkUserProjects(userId);
    return NetworkProjectController.updateNetworkUserProjects(userId, answer);
  },

  updateNetworkUserProjects(userId: string, answer: RawRecord[]) {
    const projects = NetworkProjectManager.instance.updateEntities(answer);
    portfolios.set(userId, projects);
    return projects;
  },

  getNetworkProjects: (userId: string) => portfolios.get(userId),
};
