import {
  type Action,
  combineReducers,
  configureStore,
  type ThunkAction,
  type ThunkDispatch,
} from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { askKiroSlice } from './askKiroSlice';
import { bottomSheetSlice } from './bottomSheetSlice';
import { creatorsSlice } from './creatorsSlice';
import { editDirectionSlice } from './editDirectionSlice';
import { errorModalSlice } from './errorModalSlice';
import { groceryListSlice } from './groceryListSlice';
import { profileSlice } from './profileSlice';
import { recipesSlice } from './recipesSlice';
import { remoteConfigSlice } from './remoteConfigSlice';
import { rolesSlice } from './rolesSlice';
import { settingsSlice } from './settingsSlice';

export { RESET_APP_STATE, type RequestStatus, resetAppState } from './actions';

const rootReducer = combineReducers({
  recipeNew: recipesSlice.reducer,
  creatorsNew: creatorsSlice.reducer,
  groceryList: groceryListSlice.reducer,
  error: errorModalSlice.reducer,
  remoteConfig: remoteConfigSlice.reducer,
  bottomSheetVisibility: bottomSheetSlice.reducer,
  editDirection: editDirectionSlice.reducer,
  askKiroAPI: askKiroSlice.reducer,
  profileAPI: profileSlice.reducer,
  settingsAPI: settingsSlice.reducer,
  roleAPI: rolesSlice.reducer,
});

export type RootState = ReturnType<typeof rootReducer>;
export type AppDispatch = ThunkDispatch<RootState, undefined, Action>;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, Action>;

export const createStore = () =>
  configureStore({
    reducer: rootReducer,
    // Callbacks, whole records and document cursors are kept on purpose.
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  });

export const store = createStore();

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
