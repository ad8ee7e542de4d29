/**
 * Shares one member across the page: `setMember` must run first, because `currentMember` throws
 * without one.
 */
export type Member = {
  user: {_id: string; full_name: string; email: string};
  company: {_id: string; company_name: string};
};

let member: Member | undefined;

export function setMember(given: Member) {
  member = given;
}

export function currentMember() {
  if (!member) throw new Error('The page has no member yet');
  return member;
}
