/** Drawings of the form's fields, by the name of the field. */
const icons: Record<string, string> = {
  memberAccount: "person-outline",
  password: "lock-closed-outline",
  repassword: "lock-closed-outline",
  verifyCode: "shield-checkmark-outline",
  promoteCode: "ticket-outline",
  mobile: "phone-portrait-outline",
  realName: "id-card-outline",
  memberQq: "chatbubble-ellipses-outline",
  memberWx: "chatbubbles-outline",
  email: "mail-outline",
};

export const fieldIcon = (field: string): string => icons[field] ?? "create-outline";
