/** A bank that people look for. */
export type Bank = {
  institution_id: string;
  display_name: string;
  logo_base64_encoded?: string | null;
  /** As people know it, without "https://". */
  url?: string;
  /** Which form of the bank-link client to open; unique in the list. */
  plaid_customization_name: string;
};

/** What the bank-link client hands over after a link. */
export type LinkedItemDetails = {
  public_token: string;
  accounts: { id?: string; name: string; mask: string; type?: string; subtype: string }[];
  institution: { institution_id: string; name: string };
  link_session_id: string;
  account_filter?: 'mortgage';
};
