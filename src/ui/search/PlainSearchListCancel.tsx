import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { UnseenTitle } from '#/ui/headers/UnseenTitle';
import { SafeAreaContainerView } from '#/ui/layout';

import { SearchInput } from './SearchInput';
import { useSearchDelay } from './useSearchDelay';

type Props = {
  /** Gets the text when typing has paused. */
  onSearch: (text: string) => void;
  placeholder: string;
  /** The results. */
  children?: ReactNode;
};

/** A whole search screen: the field, whose "Cancel" goes back, and the results below it. */
export function PlainSearchListCancel({ onSearch, placeholder, children }: Props) {
  const navigation = useNavigation();
  const [text, setText] = useState('');
  useSearchDelay(text, onSearch);

  return (
    <SafeAreaContainerView>
      <UnseenTitle>{placeholder}</UnseenTitle>
      <View style={{ paddingHorizontal: 18 }}>
        <SearchInput
          textInput={text}
          setTextInput={setText}
          placeholder={placeholder}
          isCancelButton
          cancelPress={navigation.goBack}
        />
      </View>
      {children}
    </SafeAreaContainerView>
  );
}
