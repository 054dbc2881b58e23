#pragma once

#include "app/tables/Table.h"

struct EquipSetEffectData {
  int UID, setUID, partsUID;
  Color partsEffectRimColor;
  float partsEffectRimPower;
  std::string itemEffectTexture;
  Color itemEffectTintColor;
  float itemEffectSize;
};

/// How the parts of a complete set of equipment glow.
class EquipSetEffectTBL : public KeyedTable<EquipSetEffectTBL, EquipSetEffectData, &EquipSetEffectData::UID> {
 public:
  static const EquipSetEffectData* GetData_ItemUID(int setUID, int partsUID) {
    return FindRow([&](const auto& row) { return setUID > 0 && row.setUID == setUID && row.partsUID == partsUID; });
  }
  /// The glow of a part, for callers that don't know its set.
  static const EquipSetEffectData* GetData_ItemUID(int partsUID) {
    return FindRow([&](const auto& row) { return row.setUID > 0 && row.partsUID == partsUID; });
  }

 private:
  EquipSetEffectData ReadRow(const Row& row) override;
};
