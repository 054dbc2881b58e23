#pragma once

#include "app/tables/Table.h"

GAME_ENUM(PlayerEquipParts, int, head = 0, face, glass, body, pants, UnUsed, handL, handR, batL, batR, armBandL,
          armBandR, elbowGuardL, elbowGuardR, footGuardL, footGuardR, spike, C_body, C_footGuard, armL, armR,
          underShirtHalf, beard, hair, neckless, total)

/// The materials of a part at one graphic quality. The name "0" stands for none.
struct PartsItemOption {
  int eOption = 0, nMaterialCount = 0;
  std::string szMaterial1, szNormal1, szCube1, szTexture1Path, szTexture1;
  int nColor1 = 0;
  std::string szMaterial2, szNormal2, szCube2, szTexture2Path, szTexture2;
  int nColor2 = 0;
};

struct PartsItemData {
  int nPartsID = 0;
  std::string szName;
  PlayerEquipParts eType = PlayerEquipParts::head;
  int nSex = 0;
  std::string szMesh;
  /// By graphic quality: high, middle, low.
  std::array<PartsItemOption, 3> option;
};

/// The meshes and materials that player models are put together from.
class PlayerDefinePartsItemTBL : public KeyedTable<PlayerDefinePartsItemTBL, PartsItemData, &PartsItemData::nPartsID> {
 public:
  static const std::vector<PartsItemData>& GetDicData() { return Rows(); }

 private:
  PartsItemData ReadRow(const Row& row) override;
};
