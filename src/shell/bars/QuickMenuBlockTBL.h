#pragma once

#include "app/frame/SceneType.h"
#include "app/tables/Table.h"

struct QuickMenuBlockData {
  SceneType sceneType = SceneType::None;
  int subSceneType = 0;
};

/// The sub-scenes in which the quick menu is not offered.
class QuickMenuBlockTBL : public ListTable<QuickMenuBlockTBL, QuickMenuBlockData> {
 public:
  static bool IsExistInList(SceneType sceneType, int subSceneType);
  static const std::vector<QuickMenuBlockData>& GetData() { return Rows(); }

 private:
  QuickMenuBlockData ReadRow(const Row& row) override;
};
