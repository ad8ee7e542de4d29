/** `{...} satisfies EveryKey<Task>` is a type error if the copy leaves out a key of `Task`. */
export type EveryKey<T> = {[Key in keyof Required<T>]: T[Key]};
