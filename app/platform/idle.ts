/** On phones nothing waits for a moment without work. */
export const drawWhileScrolling = () => {};
