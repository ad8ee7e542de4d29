/*
 * Shares the ids of the open smart file and its onboarding state with the components below the
 * provider. The values are derived from the provider's props, and `setFlowSettings` lets a
 * component override them.
 */
import {createContext, type ReactNode, useContext, useState} from 'react';
import type {SmartFileScreenData} from '@/controllers/SmartFiles/SmartFileScreenData';

interface FlowSettings {
  flowId: string;
  componentId: string;
  workspaceId: string;
  /** Whether a new member is looking at the sample file, and hasn't started to change it yet. */
  isOnboardingPreCustomizing: boolean;
}

interface FlowSettingsValue {
  flowSettings: FlowSettings;
  setFlowSettings(settings: Partial<FlowSettings>): void;
}

/**
 * Outside a provider, readers get empty ids and a setter that does nothing, so they need no check
 * for a missing context.
 */
const FlowSettingsContext = createContext<FlowSettingsValue>({
  flowSettings: {flowId: '', componentId: '', workspaceId: '', isOnboardingPreCustomizing: false},
  setFlowSettings() {},
});

export const useFlowSettings = () => useContext(FlowSettingsContext);

interface FlowProviderProps {
  flowId: string | null;
  componentId: string;
  data: SmartFileScreenData;
  children: ReactNode;
}

export function FlowProvider({flowId, componentId, data, children}: FlowProviderProps) {
  const [changed, setFlowSettings] = useState<Partial<FlowSettings>>({});
  // `changed` is spread last, so an override wins over the props, even when the props change
  // later.
  const flowSettings = {
    flowId: flowId ?? '',
    componentId,
    workspaceId: data.workspaceId ?? '',
    isOnboardingPreCustomizing: !!data.isOnboarding,
    ...changed,
  };
  return <FlowSettingsContext value={{flowSettings, setFlowSettings}}>{children}</FlowSettingsContext>;
}
