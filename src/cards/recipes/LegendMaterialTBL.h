#pragma once

#include "app/tables/Table.h"
#include "cards/recipes/PlayerMaterial.h"
#include "user/trophies/TrophyRoomManager.h"

namespace Legend {

struct LegendMaterialTBLData {
  /// `completeTime` is in seconds.
  int type = -1, legendUID = 0, completeTime = 0, itemID = 0;
  std::vector<TrophyMaterial> lstTrophyData;
  std::vector<PlayerMaterialData> lstPlayerData;
};

}  // namespace Legend

/// The recipe of each craftable card.
class LegendMaterialTBL : public ListTable<LegendMaterialTBL, Legend::LegendMaterialTBLData> {
 public:
  static constexpr int TROPHY_MAX = 4, PLAYER_MAX = 15;

  static const Legend::LegendMaterialTBLData* Find(int cardType, int legendUID);
  /// The first recipe that needs this player. It may be that of a legend card or of a top card.
  static const Legend::LegendMaterialTBLData* GetDataByPlayerID(int playerID);

 private:
  Legend::LegendMaterialTBLData ReadRow(const Row& row) override;
};
