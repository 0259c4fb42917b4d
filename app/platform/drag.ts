/** For the end of a drag. On phones what lies under the finger has long been let go. */
export const dropClick = (): void => {};
