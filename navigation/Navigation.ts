/*
 * Wraps the description of a single screen in the layout that the platform layer expects, and
 * forwards the call. A root or a modal becomes a stack with that screen at its bottom, so other
 * screens can be pushed onto it. Pushed screens, new stack roots and overlays are passed as bare
 * components.
 */
import {Navigation as layer} from '@/platform/navigation';
import type {ComponentLayout, Options} from '@/platform/navigation/types';

/**
 * The copy is shallow: objects inside the description, such as its props, are still shared with
 * the caller.
 */
export const setLayoutChildren = (description: ComponentLayout) => ({component: {...description}});

/**
 * `options` belong to the stack and not to the screen, whose own options stay in `description`.
 */
export const setLayoutStackChildren = (description: ComponentLayout, options?: Options) => ({
  stack: {children: [setLayoutChildren(description)], options},
});

/** Like `Navigation` in `platform/navigation`, but its functions take a screen instead of a whole layout. */
export const Navigation = {
  setRoot: (description: ComponentLayout) => layer.setRoot({root: setLayoutStackChildren(description)}),
  // The stack `componentId` exists already, so the screen isn't wrapped in another one.
  setStackRoot: (componentId: string, description: ComponentLayout) =>
    layer.setStackRoot(componentId, setLayoutChildren(description)),
  push: (componentId: string, description: ComponentLayout) => layer.push(componentId, setLayoutChildren(description)),
  pop: (componentId: string, options?: Options) => layer.pop(componentId, options),
  popTo: (componentId: string, options?: Options) => layer.popTo(componentId, options),
  popToRoot: (componentId: string, options?: Options) => layer.popToRoot(componentId, options),
  showModal: (description: ComponentLayout) => layer.showModal(setLayoutStackChildren(description)),
  dismissModal: (componentId: string, options?: Options) => layer.dismissModal(componentId, options),
  dismissAllModals: (options?: Options) => layer.dismissAllModals(options),
  showOverlay: (description: ComponentLayout) => layer.showOverlay(setLayoutChildren(description)),
  dismissOverlay: (componentId: string) => layer.dismissOverlay(componentId),
  updateProps: (componentId: string, props: object) => layer.updateProps(componentId, props),
  events: () => layer.events(),
  setDefaultOptions: (options: Options) => layer.setDefaultOptions(options),
  mergeOptions: (componentId: string, options: Options) => layer.mergeOptions(componentId, options),
  /** Requested once, when this module loads. */
  constants: layer.constants(),
};
