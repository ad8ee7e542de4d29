/** The HTML of a placeholder in a contract. It is filled from the project, or by the member or the client. */
export function contractField(name: string, placeholder: string, value = '', filledBy = 'vendor_field') {
  const key = [
    `field_name:${name}`,
    'field_type:String',
    `field_default:${name}`,
    'field_input_type:String',
    `field_placeholder:${placeholder}`,
    'field_changed:false',
    `field_qn_data_type:${filledBy}`,
    'field_required:true',
  ].join(', ');
  return `<span data-field-key="{${key}}">${value}</span>`;
}

const ABOUT_PROJECT = /(<span data-field-key="[^"]*field_name:\s*(?:event|client)_[^"]*">).*?(?=<\/span>)/gs;

/** Clears the placeholders about the project and its client, for a copy in another project. */
export const forgetProject = (html: string) => html.replace(ABOUT_PROJECT, '$1');
