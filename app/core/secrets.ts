const SECRET = /^(X-ID|managerSid|password|oldPassword|newPassword|cardId|ownersCardId|certNo|idCard.*)$/i;

/** Whether a field of that name is never logged, nor kept with what a broker has typed. */
export const isSecret = (field: string) => SECRET.test(field);
