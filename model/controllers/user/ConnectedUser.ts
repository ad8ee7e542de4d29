import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import type {UserStore} from '@/stores/UserStore';

/** The member's record, or the user store, which answers for it until it has arrived. */
export type ConnectedUser = NonRealmUser | UserStore;
