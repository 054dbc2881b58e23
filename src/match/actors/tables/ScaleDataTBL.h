#pragma once

#include "app/tables/Table.h"

/// A build: where some bones of the skeleton sit and how large they are.
struct ScaleData {
  struct Bone {
    std::string szName;
    Vec3 localPos, localScale;
    bool bSolo = false;
  };
  std::vector<Bone> bones;
};

/// Five builds for each of five heights, and four others; each has a file named by its id.
class ScaleDataTBL : public CustomTable<ScaleDataTBL> {
 public:
  static const ScaleData* GetData(int nScaleUID);

  static const std::map<int, ScaleData>& GetDicData() { return Inst().dicData; }
  /// Nothing for a file that is damaged or has no bones.
  static std::optional<ScaleData> ReadData(TableReader& reader);
  std::string ToString() const override { return Format("{0}({1})", name(), dicData.size()); }
  void Destroy() override { dicData.clear(); }

 private:
  bool Load() override;

  std::map<int, ScaleData> dicData;
};
