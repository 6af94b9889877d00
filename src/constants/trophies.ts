export const TROPHIES_PAGE_SIZE = 15;
