const MAX_LINES = 200;

const lines: string[] = [];

/** The last lines of the log, for whoever reports a fault. They never leave the device by themselves. */
export function keepLine(line: string) {
  lines.push(`${new Date().toISOString()} ${line}`);
  if (lines.length > MAX_LINES) lines.shift();
}

export const recentLines = (): readonly string[] => lines;
