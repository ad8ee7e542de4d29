/** A place in a contract that is filled from the project, or by one of the two sides. */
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
