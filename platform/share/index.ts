import {Share} from 'react-native';

export const shareText = async (message: string) => void (await Share.share({message}));
