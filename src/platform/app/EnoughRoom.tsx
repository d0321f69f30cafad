import type { EnoughRoomProps } from './EnoughRoom.types';

/** Windows on phones are high enough. */
export const EnoughRoom = ({ children }: EnoughRoomProps) => children;
