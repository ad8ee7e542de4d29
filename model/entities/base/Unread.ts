/** A value in the format of the server. It's converted when it's read for the first time. */
export class Unread {
  private converted?: {value: unknown};

  constructor(
    readonly source: unknown,
    private readonly convert: (source: never) => unknown,
  ) {}

  read() {
    this.converted ??= {value: this.convert(this.source as never)};
    return this.converted.value;
  }
}
