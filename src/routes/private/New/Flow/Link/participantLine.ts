const MAX_CHARACTERS = 70;

/** Joins as many names as fit into the line, and counts the others. */
export function participantLine(names: readonly string[]) {
  let line = '';
  for (const [index, name] of names.entries()) {
    if (line.length + name.length > MAX_CHARACTERS) return {line, left: names.length - index};
    line = line ? `${line}, ${name}` : name;
  }
  return {line, left: 0};
}
