import 'expo-sqlite/localStorage/install';
import {overLocalStorage} from './overLocalStorage';

export const storage = overLocalStorage(() => localStorage);
