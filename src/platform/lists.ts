/** A phone's lists know by themselves which rows to draw and when. */
export {};
