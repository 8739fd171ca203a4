import { type ReactNode, useState } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { afterTap } from '@/platform/afterTap';
import type { useFieldRows } from '@/ui/form';
import { type FieldEntry, ROW_GAP } from './constructorFormFields';
import { FieldRow } from './FieldRow';
import { handlePreviousValidation } from './useFieldRules';

interface FieldRowsProps {
  fields: FieldEntry[];
  methods: UseFormReturn<FieldValues>;
  createScrollTarget: ReturnType<typeof useFieldRows>['createScrollTarget'];
  children?: ReactNode;
}

export function FieldRows({ fields, methods, createScrollTarget, children }: FieldRowsProps) {
  const [focused, setFocused] = useState<string>();
  return (
    <View style={stylesBase.column}>
      {fields.map((entry, index) => {
        const { name, watchInputFieldName: suggestsFor } = entry.opts;
        // An entry with `suggestsFor` is the list of suggestions for that field, and covers the rows below.
        const isOverlay = Boolean(suggestsFor) && (!focused || suggestsFor === focused);
        return (
          <FieldRow
            key={name}
            ref={createScrollTarget(name)}
            entry={entry}
            isOverlay={isOverlay}
            autoFocus={index === 0}
            onFocus={() =>
              // Suggestions and error messages would otherwise move the fields away from the finger.
              afterTap(() => {
                setFocused(name);
                handlePreviousValidation(methods, fields.slice(0, index));
              })
            }
          />
        );
      })}
      {children}
    </View>
  );
}

const stylesBase = StyleSheet.create({ column: { gap: ROW_GAP, zIndex: 1 } });
