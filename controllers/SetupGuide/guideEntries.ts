import {UI_PERSISTENCES} from '@/constants/AppConstants/UI_PERSISTENCES';
import type {SetupGuideDataKeys} from '@/constants/SetupGuideDataKeys';
import {attempt} from '@/core/attempt';
import {rememberMember} from '@/core/rememberMember';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import {UserController} from '@/model/controllers/UserController';

const {_COMPLETED_SETUP_GUIDE_STEPS, _SETUP_GUIDE_DATA} = UI_PERSISTENCES;

type GuideData = {[Key in SetupGuideDataKeys]?: string};

const read = (entry: string) => UiPersistenceUtils.getUIPersistenceValue(entry)?.value;

export const getCompletedSteps = () => read(_COMPLETED_SETUP_GUIDE_STEPS);
export const getSetupGuideData = (): GuideData => read(_SETUP_GUIDE_DATA) ?? {};

let last: Promise<unknown> = Promise.resolve();

/**
 * Notes something for all the member's devices, on top of what they have noted meanwhile. Never fails. Changes follow
 * one another, or a record that was asked for before the former change would undo it.
 */
function keep(entry: string, fields: Record<string, unknown>) {
  const isMemberHere = rememberMember();
  const kept = last.then(() =>
    attempt('Noting a step of the setup guide', async () => {
      if (!isMemberHere()) return;
      const {id} = await UserController.refreshConnectedUser();
      await UiPersistenceUtils.createOrUpdateUIPersistence(entry, fields, id);
    }),
  );
  last = kept;
  return kept;
}

export const keepCompletedStep = (step: string) => keep(_COMPLETED_SETUP_GUIDE_STEPS, {[step]: true});
export const keepSetupGuideData = (data: GuideData) => keep(_SETUP_GUIDE_DATA, data);
