import { createContext } from 'react';
import { carryIntoSheets } from '@/ui/sheet/carryIntoSheets';
import { appTree } from '../tree/appTree';
import type { Tree } from '../tree/Tree';

export interface Branch {
  tree: Tree;
  /** The key of the route that holds this navigator. */
  hostKey?: string;
}

/** The navigator around a screen. */
export const BranchContext = carryIntoSheets(createContext<Branch>({ tree: appTree }));

/** The navigator that a host is to draw. */
export const NestedBranchContext = createContext<Branch>({ tree: appTree });
