/** The password of all demo accounts, which only exist on the local server. */
export const DEMO_PASSWORD = 'paper-and-quill';

export type DemoMember = 'owner' | 'admin' | 'member' | 'client' | 'temporary' | 'expired' | 'new' | 'birthday';

export const demoEmail = (name: DemoMember) => `${name}@demo.example`;
