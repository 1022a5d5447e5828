import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { signedInUserChanged } from './actions';

export interface ErrorModalTexts {
  title: string;
  body: string;
  primaryButtonText: string;
  /** Without it there is only one button. */
  secondaryButtonText?: string;
  /** The first button loses something for good: the keyboard starts at the second. */
  startsAtSecondary?: boolean;
}

export interface ErrorModalState {
  visible: boolean;
  texts: Partial<ErrorModalTexts>;
  onClose?: () => void;
  onPrimaryAction?: () => void;
  onSecondaryAction?: () => void;
}

const defaultTexts: ErrorModalTexts = {
  title: 'We are sorry :(',
  body: "Something went wrong. don't worry our team is on it!",
  primaryButtonText: 'Okay',
};

const initialState: ErrorModalState = { visible: false, texts: defaultTexts };

export const errorModalSlice = createSlice({
  name: 'errorModalSlice',
  initialState,
  reducers: {
    /** What is named replaces what was there; a callback named without a value goes. */
    setError: (state, { payload }: PayloadAction<Partial<ErrorModalState>>) => ({
      ...state,
      ...payload,
    }),
    setErrorModalVisible(state, { payload }: PayloadAction<boolean>) {
      state.visible = payload;
      if (!payload) state.texts = defaultTexts;
    },
    setErrorModalTexts(state, { payload }: PayloadAction<Partial<ErrorModalTexts>>) {
      state.texts = { ...defaultTexts, ...payload };
    },
    resetErrorModalTexts(state) {
      state.texts = defaultTexts;
    },
  },
  extraReducers(builder) {
    builder.addCase(signedInUserChanged, () => initialState);
  },
});

export const { setError, setErrorModalVisible, setErrorModalTexts, resetErrorModalTexts } =
  errorModalSlice.actions;
