/** One line for the device's log. Never a token, a password, a signature, a request body or an address with a query. */
export function nativeLog(text: string): void {
  // biome-ignore lint/suspicious/noConsole: this is the way to the device's log
  console.info(text);
}
