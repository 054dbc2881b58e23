#pragma once

#include "ui/screens/UIBase.h"

class GameObjectPool;
class Label;
class ScrollView;
struct StringStaffrollData;

/// The credits: they roll upwards, and start over after a rest.
class OptionStaffRollUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Rewrites the lines and shows the first.
  void Refresh();

 protected:
  void OnUpdate() override;

 private:
  void UpdateStaffRoll(const StringStaffrollData& data);
  void RestAtTop();

  Ref<GameObjectPool> goPool_Label;
  Ref<ScrollView> scrollView_StaffRoll;
  Ref<Object> table_StaffRoll;
  Ref<Label> label_StaffRoll;
  /// In notches of a mouse wheel a second.
  float scollSpeed = 0.57f;
  bool bUpdate = false;
};
