#include "cards/collection/CollectionTBL.h"

TABLE(CollectionTBL)

CollectionSeriesData CollectionTBL::ReadRow(const Row& row) {
  return {.UniqueID = row.Int(0),
          .Group = row.Int(1),
          .Name = row.StringId(2),
          .NameEx = row.StringId(3),
          .DisplayIndex = row.Int(4),
          .RewardItemID = row.Int(5),
          .RewardItemCount = row.Int(6),
          .Image = row.Int(7),
          .isSpecial = row.Int(8) == 1,
          .league = row.Int(9)};
}
