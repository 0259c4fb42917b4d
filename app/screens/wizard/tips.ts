const tips = ['one', 'two', 'three'] as const;

/** The tips about the home screen that a member hasn't seen yet, by the number of the next one. */
export const tipsFrom = (step = 0) => tips.slice(Math.max(step - 1, 0));
