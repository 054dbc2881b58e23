#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerMaterial.h"

namespace Legend {

struct LegendMaterialTBLData {
  int type = -1, legendUID = 0, completeTime = 0, itemID = 0;
  std::vector<PlayerMaterialData> lstPlayerData;
};

}  // namespace Legend

/// The recipe of each craftable card.
// Partial: only the columns and look-ups that are read so far.
class LegendMaterialTBL : public ListTable<LegendMaterialTBL, Legend::LegendMaterialTBLData> {
 public:
  static constexpr int TROPHY_MAX = 4, PLAYER_MAX = 15;

  /// The first recipe, of either card type, that asks for this player.
  static const Legend::LegendMaterialTBLData* GetDataByPlayerID(int playerID);

 private:
  Legend::LegendMaterialTBLData ReadRow(const Row& row) override;
};
