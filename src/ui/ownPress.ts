/**
 * For what follows a press by itself. In browsers, the press would end at once if it takes the focus from something
 * around this, such as the screen.
 */
export const ownPress = { tabIndex: -1, onStartShouldSetResponder: () => true } as const;
