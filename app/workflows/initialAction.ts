let parked: (() => unknown) | undefined;

/** Keeps what a visitor wanted, such as the page of a link, until a member is signed in. */
export function setInitialAction(action: () => unknown) {
  parked = action;
}
export function fireInitialAction() {
  const action = parked;
  parked = undefined;
  action?.();
}
