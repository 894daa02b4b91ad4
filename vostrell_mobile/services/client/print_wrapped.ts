/** Writes a long text to the developer log in pieces that the log takes whole. */
export function printWrapped(text: string) {
  for (const piece of text.match(/.{1,800}/g) ?? []) console.log(piece);
}
