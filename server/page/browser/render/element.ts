type Child = Node | string | number | false | null | undefined;

type Props<Tag extends keyof HTMLElementTagNameMap> = Partial<
  Omit<HTMLElementTagNameMap[Tag], 'style' | 'children' | 'attributes'>
> & {
  style?: Record<string, string>;
  /** "data-…", "aria-…" and the like. */
  attributes?: Record<string, string>;
};

const isShown = (child: Child): child is Node | string | number =>
  child !== false && child !== null && child !== undefined;

/**
 * An element with its properties and children. Texts stay texts, whatever they hold. Handlers are given as properties
 * ("onclick"), never by `addEventListener`: they have to survive `morph`.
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
