import {NonRealmCompanyManager} from '@/model/entities/NonRealmCompanyManager';
import {memberRecords, UserStoreAccessors} from '../UserStoreAccessors';

/** The business that the member works in: null without one, undefined until its record has arrived. */
export function connectedCompany() {
  memberRecords.reportObserved();
  const id = UserStoreAccessors.getConnectedCompanyId();
  return id ? NonRealmCompanyManager.instance.getById(id) : null;
}

/** Its id for a path. Without a connected business it is empty, and the service refuses the call. */
export const connectedCompanyId = () => UserStoreAccessors.getConnectedCompanyId() ?? '';
