/*
 * Lists a company's template files, ranks them by use, imports them as copies and puts a member's
 * own services into their invoices. It also searches the items a company has sold before and sets
 * up a first project with a smart file. Most handlers start from templatesOf, which reads the
 * company's own templates, while imports start from templateToImport, which may reach a source
 * outside them. Invoice edits go through replaceServices, which works on a clone, recalculates it
 * and only then stores it.
 */
import {uniqBy} from 'es-toolkit';
import {formatDay} from '../days';
import {type Call, forMembers} from '../http/endpoints';
import {notFound} from '../http/HttpError';
import {Input} from '../http/Input';
import {firstLineOf} from '../page/reports/firstLine';
import {datesOf} from '../records/fileDates';
import {invoiceIn, isTaxed, recalculateInvoice, scheduleOf, summaryOf, TAX_IDS, taxName} from '../records/invoices';
import {type Item, newItem, totalOf} from '../records/items';
import {printableAmount} from '../records/money';
import {copyFor, newSmartFile} from '../records/newSmartFile';
import {packages} from '../records/packages';
import {roundToCents} from '../records/pricing';
import {projects} from '../records/projects';
import {unitPrice} from '../records/quantityWords';
import {smartFieldsOf} from '../records/smartFields';
import {smartFileResponse} from '../records/smartFileResponse';
import {type Block, recentlySent, revisionOf, type SmartFile, smartFiles} from '../records/smartFiles';
import {addTemplateCopy, themeOf} from '../records/starterFiles';
import {workflows} from '../records/workflows';
import {plainText} from '../storage/plainText';
import {createProject} from './projects';
import {ownSmartFileFor, sourceFor} from './smartFiles';

const PAGE_SIZE = 10;

const templatesOf = ({records, company}: Call) =>
  records.all(smartFiles, {company_id: company._id, flow_type: 'flow_template'});

function listFiles(call: Call) {
  const {records, company, input} = call;
  // Any value other than "public_flow", including the default "template", means the company's
  // templates.
  const flow_type = input.textOr('flow_type', 'template') === 'public_flow' ? 'public_flow' : 'flow_template';
  const folder = input.textOr('folder_id', '');
  // An empty folder id adds no condition, so files from all folders are listed. The starred filter
  // keeps everything unless "filters" contains "starred".
  return records
    .all(smartFiles, {company_id: company._id, flow_type, ...(folder && {folder_id: folder})})
    .filter(({starred}) => starred || !input.texts('filters').includes('starred'))
    .map(file => smartFileResponse(records, file));
}

const itemsIn = ({blocks}: SmartFile): Item[] =>
  blocks.flatMap(({type, content}) => (type === 'services_block' ? (content?.items as Item[]) : []));

/**
 * Describes the contract or invoice blocks found in a template, together with its payment
 * schedule. The first payment is given in full and the others only as a number: three payments
 * give a rest_payment_count of 2. Without a schedule that number is 0 and both first_payment
 * fields are left out. The fixed amount comes from the rule or, if that has none, from the
 * calculated payment.
 */
function actionBlockData(file: SmartFile, found: Block[]) {
  const [first, ...others] = scheduleOf(file);
  return {
    count: found.length,
    singular_block_id: found.length === 1 ? found[0].block_id : null,
    per_block_data: found.map(block => {
      // The page may not be found; its number and title are then undefined, but the block is still
      // listed.
      const page = file.pages.find(({page_id}) => page_id === block.page_id);
      const first_line = firstLineOf(file, block);
      return {_id: block.block_id, page: {number: page?.order, title: page?.title}, first_line};
    }),
    invoice_type: 'scheduled',
    total_price: printableAmount(totalOf(itemsIn(file))),
    rest_payment_count: others.length,
    ...(first && {
      first_payment_variable: {
        due_date: first.payment.due_date,
        is_tbd: first.payment.due_date === null,
        milestone_title: first.rule.milestone_title,
      },
      first_payment_content: {
        amount_calc_type: 'fixed',
        ...first.rule,
        fixed_amount: printableAmount(first.rule.fixed_amount ?? first.payment.amount),
        percentage: first.rule.percentage && roundToCents(first.rule.percentage),
      },
    }),
  };
}

function mostUsed(call: Call) {
  const type = call.input.texts('filters').includes('contract') ? 'contract_block' : 'invoice_container_block';
  // Page 3 starts at (3 - 1) * 10 = 20. Zero and negative pages count as page 1, because a
  // negative offset would make slice count from the end.
  const offset = (Math.max(1, call.input.number('page_number', 1)) - 1) * PAGE_SIZE;
  // Templates without a matching block are dropped before the slice, so that pages are full, and
  // the costly responses are built only for the rows of this page.
  return templatesOf(call)
    .map(file => ({file, found: file.blocks.filter(block => block.type === type)}))
    .filter(({found}) => found.length)
    .sort((a, b) => b.file.usage_count - a.file.usage_count)
    .slice(offset, offset + PAGE_SIZE)
    .map(({file, found}) => ({
      ...smartFileResponse(call.records, file),
      action_block_data: actionBlockData(file, found),
    }));
}

/** Names instead of ids, because other invoices have their taxes in another order. */
function taxesNotDueOn(line: Item, file: SmartFile) {
  // Lists only taxes that are active on this invoice but not charged on the line. A tax that is
  // switched off for the whole invoice isn't mentioned.
  const summary = summaryOf(invoiceIn(file).summary);
  return TAX_IDS.filter(id => summary[id].active && !isTaxed(line, id)).map(id => taxName(summary[id]));
}

/** A line with other lines inside is a package, and its price includes theirs. */
const soldBefore = (line: Item) => ({
  ...line,
  ...(line.children?.length
    ? {
        type: 'package',
        items_count: line.children.length,
        base_services: line.children,
        price_per_unit: unitPrice(line),
      }
    : {type: 'service'}),
});

function savedItems({records, company, input}: Call) {
  // The search term and the names go through the same plainText, so that both are compared in the
  // same form.
  const term = plainText(input.textOr('search_term', '').trim());
  const fits = (name: string) => plainText(name).includes(term);
  const sent = recentlySent(records, company._id, 100).flatMap(file => {
    const project_name = records.get(projects, file.workspace_id ?? undefined)?.event.event_name ?? null;
    return itemsIn(file).map(line => ({
      ...soldBefore(line),
      taxes_not_due: taxesNotDueOn(line, file),
      project_name,
      sent_on: formatDay(file.shared_at),
    }));
  });
  // Gives saved packages the field names that sold lines have, so that both lists can be read
  // alike. The new fields follow the spread and replace any of the same name.
  const templates = records.all(packages, {company_id: company._id}).map(saved => ({
    ...saved,
    name: saved.title,
    price: saved.total_price,
    type: 'package',
    package_id: saved._id,
    items_count: saved.base_services_count,
  }));
  // uniqBy keeps the first line with a name, along with its price, project and taxes. It runs
  // before the limit, which therefore counts different names: of five lines with two names, at
  // most two remain. The limit doesn't apply to the saved packages.
  return {
    results: uniqBy(sent, ({name}) => name)
      .filter(({name}) => fits(name))
      .slice(0, input.number('limit', 50)),
    templates: templates.filter(({name}) => fits(name)),
  };
}

function templateToImport(call: Call) {
  // Only the first id is used. Without one, the lookup gets an empty id.
  const [id = ''] = call.input.within('filters').texts('id');
  const source = sourceFor(call, id);
  // sourceFor can return files of other kinds, and only templates may be imported here.
  if (source.flow_type !== 'flow_template') throw notFound('This template');
  return source;
}

/**
 * Adds another copy with every call, even if the company already has one; importTemplateOnce is
 * the one that looks for it.
 */
function importTemplate(call: Call) {
  const {records, company} = call;
  return smartFileResponse(records, addTemplateCopy(records, company, templateToImport(call)));
}

/** Uses the company's own copy unless that was renamed, so that its list doesn't show a template twice. */
function importTemplateOnce(call: Call) {
  const {records, company} = call;
  const source = templateToImport(call);
  // Both have to match: a copy the member has renamed is treated as their own work, and a new one
  // is imported next to it.
  const copy = templatesOf(call).find(
    ({source_flow_id, title}) => source_flow_id === source._id && title === source.title,
  );
  if (!copy) return importTemplate(call);
  // An existing copy may have been made with an earlier look, so it gets the theme that the
  // company has now.
  return smartFileResponse(records, records.change(smartFiles, copy._id, {theme: themeOf(company)}));
}

/**
 * Replaces all items of the invoice, so an empty list removes them. It works the same for each
 * template, and sellServices calls it for several.
 */
function replaceServices({records, input}: Call, file: SmartFile) {
  const items = input.list('selected_services').map((sent, index) => {
    const service = new Input(sent);
    const name = service.textOr('name', '');
    // The file's id makes the item ids differ between copies. For a file "f", the second service
    // gets the id "f-1" and the order 2, as ids count from 0 and orders from 1.
    return newItem({_id: `${file._id}-${index}`, order: index + 1, name, price_per_unit: service.number('price', 0)});
  });
  // The recalculation changes its argument in place, so it gets a clone and not the object that
  // belongs to the record.
  const revision = structuredClone(revisionOf(file));
  const {services} = invoiceIn(revision);
  if (services) services.content = {...services.content, items};
  // Has to follow the new items, because the amounts are worked out from them.
  recalculateInvoice(revision, datesOf(records, file));
  records.change(smartFiles, file._id, revision);
}

/** The services of a template as text, without their ids, which are different in each copy. */
const servicesIn = (file: SmartFile) =>
  JSON.stringify(itemsIn(file), (key, value) => (key === '_id' ? undefined : value));

/**
 * Puts the member's own services into a template's invoice, and recalculates the invoice. The company's other copies of
 * gallery templates change too, unless the member has edited their services.
 */
function sellServices(call: Call) {
  const {records, input, company} = call;
  const file = records.get(smartFiles, input.text('flow_template_id'));
  // Also covers an unknown id, as undefined never equals the company's id.
  if (file?.company_id !== company._id) throw notFound('This template');
  // Collected before the loop, because the comparison needs the services as they were before this
  // request. Templates without a source_flow_id are left alone, even if their services are the
  // same.
  const others = templatesOf(call).filter(
    other => other._id !== file._id && other.source_flow_id && servicesIn(other) === servicesIn(file),
  );
  records.together(() => {
    for (const template of [file, ...others]) replaceServices(call, template);
  });
  return {};
}

export const templateEndpoints = forMembers({
  'GET company/:company/flows': listFiles,
  'GET company/:company/workflows': ({records, company}) => ({
    workflows: records.all(workflows, {company_id: company._id}).map(({_id, title}) => ({_id, title})),
  }),
  'GET companies/:company/flow_by_source_flow': call => {
    const id = call.input.text('source_flow_id');
    // Accepts the id of the template itself or of the source it was copied from.
    const found = templatesOf(call).find(({_id, source_flow_id}) => _id === id || source_flow_id === id);
    if (!found) throw notFound('This template');
    return smartFileResponse(call.records, found);
  },
  'GET flows/template/most_ranked': mostUsed,
  'GET search/:user/items': savedItems,
  'GET flow/:flow/contract_fields': call => smartFieldsOf(call.records, ownSmartFileFor(call)),

  'PUT templates_repository_record/import': importTemplate,
  'PUT users/:user/onboarding_sequence/import_onboarding_flow_template': importTemplateOnce,
  'PUT users/:user/onboarding_sequence/update_onboarding_flow': sellServices,

  'POST lifecycle_marketing_link/:key': call => {
    // The project is created from this input alone, not from what the request sent.
    const event = new Input({event_name: 'My first project'});
    const project = createProject(call, event);
    // A company without templates has none here, and the smart file below is then made without
    // one. Otherwise the fields from copyFor come last and replace those above them.
    const [template] = templatesOf(call);
    const file = newSmartFile({
      title: 'My first smart file',
      company_id: project.company_id,
      workspace_id: project._id,
      ...(template && copyFor(call.records, {workspace_id: project._id}, call.caller, template)),
    });
    return smartFileResponse(call.records, call.records.put(smartFiles, file));
  },
});
