import { useRef, useState } from 'react';

export interface IngredientToast {
  id: string;
  /** The first line that was typed. */
  text: string;
  status: 'processing' | 'added';
  /** There were several lines; the toast then names none. */
  isBatch: boolean;
}

export function useIngredientToastManager() {
  const [ingredientToasts, setIngredientToasts] = useState<IngredientToast[]>([]);
  const count = useRef(0);

  function addToast(text: string, isBatch = false): string {
    count.current += 1;
    const id = `toast-${count.current}`;
    setIngredientToasts((now) => [...now, { id, text, status: 'processing', isBatch }]);
    return id;
  }

  const setToastStatusToAdded = (id: string) =>
    setIngredientToasts((now) =>
      now.map((toast) => (toast.id === id ? { ...toast, status: 'added' } : toast)),
    );

  const removeToast = (id: string) =>
    setIngredientToasts((now) => now.filter((toast) => toast.id !== id));

  return { ingredientToasts, addToast, setToastStatusToAdded, removeToast };
}
