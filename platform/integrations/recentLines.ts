const MAX_LINES = 200;

const lines: string[] = [];

/** The lines only leave the device when the member reports a problem. */
export function keepLine(line: string) {
  lines.push(`${new Date().toISOString()} ${line}`);
  if (lines.length > MAX_LINES) lines.shift();
}

export const recentLines = (): readonly string[] => lines;
