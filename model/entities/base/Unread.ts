/** A value in the server's form. The first reader converts it. */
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
