/** Whether somebody has asked for nothing to be fetched that they may not need. */
export type SavesData = () => boolean;
