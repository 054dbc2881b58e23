#pragma once

#include "app/tables/Table.h"
#include "cards/recipes/PlayerMaterial.h"

struct MosterMaterialData {
  int eventType = -1, monsterID = 0;
  std::vector<PlayerMaterialData> lstPlayerData;
};

/// The player cards from which each monster card is made.
class MosterMaterialTBL : public ListTable<MosterMaterialTBL, MosterMaterialData> {
 public:
  static constexpr int PLAYER_MAX = 15;

  static const MosterMaterialData* GetData(int eventType, int monsterID);

 private:
  MosterMaterialData ReadRow(const Row& row) override;
};
