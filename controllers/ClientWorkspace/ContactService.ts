/*
 * Requests one contact, with its id passed through `pathSegment`.
 */
import {api} from '@/core/api';
import {pathSegment} from '@/core/pathSegment';

export const ContactService = {
  getContactInfo: async (contactId: string) => api.get(`contacts/${pathSegment(contactId)}`),
};
