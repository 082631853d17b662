export type Texts = Readonly<Record<string, string>>;

interface Files {
  keys: () => string[];
  (name: string): Texts;
}

/** A language's table: its folder holds a file for each area of the app. */
export const merge = (files: Files): Texts =>
  Object.assign({}, ...files.keys().map(files)) as Texts;
