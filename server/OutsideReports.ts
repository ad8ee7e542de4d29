const MAX_LENGTH = 4_000_000;
/** The memory that each stored report takes in addition to its text, roughly. */
const ENTRY_OVERHEAD = 200;

const sizeOf = (text: string) => text.length + ENTRY_OVERHEAD;

/** What the app sent to outside services such as analytics, for tests to read. The oldest reports are dropped. */
export class OutsideReports {
  private kept: {service: string; text: string}[] = [];
  private size = 0;

  add(service: string, sent: unknown) {
    const text = JSON.stringify(sent);
    this.kept.push({service, text});
    this.size += sizeOf(text);
    let dropped = 0;
    while (this.size > MAX_LENGTH) this.size -= sizeOf(this.kept[dropped++].text);
    if (dropped) this.kept = this.kept.slice(dropped);
  }

  of(service: string): unknown[] {
    return this.kept.filter(report => report.service === service).map(({text}) => JSON.parse(text));
  }

  clear() {
    this.kept = [];
    this.size = 0;
  }
}
