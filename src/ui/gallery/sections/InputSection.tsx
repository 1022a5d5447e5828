/*
 * Lets a person try the text inputs, the switch, the image picker and the search fields with real
 * typing. Inputs that need a value are wrapped in small components that each hold their own state,
 * so typing in one leaves the others alone. The inputs made for sheets take another path: a button
 * dispatches the sheet's name to the store, and InputSheet, which is rendered all along, opens
 * under that name. Nothing typed here is saved.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type PlainSheetName, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { ActionButton } from '#/ui/buttons/ActionButton';
import { getUsernameSlurError } from '#/ui/forms/usernameCheck';
import { CharacterCounter } from '#/ui/inputs/CharacterCounter';
import { CustomBottomSheetTextInput } from '#/ui/inputs/CustomBottomSheetTextInput';
import { ImagePicker } from '#/ui/inputs/ImagePicker';
import { ShrinkingTextInput } from '#/ui/inputs/ShrinkingTextInput';
import { SwitchInput } from '#/ui/inputs/SwitchInput';
import { ValidationBottomSheetTextInput } from '#/ui/inputs/ValidationBottomSheetTextInput';
import type { ValidationState } from '#/ui/inputs/validation';
import { AnimatedSearchInput } from '#/ui/search/AnimatedSearchInput';
import { PlainSearchListCancel } from '#/ui/search/PlainSearchListCancel';
import { SearchInput } from '#/ui/search/SearchInput';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';
import { Body4 } from '#/ui/text';

import { Specimen } from '../Specimen';

/**
 * Used by the button that opens the sheet and by useNamedSheet in InputSheet. Both must use the
 * same name, or the button would open some other sheet or none.
 */
const SHEET: PlainSheetName = 'USERNAME';
/**
 * One input is drawn per state, and the state is also its title and React key. As with any such
 * list, a state added to the type has to be added here too.
 */
const STATES: ValidationState[] = ['idle', 'loading', 'valid', 'invalid'];

export function InputSection() {
  const dispatch = useAppDispatch();
  return (
    <>
      <Specimen
        name="CustomBottomSheetTextInput, ValidationBottomSheetTextInput"
        use="Text inputs inside a sheet; the second shows what the form thinks of the text."
      >
        <ActionButton
          type="action_pill_1"
          title="Open a sheet with inputs"
          onPress={() => dispatch(setActiveSheet({ sheet: SHEET }))}
        />
        <InputSheet />
      </Specimen>
      <Specimen
        name="ShrinkingTextInput, CharacterCounter"
        use="A name or title to type in large."
        isWide
      >
        <TitleInput />
      </Specimen>
      <Specimen name="SwitchInput" use="On or off, stored at once.">
        <Toggle />
      </Specimen>
      <Specimen name="ImagePicker" use="A picture with the button to add or change it.">
        <ImagePicker
          source={null}
          onAddPress={() => {}}
          renderDefault={() => <View style={styles.picture} />}
        />
      </Specimen>
      <Specimen
        name="AnimatedSearchInput"
        use="The search field of a screen with results below."
        isWide
      >
        <Search />
      </Specimen>
      <Specimen name="SearchInput" use="A search field whose text you hold." isWide>
        <PlainSearch />
      </Specimen>
      <Specimen
        name="PlainSearchListCancel"
        use="A whole search screen, whose Cancel goes back."
        isWide
      >
        <SearchScreen />
      </Specimen>
    </>
  );
}

/**
 * Two sorts of input share this sheet. The username field is live: what you type is checked at
 * each render. The ones below it have a fixed validationState and only a defaultValue, so their
 * text can be edited but their verdict stays as it is.
 */
function InputSheet() {
  const { close, frame } = useNamedSheet(SHEET);
  const [name, setName] = useState('');
  // Worked out from the name at each render instead of being stored, so it cannot lag behind the
  // text. A missing error becomes '', which is falsy and gives 'idle'; any other text gives
  // 'invalid' and is shown as the message. This field never reaches 'valid'.
  const error = getUsernameSlurError(name) ?? '';
  return (
    <CommonBottomSheet
      {...frame}
      isDynamicKeyboard
      header={<BottomSheetHeader title="Inputs" onPressRight={close} />}
    >
      <View style={styles.sheet}>
        <CustomBottomSheetTextInput title="Folder name" placeholder="Desserts" />
        <ValidationBottomSheetTextInput
          title="Username"
          value={name}
          onChangeText={setName}
          onClearPress={() => setName('')}
          validationState={error ? 'invalid' : 'idle'}
          errorMessage={error}
          renderErrorMessageInFlow
        />
        {STATES.map((state) => (
          <ValidationBottomSheetTextInput
            key={state}
            title={state}
            defaultValue="tavo.example/recipe"
            validationState={state}
            errorMessage={state === 'invalid' ? 'This link holds no recipe' : ''}
          />
        ))}
      </View>
    </CommonBottomSheet>
  );
}

function TitleInput() {
  // Shared by the input and the counter, which is why it lives in their parent: the counter
  // follows each keystroke.
  const [title, setTitle] = useState('');
  return (
    <View style={styles.column}>
      <ShrinkingTextInput
        accessibilityLabel="Recipe name"
        placeholder="Recipe name"
        maxFontSize={32}
        minFontSize={15}
        value={title}
        onChangeText={setTitle}
        style={styles.title}
      />
      <CharacterCounter text={title} maxCharacter={60} characterText=" characters" />
    </View>
  );
}

function Toggle() {
  // Starts on; the switch is controlled, so without onValueChange storing the new value it could
  // not stay off.
  const [isOn, setIsOn] = useState(true);
  return <SwitchInput accessibilityLabel="Push" value={isOn} onValueChange={setIsOn} />;
}

/**
 * Shows when AnimatedSearchInput calls onSearch by printing the latest texts it passed, so a call
 * too many or too few can be seen on the page.
 */
function Search() {
  // Only focusing the field and pressing Cancel change this.
  const [isFocused, setIsFocused] = useState(false);
  // Holds at most four texts, oldest first. With "a", "b", "c", "d" stored, a search for "e" keeps
  // the last three and appends, leaving "b", "c", "d", "e". The update builds on the earlier list
  // it is handed, so calls in quick succession are all counted.
  const [searched, setSearched] = useState<string[]>([]);
  // The quotes make an empty search visible as "" in the line.
  const calls = `onSearch: ${searched.map((text) => `"${text}"`).join(' ')}`;
  return (
    <View style={styles.column}>
      <AnimatedSearchInput
        focused={isFocused}
        placeholder="Search saved recipes..."
        isClearButtonVisible
        onFocus={() => setIsFocused(true)}
        onCancelPress={() => setIsFocused(false)}
        onSearch={(text) => setSearched((earlier) => [...earlier.slice(-3), text])}
      />
      <Body4>{calls}</Body4>
    </View>
  );
}

function PlainSearch() {
  // The field has no text of its own to fall back on here: Cancel empties it by setting this to
  // ''.
  const [text, setText] = useState('');
  return (
    <View style={styles.column}>
      <SearchInput
        autoFocus={false}
        textInput={text}
        setTextInput={setText}
        placeholder="Search by username"
        isCancelButton
        cancelPress={() => setText('')}
      />
    </View>
  );
}

/** Shown on demand, because it takes the focus. */
function SearchScreen() {
  // Undefined means the screen is not shown yet, while '' means it is shown and nothing has been
  // searched.
  const [searched, setSearched] = useState<string>();
  // Compared with undefined on purpose: a plain falsy test would also catch '' and put the button
  // back as soon as it was pressed, or when a search is cleared. The hook stands above this return
  // because hooks must run in the same order at each render.
  if (searched === undefined) {
    return <ActionButton type="action_pill_1" title="Show it" onPress={() => setSearched('')} />;
  }
  // Past the return above, searched is certainly a string, so before the first search this reads:
  // Results for "".
  const results = `Results for "${searched}"`;
  return (
    <View style={styles.screen}>
      <PlainSearchListCancel placeholder="Search in folder" onSearch={setSearched}>
        <Body4 style={styles.sheet}>{results}</Body4>
      </PlainSearchListCancel>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 12, paddingHorizontal: 18, paddingVertical: 20 },
  column: { gap: 8 },
  screen: { height: 130 },
  // Its lines are no higher than those of small text unless you say so.
  title: { lineHeight: 42 },
  picture: { width: 120, height: 120, borderRadius: 60, backgroundColor: '#EBEBEB' },
});
