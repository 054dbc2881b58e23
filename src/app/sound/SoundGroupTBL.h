#pragma once

#include "app/sound/SoundTypes.h"
#include "app/tables/Table.h"

/// How loud each group of sounds is.
class SoundGroupTBL : public CustomTable<SoundGroupTBL> {
 public:
  /// In percent; a missing group is silent.
  static int GetData(SoundGroupType type);

  std::string ToString() const override { return Format("SoundGroupTBL({0})", dicData.size()); }
  void Destroy() override { dicData.clear(); }

 private:
  bool Load() override;
  bool AddData(SoundGroupType type, int value) { return dicData.emplace(type, value).second; }

  std::map<SoundGroupType, int> dicData;
};
