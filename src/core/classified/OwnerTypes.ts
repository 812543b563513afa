export const OwnerTypes = { PRO: 'PRO', ASSO: 'ASSO', INDIVIDUAL: 'INDIVIDUAL' } as const;
export type OwnerTypes = keyof typeof OwnerTypes;
