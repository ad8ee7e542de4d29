/*
 * Fills the studio's library with items, packages, folders, templates, lead forms and automations.
 * The items are the base: packages and template pages are built from them, and other seeds sell
 * them too. Lists without dates are built when the module loads, while templates and forms are
 * functions called by seedLibrary. Records refer to each other through ids made from titles, so
 * changing a title also changes the id.
 */
import {instant} from '../days';
import {folders} from '../records/folders';
import type {PaymentRule} from '../records/invoices';
import {newItem} from '../records/items';
import {newLeadForm} from '../records/newLeadForm';
import {newSmartFile} from '../records/newSmartFile';
import {type Package, packages} from '../records/packages';
import {newPayment} from '../records/payments';
import {
  contractPage,
  invoicePage,
  makeRevision,
  type PageDraft,
  questionsPage,
  schedulerPage,
  servicesPage,
  textPage,
} from '../records/smartFilePages';
import {type SmartFile, smartFiles} from '../records/smartFiles';
import {type Workflow, workflows} from '../records/workflows';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {GALLERY_INVOICE} from './gallery';
import {ids} from './ids';
import {imageOf} from './imageOf';

/**
 * Shared by all who import them, so they should be copied with a spread and not changed in place.
 * The additional hour is the only one with a unit and a quantity of its own.
 */
export const items = {
  wholeDay: newItem({name: 'The whole day', price_per_unit: 3600, description: 'Ten hours, two photographers'}),
  halfDay: newItem({name: 'Half a day', price_per_unit: 2400, description: 'Five hours, one photographer'}),
  hour: newItem({name: 'Additional hour', price_per_unit: 300, unit: 'hour', quantity: 2, taxable: true}),
  album: newItem({
    name: 'Linen album',
    price_per_unit: 480,
    taxable: true,
    package_service_image: imageOf('items/roses'),
  }),
  prints: newItem({name: 'Twenty prints', price_per_unit: 160, taxable: true}),
  session: newItem({name: 'Portrait session', price_per_unit: 450}),
};

/**
 * The price is not given but added up from the contents, so a package cannot differ from what is
 * in it.
 */
const packageOf = (order: number, title: string, description: string, contents: Package['base_services']): Package => {
  // With prices of 3600 and 480 the package costs 4080. No contents give 0.
  const total = contents.reduce((sum, {price}) => sum + price, 0);
  // Each item inside gets a new id from its name and the title of the package. The twenty prints
  // are in two packages, and they would otherwise have the same id in both.
  return {
    _id: idOf(`package ${title}`),
    company_id: ids.studio,
    order,
    title,
    description,
    quantity: 1,
    unit: '',
    price_per_unit: total,
    base_price: total,
    total_price: total,
    taxable: true,
    base_services: contents.map(item => ({...item, _id: idOf(`${item.name} in ${title}`)})),
    base_services_count: contents.length,
  };
};

export const savedPackages = [
  packageOf(1, 'Wedding, complete', 'From getting ready to the last dance, and the album', [
    items.wholeDay,
    items.album,
  ]),
  packageOf(2, 'Small wedding', 'The ceremony and the dinner', [items.halfDay, items.prints]),
  packageOf(3, 'Family', 'An hour outside and twenty prints', [items.session, items.prints]),
];

/**
 * The order also sets the age: order 1 is created on day -299 and order 2 on day -298.
 */
const folder = (path: string, order: number) => ({
  _id: idOf(`folder ${path}`),
  path,
  order,
  company_id: ids.studio,
  created_at: instant(-300 + order),
});
const invoices = folder('Invoices', 1);
const weddings = folder('Weddings', 2);

/**
 * Both signatures are open, as a template is signed by nobody. The same list is shared by all
 * contract pages here.
 */
const nobody = [
  {signee_id: 'client', full_name: 'Client', is_client: true, signed_on: null},
  {signee_id: ids.owner, full_name: 'Mara Lind', is_client: false, signed_on: null},
];
/** Half of the total is due when the file is sent, and the other half on the day of the project. */
const halves: PaymentRule[] = [
  {amount_calc_type: 'percentage', percentage: 50, date_calc_type: 'date_sent'},
  {amount_calc_type: 'percentage', percentage: 50, date_calc_type: 'project_date'},
];
/**
 * Makes an invoice page with two payments of half the total. They stand in the same order as the
 * rules in halves, and both say 50 percent, so amounts and rules agree.
 */
const invoice = (...sold: (typeof items.hour)[]) => {
  const amount = sold.reduce((sum, {price}) => sum + price, 0);
  // A total of 3600 gives two payments of 1800. There are no due dates, because a template has
  // neither been sent nor given a project day. The ids are made from the total, so two templates
  // with the same total would share their payments.
  const payments = [
    newPayment({_id: idOf(`template payment ${amount}`), amount: amount / 2, due_date: null}),
    newPayment({_id: idOf(`second template payment ${amount}`), amount: amount / 2, due_date: null, payment_index: 2}),
  ];
  return invoicePage(sold, payments, halves);
};

/**
 * A folder of null puts the template outside of all folders. The details replace fields set by
 * seedLibrary.
 */
type Template = [title: string, folder: typeof invoices | null, pages: PageDraft[], details?: Partial<SmartFile>];

/**
 * The position in this list decides the age and the picture of a template, so inserting one shifts
 * those that follow.
 */
const templates = (): Template[] => [
  [
    'Wedding collection',
    weddings,
    [
      textPage('Welcome', 'So glad you’re here!', 'juniper/vineyard'),
      servicesPage([items.wholeDay, items.halfDay]),
      contractPage(nobody),
      invoice(items.wholeDay),
    ],
    {starred: true, usage_count: 31},
  ],
  [
    'Elopement',
    weddings,
    [
      textPage('Just the two of you', 'And someone with a camera.', 'juniper/beach'),
      contractPage(nobody),
      invoice(items.halfDay),
    ],
    {usage_count: 9},
  ],
  [
    'Wedding questions',
    weddings,
    [questionsPage('Your day', {'Who walks in first?': null, 'Which song?': null})],
    {usage_count: 27},
  ],
  [
    'Wedding contract',
    weddings,
    [
      contractPage(nobody, 'We are glad to photograph your wedding.'),
      {...contractPage(nobody, 'Ines comes along as the second photographer.'), title: 'Second photographer'},
      {...contractPage(nobody, 'The album is made by hand.'), title: 'Album'},
    ],
    {usage_count: 14},
  ],
  ['Timeline of the day', weddings, [textPage('The day', 'Hour by hour.', 'juniper/lanterns')], {usage_count: 12}],
  [
    'Plain invoice',
    invoices,
    [invoice(items.session)],
    {starred: true, usage_count: 44, source_flow_id: GALLERY_INVOICE},
  ],
  ['Album invoice', invoices, [invoice(items.album)], {usage_count: 18}],
  ['Print order', invoices, [invoice(items.prints)], {usage_count: 6}],
  ['Additional hour', invoices, [invoice(items.hour)], {usage_count: 3}],
  ['Retainer', invoices, [invoice(items.halfDay, items.prints)], {usage_count: 11}],
  ['Portrait session', null, [servicesPage([items.session]), schedulerPage('Portrait session')], {usage_count: 20}],
  [
    'Gallery guide',
    null,
    [textPage('Your pictures', 'How to choose, share and print them.', 'juniper/lake')],
    {usage_count: 8},
  ],
];

/**
 * The details come last, so a form can replace any of the common fields, including the picture and
 * the day of creation.
 */
const form = (title: string, details: Partial<SmartFile>) =>
  newLeadForm({
    _id: idOf(`lead form ${title}`),
    title,
    company_id: ids.studio,
    thumbnail_image: imageOf('juniper/table'),
    created_at: instant(-200),
    ...details,
  });

const automation = (title: string, ...steps: Workflow['steps']): Workflow => ({
  _id: idOf(`workflow ${title}`),
  company_id: ids.studio,
  title,
  steps,
});

/**
 * Order matters: the form for family sessions takes the first automation by its index. The ids of
 * the email templates are made from their titles and only lead to a template that is seeded with
 * the same words.
 */
const automations = [
  automation('Thank every new lead', {
    type: 'email',
    description: 'Thank them for reaching out',
    email_template_id: idOf('email template Thank you for your inquiry'),
  }),
  automation(
    'Send the price list',
    {type: 'file', description: 'Send the price list', email_template_id: idOf('email template Price list')},
    {type: 'task', description: 'Call them about it'},
  ),
];

/**
 * One form for each status, with a second live one that has questions and starts an automation.
 * The draft is the only one without a publishing day.
 */
const forms = () => [
  form('Wedding inquiries', {public_flow_status: 'live', first_published_at: instant(-190)}),
  form('Family sessions', {
    public_flow_status: 'live',
    first_published_at: instant(-150),
    public_flow_workflow_id: automations[0]._id,
    published_revision: makeRevision([questionsPage('Family sessions', {'Who will be in the pictures?': null})]),
  }),
  form('Workshops', {public_flow_status: 'draft'}),
  form('Summer minis', {public_flow_status: 'inactive', first_published_at: instant(-180)}),
];

export function seedLibrary(records: Records) {
  for (const saved of savedPackages) records.put(packages, saved);
  for (const saved of [invoices, weddings]) records.put(folders, saved);
  for (const automation of automations) records.put(workflows, automation);
  // The templates are created 20 days apart, from day -280 for the first to -280 + 11 * 20 = -60
  // for the twelfth. A fifteenth would fall on today, and later ones in the future. The six
  // pictures repeat, so the seventh template has the same one as the first. The details follow the
  // revision and win over the fields before them.
  templates().forEach(([title, place, pages, details], index) => {
    records.put(
      smartFiles,
      newSmartFile({
        _id: idOf(`template ${title}`),
        title,
        company_id: ids.studio,
        flow_type: 'flow_template',
        folder_id: place?._id ?? null,
        thumbnail_image: imageOf(`juniper/${['vineyard', 'beach', 'table', 'roses', 'lanterns', 'lake'][index % 6]}`),
        created_at: instant(-280 + index * 20),
        ...makeRevision(pages),
        ...details,
      }),
    );
  });
  for (const saved of forms()) records.put(smartFiles, saved);
}
