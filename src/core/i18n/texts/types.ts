/** The same keys with the same kinds of values, in another language. */
export type TextsLike<Texts> = {
  [Key in keyof Texts]: Texts[Key] extends string | readonly unknown[] ? Texts[Key] : TextsLike<Texts[Key]>;
};
