declare module '~/app/core/page' {
  /** Pages that others lead to already. Whoever builds one declares it in its own room and takes it out of here. */
  interface Pages {
    EmbeddedZolt: undefined;
  }
}
