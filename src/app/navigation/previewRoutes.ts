/** The browser preview alone opens routes by message. */
export {};
