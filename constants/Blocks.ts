/**
 * Defines the blocks a user can add and describes each with a label, an image name and its type.
 * The labels aren't the keys: Composition appears as 'Layouts' and Invoice as 'Invoice & Pay'.
 * These types are not those of TBlockType, where a contract is 'contract_block' and a divider
 * 'spacer_block', so the two sets need a mapping.
 */
export const EAddBlockTypes = {
  Contract: 'contract',
  Composition: 'composition',
  Text: 'text',
  Image: 'image',
  Invoice: 'invoice',
  Divider: 'divider',
} as const;

/** With `isAction`, the client has to do something in the block. */
export const Blocks = {
  Contract: {name: 'Contract', type: EAddBlockTypes.Contract, image: 'signature', isAction: true},
  Composition: {name: 'Layouts', type: EAddBlockTypes.Composition, image: 'layout', isAction: false},
  Text: {name: 'Text', type: EAddBlockTypes.Text, image: 'text', isAction: false},
  Image: {name: 'Image', type: EAddBlockTypes.Image, image: 'image', isAction: false},
  Invoice: {name: 'Invoice & Pay', type: EAddBlockTypes.Invoice, image: 'invoice', isAction: true},
  Divider: {name: 'Divider', type: EAddBlockTypes.Divider, image: 'divider', isAction: false},
} as const;
