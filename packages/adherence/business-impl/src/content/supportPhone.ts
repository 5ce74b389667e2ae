/** The programme's own line, on which a pharmacist answers. */
export const supportPhone = { content: '08000034040', label: '0800 003-4040' };
