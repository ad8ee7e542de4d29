/*
 * Stores one invoice file per planned project, with a retainer paid by card 20 days ago and an
 * equal rest that is still due. Names come from plannedProjects, and the ids are derived from
 * those names, so the invoices belong to the same projects.
 */
import {instant} from '../days';
import {newSmartFile} from '../records/newSmartFile';
import {invoicePage, makeRevision} from '../records/smartFilePages';
import {smartFiles} from '../records/smartFiles';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {ids, projectId} from './ids';
import {items} from './library';
import {paidByCard, paymentDue} from './paymentPlan';
import {plannedProjects} from './plannedProjects';
import type {SeedOptions} from './seed';

/** Gives each project of a large demo an invoice, half of it paid. */
export function seedManyFiles(records: Records, {projects}: SeedOptions) {
  if (!projects) return;
  // One planned row has no date, so its rest falls due in 30 days instead.
  for (const {name, on = 30} of plannedProjects(projects)) {
    const payments = [
      paymentDue(`${name} retainer`, 1800, -20, paidByCard(-20)),
      paymentDue(`${name} rest`, 1800, on, {payment_index: 2}),
    ];
    records.put(
      smartFiles,
      newSmartFile({
        _id: idOf(`smart file of ${name}`),
        title: `${name}, invoice`,
        company_id: ids.studio,
        workspace_id: projectId(name),
        status: 'in_progress',
        created_at: instant(-25),
        first_published_at: instant(-24),
        ...makeRevision([invoicePage([items.wholeDay], payments)]),
      }),
    );
  }
}
