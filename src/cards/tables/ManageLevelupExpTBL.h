#pragma once

#include "app/tables/Table.h"

struct ManageLevelupExpData {
  int playerKind = 0, level = 0, levelupNeedExp = 0;
  /// The experience of all levels up to and including this one.
  int levelupTotalExp = 0;
};

struct ManageLevelupExpList {
  int playerKind = 0, maxLevel = 0;
  /// One entry for each level.
  std::vector<ManageLevelupExpData> lstData;
};

/// The experience that a card of each kind needs for each level.
class ManageLevelupExpTBL : public CustomTable<ManageLevelupExpTBL> {
 public:
  static const ManageLevelupExpList* GetDataList(int kind) { return Inst().dicData.Find(kind); }
  static const ManageLevelupExpData* GetData(int kind, int level);
  static int GetMaxPlayerLevel(int kind);
  static int GetLevelByTotalExp(int kind, int totalExp);

  std::string ToString() const override { return Format("{0}({1})", name(), dicData.size()); }
  void Destroy() override { dicData.Clear(); }

 private:
  bool Load() override;

  Map<int, ManageLevelupExpList> dicData;
};
