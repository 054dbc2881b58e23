/*
 * Reads a rank, four colour ids and a text; the ids become colours only through ContentsColorTBL.
 */
#include "cards/tables/PlayerDefineSignatureColorTBL.h"

TABLE(PlayerDefineSignatureColorTBL)

SignatureColorData PlayerDefineSignatureColorTBL::ReadRow(const Row& row) {
  using Id = ContentsColorData::Color_Signature;
  return {row.Int(0), row.Enum<Id>(1), row.Enum<Id>(2), row.Enum<Id>(3), row.Enum<Id>(4), row.Text(5)};
}
