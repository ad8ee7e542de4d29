/*
 * Shows the due date choices for one payment in a sheet of two pages. Options that carry a `page`
 * key become tappable rows, and the press stores that key in state, which mounts DatePage and
 * moves the carousel to it. The other options are plain facts. Going back clears the state, which
 * removes the date page and returns to the first position.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {PagerCarousel} from '@/src/app/Components/pages/PagerCarousel';
import {SheetRow} from '@/src/app/Components/sheets/SheetRow';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {DatePage} from './DatePage';
import type {ListedPayment} from './ListedPayment';
import {PaymentFact} from './PaymentFact';
import {type PageSheetData, usePageSheet} from './usePageSheet';

/**
 * The `page` key decides both how an option is drawn and which kind of DatePage it opens. `as
 * const` keeps 'custom' and 'smart' as literal types; as plain strings they wouldn't fit the state
 * below.
 */
const options = [
  {title: 'Upon receipt', text: 'Payment due on the date invoice is sent'},
  {title: 'Custom date', text: 'Select a fixed due date on the calendar', page: 'custom'},
  {title: 'Smart date', text: 'Due date based on a variable (e.g. project or invoice date)', page: 'smart'},
  {title: 'Mid project', text: 'Payment due halfway between date invoice is sent and project date'},
  {title: 'Project date', text: 'Payment due on project date'},
] as const;

interface DueDateProps {
  componentId: string;
  /**
   * No title is passed in, because the heading is built from the payment's own title.
   */
  data: Pick<PageSheetData, 'onClose'> & {payment: ListedPayment};
}

/** The member's choice isn't saved. */
export function PaymentDueDateActionSheet({componentId, data}: DueDateProps) {
  // Undefined stands for the options page. A press on 'Smart date' sets 'smart', so the position
  // goes from 0 to 1 and DatePage gets that kind.
  const [page, setPage] = useState<'custom' | 'smart'>();
  const title = `Change due date for ${data.payment.title}`;
  return (
    <UltraActionSheet {...usePageSheet(componentId, data).sheetProps} isUsingExternalList accessibilityLabel={title}>
      <PagerCarousel position={page ? 1 : 0}>
        <View key="options" style={{paddingBottom: 14}}>
          <Header style={{paddingHorizontal: 14}}>{title}</Header>
          {options.map(option =>
            'page' in option ? (
              <SheetRow
                key={option.title}
                item={{title: option.title, extraTextBelow: option.text}}
                onPress={() => setPage(option.page)}
              />
            ) : (
              <PaymentFact key={option.title} {...option} />
            ),
          )}
        </View>
        {page ? <DatePage key="page" kind={page} onBack={() => setPage(undefined)} /> : null}
      </PagerCarousel>
    </UltraActionSheet>
  );
}
