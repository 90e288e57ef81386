import { useCallback, useRef, useState } from 'react';
import { changeLine, emptyLine, type Product } from './productLines';

export const useProductLines = (vat: string) => {
  const [lines, setLines] = useState([emptyLine(0, vat)]);
  const lastId = useRef(0);

  const addLine = () => {
    lastId.current += 1;
    const line = emptyLine(lastId.current, vat);
    setLines((all) => [...all, line]);
  };
  const editLine = useCallback(
    (id: number, change: Partial<Product>) =>
      setLines((all) => all.map((line) => (line.id === id ? changeLine(line, change) : line))),
    [],
  );
  const removeLine = useCallback((id: number) => setLines((all) => all.filter((line) => line.id !== id)), []);

  return { lines, addLine, editLine, removeLine };
};
