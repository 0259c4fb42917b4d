/** Puts a text on the clipboard. */
export async function copy(text: string) {
  const { setStringAsync } = await import('expo-clipboard');
  await setStringAsync(text);
}
