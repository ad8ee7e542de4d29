/** Cuts the text so that it fits on this number of lines. With `ellipsis`, a text that was cut ends with "...". */
export function truncateToNumberOfLines(text: string, lines: number, charsPerLine: number, ellipsis = false) {
  const cut = findCut(text, lines, charsPerLine);
  const shown = text.slice(0, cut).trim();
  return ellipsis && cut < text.length ? `${shown.replace(/\.{1,3}$/, '')}...` : shown;
}

function findCut(text: string, lines: number, charsPerLine: number) {
  const end = Math.min(text.length, lines * charsPerLine);
  let lineStart = 0;
  let endedLines = 0;
  for (let index = 0; index < end; index++) {
    if (index - lineStart + 1 !== charsPerLine && text[index] !== '\n') continue;
    lineStart = index;
    endedLines++;
    if (endedLines === lines) return index + 1;
  }
  return end;
}
