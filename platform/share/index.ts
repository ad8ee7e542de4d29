import {Share} from 'react-native';
import type {ShareText} from './types';

export const shareText: ShareText = async (message, {subject, dialogTitle} = {}) => {
  const {action} = await Share.share({message, title: subject}, {subject, dialogTitle});
  return action !== Share.dismissedAction;
};
