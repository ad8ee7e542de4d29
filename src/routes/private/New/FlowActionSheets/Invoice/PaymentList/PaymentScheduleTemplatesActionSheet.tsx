/*
 * Lists payment schedule templates as rows that can't be tapped, each with its name and number of
 * payments.
 */
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {PaymentFact} from './PaymentFact';
import {type PageSheetData, usePageSheet} from './usePageSheet';

interface TemplatesProps {
  componentId: string;
  data: PageSheetData & {templates: readonly {name: string; numberOfPayments: number}[]};
}

/**
 * Names serve as keys, so they must differ within the list. A template with 3 payments gets the
 * line "3 payments".
 */
export const PaymentScheduleTemplatesActionSheet = ({componentId, data}: TemplatesProps) => (
  <PagesActionSheet {...usePageSheet(componentId, data).sheetProps} title={data.title}>
    {data.templates.map(({name, numberOfPayments}) => (
      <PaymentFact key={name} title={name} text={`${numberOfPayments} payments`} />
    ))}
  </PagesActionSheet>
);
