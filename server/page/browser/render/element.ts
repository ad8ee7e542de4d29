type Child = Node | string | number | false | null | undefined;

type Props<Tag extends keyof HTMLElementTagNameMap> = Partial<
  Omit<HTMLElementTagNameMap[Tag], 'style' | 'children' | 'attributes'>
> & {
  style?: Record<string, string>;
  attributes?: Record<string, string>;
};

const isShown = (child: Child): child is Node | string | number =>
  child !== false && child !== null && child !== undefined;

/**
 * Creates an element with its properties and children. Strings are added as text, never as HTML. Set event handlers as
 * properties (`onclick`), because `morph` doesn't copy listeners that were added by `addEventListener`.
 */
export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  {style, attributes, ...props}: Props<Tag> = {},
  ...children: Child[]
): HTMLElementTagNameMap[Tag] {
  const made = document.createElement(tag);
  Object.assign(made, props);
  for (const [name, value] of Object.entries(style ?? {})) made.style.setProperty(name, value);
  for (const [name, value] of Object.entries(attributes ?? {})) made.setAttribute(name, value);
  made.append(...children.filter(isShown).map(child => (child instanceof Node ? child : String(child))));
  return made;
}
