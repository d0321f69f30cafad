/** Whether things may move by themselves, such as a list that scrolls to a row. */
export type AllowsMotion = () => boolean;
