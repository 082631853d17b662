/** Whether animations run outside JavaScript, as their setting of this name asks. */
export const useNativeDriver = true;
