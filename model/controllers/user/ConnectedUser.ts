import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import type {UserStore} from '@/stores/UserStore';

/** The entity of the signed-in member, or the user store until the entity is loaded. */
export type ConnectedUser = NonRealmUser | UserStore;
