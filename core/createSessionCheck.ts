import {StoreAccess} from './StoreAccess';

/** Who is signed in, and for which business. */
const current = () => {
  const {id, companyId} = StoreAccess.get()?.userStore ?? {};
  return `${id} ${companyId}`;
};

/** The function that it returns tells whether the same member still works for the same business. */
export function createSessionCheck() {
  const before = current();
  return () => current() === before;
}
