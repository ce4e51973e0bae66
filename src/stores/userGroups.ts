export const USER_GROUP_ID = Object.freeze({ NORMAL: 1, MODERATOR: 2, SUPER_ADMIN: 3 } as const)
