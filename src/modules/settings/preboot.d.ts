/* What the scripts in assets/preboot leave on the page for the app. */
declare global {
  /** App ids and page origins with the code of their brand. */
  const originMappingList: Record<string, string | undefined>;

  const themeloader: {
    /** Puts one theme class on the page body, the built-in one for none. */
    setThemeClass(value?: string): void;
    /** Links a style sheet of a tenant or a brand, in place of the former version. */
    appendFile(themeId: string, file: string, blob: Blob): Promise<void>;
  };
}

export {};
