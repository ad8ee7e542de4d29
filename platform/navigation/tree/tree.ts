/*
 * Creates the one navigation tree that importers of this module share.
 */
import {NavigationTree} from './NavigationTree';

export const tree = new NavigationTree();
