import {NonRealmCompanyManager} from '@/model/entities/NonRealmCompanyManager';
import {memberRecords, UserStoreAccessors} from '../UserStoreAccessors';

/** The company that the member works in: null if there is none, undefined until it's loaded. */
export function connectedCompany() {
  memberRecords.reportObserved();
  const id = UserStoreAccessors.getConnectedCompanyId();
  return id ? NonRealmCompanyManager.instance.getById(id) : null;
}

/** The id of the company, for the path of a request. It's empty without a company, so that the request fails. */
export const connectedCompanyId = () => UserStoreAccessors.getConnectedCompanyId() ?? '';
