const SECRET =
  /^(X-ID|managerSid|password|oldPassword|newPassword|cardId|ownersCardId|certNo|idCard.*|keyRemark)$/i;

/** Whether a field of that name must never be logged, nor stored with a form's draft. */
export const isSecret = (field: string) => SECRET.test(field);
