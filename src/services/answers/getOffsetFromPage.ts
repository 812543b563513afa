export const getOffsetFromPage = (page: number, size: number) => (page === 0 ? 0 : (page - 1) * size);
