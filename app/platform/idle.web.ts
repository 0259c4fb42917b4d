import { InteractionManager } from 'react-native';

/** Lists draw their rows in idle moments, of which a browser gives none while a page is scrolled. */
export const drawWhileScrolling = () => InteractionManager.setDeadline(8);
