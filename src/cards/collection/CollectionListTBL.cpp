#include "cards/collection/CollectionListTBL.h"

TABLE(CollectionListTBL)

CollectionListRow CollectionListTBL::ReadRow(const Row& row) {
  return {.UniqueID = row.Int(0), .CardUID = row.Int(1), .CardEnchantValue = row.Byte(2), .CardRankValue = row.Byte(3)};
}
