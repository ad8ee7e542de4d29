/** The demo people all sign in with this password. They exist on this machine only. */
export const DEMO_PASSWORD = 'paper-and-quill';

export type DemoMember = 'owner' | 'admin' | 'member' | 'client' | 'temporary' | 'expired' | 'new' | 'birthday';

export const demoEmail = (name: DemoMember) => `${name}@demo.example`;
