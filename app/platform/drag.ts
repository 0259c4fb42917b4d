/** For the end of a drag. On phones what lies under the finger has long been let go. */
export const dropClick = (): void => {};

/** Lets a mouse move what scrolls sideways, as fingers do. */
export const scrollByMouse = (): void => {};
