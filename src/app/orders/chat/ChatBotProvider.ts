import { clock } from '@zq-bc/ports';
import dayjs from 'dayjs';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { EnvironmentService } from '~/app/core/environment';
import { isOn } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';
import { LocalDataSource, SecureStorageService } from '~/app/core/storage';
import { Localized } from '~/app/core/texts';
import { type ChatSocket, openChatSocket } from '~/platform/chatSocket';
import {
  type ChatAnswer,
  type ChatFormResult,
  type ChatMessage,
  ChatMessageKind,
  type ChatUser,
} from './chatTypes';
import { type AnswerEntry, readAnswer } from './readAnswer';

/** What "webIn" carries; the service reads the fields in this order. */
interface ParamsInput {
  input: string;
  masterBotId: string;
  token?: string;
  sessionToken?: string | null;
  messageFromClient: boolean;
  channel: string;
  additionalContext: { brandName: string; userLegacyId: string; userWebId: string };
  form?: Partial<ChatFormResult>;
}

interface ChatState {
  /** An answer is awaited. */
  loading: boolean;
  /** The conversation has just begun anew, so that it doesn't again at once. */
  resetChat: boolean;
  agentName?: string;
  /** A person has answered since the conversation began. */
  agentAvailable: boolean;
  /** The newest first. */
  chatBot: readonly ChatMessage[];
  enableChatBot: boolean;
  shouldCallRemote: boolean;
}

const SESSION = '@Session:converseSession';
const RESET_LOCK = 3500;
const bot: ChatUser = { _id: 2, name: 'Bot' };

/** The talk with the chat service. */
export class ChatBotProvider extends CustomerContainer<ChatState> {
  state: ChatState = {
    loading: false,
    resetChat: false,
    agentName: undefined,
    agentAvailable: false,
    chatBot: [],
    enableChatBot: true,
    shouldCallRemote: true,
  };
  private readonly secrets = Container.get(SecureStorageService);
  private readonly store = Container.get(LocalDataSource);
  private socket?: ChatSocket;
  private lastId = 0;
  private isOpen = false;
  private isOutOfReach = false;
  /** What the customer has written before the service answered the greeting, which begins their session. */
  private early?: [input: string, form?: ChatFormResult][];

  /** The next customer reads nothing of this one's talk. */
  override reset(): void {
    this.forgetConversation();
    if (this.isOpen) this.subscribeSocket();
  }

  /** The switch is read once a run. */
  async getChatBotFeatureFlag(): Promise<boolean> {
    if (this.state.shouldCallRemote) {
      const enableChatBot = isOn('enable_chatbot');
      this.setState({ enableChatBot, shouldCallRemote: false });
    }
    return this.state.enableChatBot;
  }

  /** The conversation goes on when the screen comes back. Gives the way to leave it. */
  openScreen(): () => void {
    this.isOpen = true;
    this.subscribeSocket();
    return () => {
      this.isOpen = false;
    };
  }

  subscribeSocket(): void {
    if (this.socket) return;
    const environment = Container.get(EnvironmentService);
    const socket = openChatSocket(
      environment.getString('CHAT_BOT_BASE_URL'),
      environment.getString('CHAT_BOT_PATH'),
    );
    this.socket = socket;
    this.early = [];
    this.setState({ loading: true });
    socket.on('updateSessionToken', (token?: string) => {
      if (token) this.secrets.setKeyValuePair(SESSION, token);
    });
    socket.on('webOut', this.displayMessageOnChat);
    socket.on('connect', () => {
      this.isOutOfReach = false;
      if (this.early) this.welcome(socket);
    });
    // Each try to connect again fails with one; the customer hears of the first.
    socket.on('connect_error', () => {
      if (!this.isOutOfReach) this.tellLoss();
      this.isOutOfReach = true;
    });
  }

  /** Whether the service can be answered now. If not, the customer hears of it. */
  checkReach(): boolean {
    if (this.isOutOfReach) this.tellLoss();
    return !this.isOutOfReach;
  }

  private tellLoss(): void {
    const content = `${Localized.strings.chat.connectError}😪.`;
    this.setState({ loading: false });
    this.add({ instanceId: ChatMessageKind.MESSAGE, content });
  }

  async sendUserMessageToServer(input: string, form?: ChatFormResult): Promise<void> {
    const { socket } = this;
    this.setState(({ agentAvailable }) => ({ loading: !agentAvailable }));
    if (!socket || !this.checkReach()) return;
    if (this.early) {
      this.early.push([input, form]);
      return;
    }
    const sessionToken = await this.readSessionToken();
    // The customer may have left the conversation meanwhile.
    if (socket !== this.socket) return;
    this.send(socket, {
      ...this.describe(input),
      sessionToken,
      form: { data: form?.data, key: form?.key },
    });
  }

  addMessageToChatBotLocalArray(
    instanceId: ChatMessageKind,
    content: unknown,
    user: ChatUser,
    details: Pick<ChatMessage, 'index' | 'textKeyWord' | 'linkWeb'> = {},
  ): void {
    this.lastId += 1;
    const message: ChatMessage = {
      instanceId,
      _id: this.lastId,
      text: JSON.stringify(content),
      createdAt: clock.now(),
      user,
      ...details,
    };
    this.setState(({ chatBot }) => ({ chatBot: [message, ...chatBot] }));
  }

  /** Takes an answered form or list of suggestions away. */
  removeMessage(id: number): void {
    this.setState(({ chatBot }) => ({ chatBot: chatBot.filter(({ _id }) => _id !== id) }));
  }

  async resetConversation(reconnect: boolean): Promise<void> {
    if (this.state.resetChat) return;
    this.forgetConversation();
    this.setState({ resetChat: true });
    setTimeout(() => this.setState({ resetChat: false }), RESET_LOCK);
    if (reconnect) this.subscribeSocket();
  }

  /** Ends the talk and leaves nothing of it on the phone. */
  forgetConversation(): void {
    this.socket?.close();
    this.socket = undefined;
    this.isOutOfReach = false;
    this.secrets.remove(SESSION);
    void this.store.removeKeys([SESSION, '@Messages:converseMessages']);
    this.setState({
      agentName: Localized.strings.chat.title,
      agentAvailable: false,
      loading: false,
      chatBot: [],
    });
  }

  private welcome(socket: ChatSocket): void {
    // A first try that failed has ended the wait.
    this.setState({ loading: true });
    this.send(socket, this.describe('welcome'));
  }

  private send(socket: ChatSocket, message: ParamsInput): void {
    socket.emit('webIn', {
      message: JSON.stringify(message),
      messageTime: dayjs(clock.now()).format('HH:mm'),
    });
  }

  private describe(input: string): ParamsInput {
    const environment = Container.get(EnvironmentService);
    const { user } = Container.get(UserProvider).state;
    return {
      input,
      masterBotId: environment.getString('MASTER_BOT_ID'),
      messageFromClient: true,
      channel: 'app',
      additionalContext: {
        brandName: environment.getString('BRAND_NAME'),
        userLegacyId: String(user?.legacyId ?? ''),
        userWebId: String(user?.id ?? ''),
      },
    };
  }

  /** Earlier versions of the app kept the token in the plain store. */
  private async readSessionToken(): Promise<string | null> {
    const held = this.secrets.getString(SESSION);
    if (held) return held;
    const former = await this.store.get<string>(SESSION);
    if (!former) return null;
    this.secrets.setKeyValuePair(SESSION, former);
    await this.store.remove(SESSION);
    return former;
  }

  private displayMessageOnChat = (answer: ChatAnswer): void => {
    const { agentAvailable = false, converseResponse } = answer;
    this.setState(state => ({
      loading: false,
      agentName: agentAvailable ? converseResponse?.agentName : Localized.strings.chat.title,
      agentAvailable: agentAvailable || state.agentAvailable,
    }));
    for (const entry of readAnswer(answer)) this.add(entry);
    const { early = [] } = this;
    this.early = undefined;
    for (const [input, form] of early) void this.sendUserMessageToServer(input, form);
  };

  private add({ instanceId, content, ...details }: AnswerEntry): void {
    this.addMessageToChatBotLocalArray(instanceId, content, bot, details);
  }
}
