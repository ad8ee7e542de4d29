import type {ReactNode} from 'react';
import {SettingsGroupTitle} from '@/src/app/Components/SettingsGroupTitle';

export const SettingsSection = ({title, children}: {title: string; children: ReactNode}) => (
  <>
    <SettingsGroupTitle text={title} />
    {children}
  </>
);
