export enum ChatMessageKind {
  MESSAGE = 'server_message',
  FORM = 'server_form',
  SUGGESTIONS = 'server_buttons_suggestions',
  CARDS = 'server_card_store',
  USER = 'user',
}

export interface ChatUser {
  _id?: string | number;
  name?: string;
}

/** One entry of the conversation. */
export interface ChatMessage {
  instanceId: ChatMessageKind;
  _id: number;
  /** The content as JSON. */
  text: string;
  createdAt: Date;
  user: ChatUser;
  /** Place of a line within its answer. */
  index?: number;
  /** Text and address of the line's first link. */
  textKeyWord?: string;
  linkWeb?: string;
}

export interface ChatFormField {
  title: string;
  required?: boolean;
  errorMessage?: string;
  /** Checks the value against the pattern. */
  validation?: boolean;
  regexpPattern?: string;
}

export interface ChatFormRecord {
  id: string;
  data: ChatFormField[];
}

export interface ChatFormResult {
  data: Record<string, unknown>;
  key: string;
}

export interface ChatSuggestion {
  name?: string;
  value: string;
  orderId?: string;
}

export interface ChatStoreCard {
  open?: string;
  attendance?: string;
  coordinates?: { latitude: number; longitude: number };
  distance?: number;
  address?: string;
  simpleAddress?: string;
  fg_open_24h?: boolean;
  fg_delivery_turbo?: boolean;
  fg_parking?: boolean;
  fg_popular_pharmacy?: boolean;
  functioning?: string;
  nameStore?: string;
  phone?: string;
  phoneVoice?: string;
}

/** What the service sends. */
export interface ChatAnswer {
  converseResponse?: {
    response?: string[];
    agentName?: string;
    responseConfig?: { form?: ChatFormRecord; buttons?: ChatSuggestion[] };
  };
  agentAvailable?: boolean;
}
