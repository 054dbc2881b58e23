#pragma once

#include "ui/screens/UIBase.h"

class GameObjectPool;
class MissionPackageItemUI;
class ScrollView;

/// The mission packages, in a tab of the box of special items. A package rewards its buyer for playing, step by step.
class MissionPackageBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply();
  /// Updates a package after one of its steps was rewarded.
  void Refresh(int uid, int step);

 private:
  Ref<ScrollView> uiScrollView;
  Ref<Object> list, itemPrefab, label_Empty;
  Ref<GameObjectPool> pool;
  std::vector<Ref<MissionPackageItemUI>> items;
};
