import Constants from 'expo-constants';
import {configurationFor} from './builtIn';

export const buildConfiguration = configurationFor(Constants.expoConfig?.extra?.serverUrl ?? '', __DEV__);
