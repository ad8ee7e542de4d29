/*
 * Shows a link for reusing a block from a template, which explains the refusal instead when the
 * block can't be replaced.
 */
import {TextLink} from '../Controls/TextLink';
import {showError} from '../Messages/showError';

/**
 * The keys also define the `type` prop, so a new kind of block needs its texts here.
 */
const refusals = {
  invoice: {
    title: 'Sorry, you can’t replace this invoice',
    text: 'You can edit this invoice, but you can’t replace it once it’s sent or contains paid payments.',
  },
  contract: {
    title: 'Sorry, you can’t replace this contract',
    text: 'A signed contract can be edited, but not replaced. You can copy the content of another contract into this contract block.',
  },
};

interface ReuseFromTemplateButtonProps {
  type: keyof typeof refusals;
  children: string;
  /** Whether the block can't be replaced. A tap then explains why. */
  disabled?: boolean;
  onPress(): void;
}

/**
 * `disabled` isn't passed on to `TextLink`, because the link must still react to a tap in order to
 * show the message.
 */
export const ReuseFromTemplateButton = ({type, children, disabled, onPress}: ReuseFromTemplateButtonProps) => (
  <TextLink text={children} onPress={disabled ? () => showError(refusals[type]) : onPress} />
);
