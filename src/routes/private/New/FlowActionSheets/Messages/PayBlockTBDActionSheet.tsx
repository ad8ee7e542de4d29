/*
 * Explains why the amount due is still $TBD. It passes no `componentId`, so closing dismisses no
 * overlay and only calls `onClose`. The text is a component because it contains a link.
 */
import {URLS} from '@/constants/AppConstants/URLS';
import {ErrorText, LinkText} from '../Controls/ErrorText';
import {GeneralErrorActionSheet} from './GeneralErrorActionSheet';

export const PayBlockTBDActionSheet = ({onClose}: {onClose(): void}) => (
  <GeneralErrorActionSheet
    data={{
      title: 'Amount Due is $TBD',
      textComponent: (
        <ErrorText>
          The amount due will be calculated after your client makes selections.{' '}
          <LinkText url={URLS._SERVICES_WITH_INVOICES}>Learn more</LinkText>
        </ErrorText>
      ),
      onClose,
    }}
  />
);
