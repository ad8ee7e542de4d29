/*
 * Shows the action button in its themes, sizes and states side by side. The buttons have no
 * `onPress`, as they are here for their looks.
 */
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';
import {Row, Section} from './Section';

/**
 * `as const` keeps the exact words as types, so that a theme the button doesn't know fails the
 * type check instead of being drawn wrongly.
 */
const themes = [
  'primary',
  'primary alternative',
  'secondary',
  'secondary gray',
  'primary destructive',
  'secondary destructive',
  'tertiary',
] as const;

export const Buttons = () => (
  <Section name="Buttons">
    <Row>
      {themes.map(theme => (
        <QNActionButton key={theme} theme={theme} text={theme} />
      ))}
      <QNActionButton theme="tertiary" text="With a sign" CustomLeftElement={<Icon name="plus-16" />} />
      <QNActionButton theme="primary alternative" text="Sending" isBusy />
      <QNActionButton text="Disabled" disabled />
    </Row>
    <QNActionButton size="large" text="LET’S GET STARTED" />
    <QNActionButton size="large" text="SAVE as it is" isCapitalized={false} theme="secondary" />
  </Section>
);
