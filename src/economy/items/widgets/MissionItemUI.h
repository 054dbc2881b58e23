#pragma once

#include "economy/items/widgets/MissionState.h"
#include "ui/screens/UIBase.h"
#include "user/items/ItemUnit.h"

class Label;
class ProgressBar;

namespace Unit {
class ItemUnitUI;
}

/// What a row in a list of missions shows, whatever the kind of mission.
struct MissionRow {
  Text title;
  std::string desc;
  /// One or two items.
  std::vector<ItemUnit> rewards;
  int count = 0, goal = 0;
  MissionState state = MissionState::Doing;
  /// If true, an unfinished mission has a button that leads to where it is done. If false, it has the button for its
  /// reward, which is disabled.
  bool isLink = true;
  /// Shown in place of the percentage, unless empty.
  Text progress;
  bool isLocked = false;
};

/// A mission with its reward, the user's progress, and one button: receive the reward, go to the mission, or done.
class MissionItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const MissionRow& row, Callback<> onClick);

 private:
  void OnBtnClick();
  void ShowRewards(const std::vector<ItemUnit>& rewards);

  Ref<Label> label_title, label_desc, label_reward, label_complete;
  Ref<ProgressBar> progress;
  Ref<Object> go_Lock;
  std::vector<Ref<Unit::ItemUnitUI>> itemUI;
  /// Indexed by `MissionState`.
  std::vector<Ref<Object>> button;
  Callback<> action;
};
