/*
 * Collects the values that a contract's text can refer to, such as the project's name or the
 * client's address. `smartFieldsOf` looks up the project, client, contact and company of a file,
 * and `field` gives each value the same form. The project's custom fields follow at the end.
 */
import {formatDay} from '../days';
import type {Records} from '../storage/Records';
import {clientNamedIn} from './clients';
import {companies} from './companies';
import {contactWith} from './contacts';
import {projects} from './projects';
import type {Revision, SmartFile} from './smartFiles';
import {users} from './users';

/**
 * A missing value becomes empty text, so the field stays in the list. The property alone doesn't
 * identify a field: `full_name` occurs for the client and for the owner, and the category tells
 * them apart.
 */
const field = (category: string, label: string, value: string | null | undefined, property: string) => ({
  category,
  label,
  value: value ?? '',
  data_source_property: property,
  data_source_type: category,
});

/** The fields of a contract that are filled in from the project, its client and the company. */
export function smartFieldsOf(records: Records, file: SmartFile, revision: Revision = file) {
  const {workspace_id, company_id} = file;
  const project = records.get(projects, workspace_id ?? undefined);
  // The client depends on the revision, so a caller who passes another revision than the file's
  // own can get another name.
  const client = clientNamedIn({records, file, revision});
  const company = records.get(companies, company_id);
  const contact = client && contactWith(records, company_id, client._id);
  return [
    field('project', 'Project name', project?.event.event_name, 'event_name'),
    field('project', 'Project date', formatDay(project?.event.event_date), 'event_date'),
    field('project', 'Project location', project?.event.event_location, 'event_location'),
    field('client', 'Client name', client?.full_name, 'full_name'),
    field('client', 'Client email', client?.email, 'email'),
    field('client', 'Client address', contact?.address, 'address'),
    field('company', 'Company name', company?.company_name, 'company_name'),
    field('company', 'Owner name', records.get(users, company?.owner_id)?.full_name, 'full_name'),
    ...(project?.event.custom_project_fields ?? []).map(custom =>
      field('custom', custom.name, custom.value, custom.identifier),
    ),
  ];
}
