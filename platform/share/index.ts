import {Share} from 'react-native';
import type {ShareOptions} from './types';

export const shareText = async (message: string, {subject, dialogTitle}: ShareOptions = {}) =>
  void (await Share.share({message, title: subject}, {subject, dialogTitle}));
