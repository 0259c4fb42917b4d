/** On phones a keyboard presses whatever it stands on. */
export const pressBySpace = (): void => {};
