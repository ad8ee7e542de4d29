/*
 * Puts a group title above its rows, in a fragment that adds no layout.
 */
import type {ReactNode} from 'react';
import {SettingsGroupTitle} from '@/src/app/Components/texts/SettingsGroupTitle';

export const SettingsSection = ({title, children}: {title: string; children: ReactNode}) => (
  <>
    <SettingsGroupTitle text={title} />
    {children}
  </>
);
