import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { httpApi } from '#/core/http/httpApi';
import { uuid } from '#/platform/device/uuid';
import { type RequestStatus, resetAppState, signedInUserChanged } from './actions';

/** Which face the assistant shows on the recipe screen. */
export type AskKiroMode = 'HIDDEN' | 'CARDS' | 'CONVERT' | 'CHAT';

export interface AskKiroMessage {
  id: string;
  role: 'user' | 'model';
  parts: [{ text: string } | { object: unknown }];
}

type Chat = { id: string } & Record<string, unknown>;
type RequestName = 'getChatResponse' | 'createChat' | 'addMessage' | 'fetchChats';

export interface AskKiroSliceState {
  mode: AskKiroMode;
  context: string;
  /** What the assistant is about: the recipe's id. */
  id: string | null;
  /** By recipe, the newest message first. */
  conversations: Record<string, AskKiroMessage[]>;
  activeChatId: string | null;
  chats: Record<string, Chat>;
  apiStatuses: Record<RequestName, RequestStatus>;
  apiErrors: Record<RequestName, string | null>;
}

const requests: Pick<AskKiroSliceState, 'apiStatuses' | 'apiErrors'> = {
  apiStatuses: {
    getChatResponse: 'idle',
    createChat: 'idle',
    addMessage: 'idle',
    fetchChats: 'idle',
  },
  apiErrors: { getChatResponse: null, createChat: null, addMessage: null, fetchChats: null },
};

const initialState: AskKiroSliceState = {
  mode: 'HIDDEN',
  context: 'RECIPE',
  id: null,
  conversations: {},
  activeChatId: null,
  chats: {},
  ...requests,
};

type AskKiroRequest = { recipe_id: string } & Record<string, unknown>;

export async function askVanto(request: AskKiroRequest): Promise<unknown> {
  const result = await httpApi.post('ask_kiro', request);
  if (!result.ok) throw new Error(textOr(result.error));
  if (result.success && result.data) return result.data;
  throw new Error(textOr(result.message));
}

const textOr = (value: unknown) =>
  typeof value === 'string' && value ? value : 'Failed to ask Vanto';

export const requestAskKiro = createAsyncThunk(
  'askKiro/requestAskKiro',
  async (request: AskKiroRequest) => ({
    recipeId: request.recipe_id,
    response: await askVanto(request),
  }),
);

export const askKiroSlice = createSlice({
  name: 'askKiro',
  initialState,
  reducers: {
    setAskKiroMode(state, { payload }: PayloadAction<AskKiroMode>) {
      state.mode = payload;
    },
    setContext(state, { payload }: PayloadAction<string>) {
      state.context = payload;
    },
    updateAskKiroState(state, { payload }: PayloadAction<Partial<AskKiroSliceState>>) {
      Object.assign(state, payload);
    },
    setActiveChatId(state, { payload }: PayloadAction<string>) {
      state.activeChatId = payload;
    },
    addUserMessageToConversationThread(
      state,
      { payload }: PayloadAction<{ recipeId: string; text: string }>,
    ) {
      addMessage(state, payload.recipeId, 'user', { text: payload.text });
    },
    setChats(state, { payload }: PayloadAction<Record<string, Chat>>) {
      state.chats = payload;
    },
    addChat: putChat,
    updateChat: putChat,
    resetAskKiroApi: (state) => ({ ...state, ...requests }),
  },
  extraReducers: (builder) => {
    builder
      .addCase(resetAppState, () => initialState)
      .addCase(signedInUserChanged, () => initialState)
      .addCase(requestAskKiro.pending, (state) => {
        state.apiStatuses.getChatResponse = 'loading';
      })
      .addCase(requestAskKiro.fulfilled, (state, { payload }) => {
        state.apiStatuses.getChatResponse = 'succeeded';
        addMessage(state, payload.recipeId, 'model', { object: payload.response });
      })
      .addCase(requestAskKiro.rejected, (state, { error }) => {
        state.apiStatuses.getChatResponse = 'failed';
        state.apiErrors.getChatResponse = error.message || 'Failed to chat ';
      });
  },
});

export const {
  setAskKiroMode,
  setContext,
  updateAskKiroState,
  setActiveChatId,
  addUserMessageToConversationThread,
  setChats,
  addChat,
  updateChat,
  resetAskKiroApi,
} = askKiroSlice.actions;

function putChat(state: AskKiroSliceState, { payload }: PayloadAction<Chat>) {
  state.chats[payload.id] = payload;
}

function addMessage(
  state: AskKiroSliceState,
  recipeId: string,
  role: AskKiroMessage['role'],
  part: AskKiroMessage['parts'][0],
) {
  const message: AskKiroMessage = { id: uuid().slice(0, 4), role, parts: [part] };
  state.conversations[recipeId] = [message, ...(state.conversations[recipeId] ?? [])];
}
