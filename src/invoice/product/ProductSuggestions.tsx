import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, shadow, space, text } from '@/components/design';
import type { ProductSuggestion } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { useAppSelector } from '@/state/hooks';
import { getInvoiceProductsSearchResult } from '@/state/invoice';

const ROWS_IN_VIEW = 5;
const ROW_HEIGHT = 40;

type Props = {
  onSelect: (product: ProductSuggestion) => void;
  onClose: () => void;
  /** There is something to choose from now. */
  onShow: () => void;
};

/** Lies over the lower part of a product's card. */
export const ProductSuggestions = ({ onSelect, onClose, onShow }: Props) => {
  const products = useAppSelector(getInvoiceProductsSearchResult);
  const isShown = Boolean(products?.length);
  const reportShowing = useEffectEvent(onShow);
  useEffect(() => {
    if (isShown) reportShowing();
  }, [isShown]);
  if (!products?.length) return null;
  return (
    <View style={styles.box}>
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.rows}>
        {products.map((product, index) => (
          <Touchable
            key={`${product.productName} ${product.amount} ${product.vat}`}
            onPress={() => onSelect(product)}
            style={[styles.row, index > 0 && styles.laterRow]}
          >
            <Text numberOfLines={1} style={text.body}>
              {product.productName}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
      <View style={styles.bar}>
        <Text style={styles.hint}>{products.length > ROWS_IN_VIEW ? t('Invoice.SCROLL_DOWN') : ''}</Text>
        <Touchable onPress={onClose} hitSlop={{ bottom: 12, left: 12, right: 12 }} style={styles.close}>
          <Text style={styles.closeText}>{t('General.CLOSE')}</Text>
        </Touchable>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 74,
    right: space.small,
    width: '60%',
    borderWidth: 1,
    borderColor: colors.silver,
    borderRadius: radius.small,
    backgroundColor: colors.whiteSmoke,
    overflow: 'hidden',
    ...shadow.floating,
  },
  rows: { maxHeight: ROWS_IN_VIEW * ROW_HEIGHT },
  row: { height: ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: space.medium },
  laterRow: { borderTopWidth: 1, borderTopColor: colors.silver },
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: space.medium, backgroundColor: colors.silver },
  hint: { ...text.caption, flex: 1 },
  close: { minHeight: 32, justifyContent: 'center', paddingHorizontal: space.medium },
  closeText: { ...text.caption, fontFamily: font.BOLD, color: colors.richBlack },
});
