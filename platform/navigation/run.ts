import {registerRootComponent} from 'expo';

export const run = registerRootComponent;
