#pragma once

#include "economy/items/ItemUnit.h"
#include "social/missions/MissionState.h"
#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;

namespace Unit {
class ItemUnitUI;
}

/// What a row of a list of missions shows, of whatever kind they are.
struct MissionRow {
  Text title;
  std::string desc;
  /// One or two.
  std::vector<ItemUnit> rewards;
  int count = 0, goal = 0;
  MissionState state = MissionState::Doing;
  /// One that leads nowhere shows the closed button of its reward while it is under way.
  bool isLink = true;
  /// In place of the percentage.
  Text progress;
  bool isLocked = false;
};

/// A mission with its reward, how far the user is, and the one button that fits: receive, go there, or done.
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
  /// By `MissionState`.
  std::vector<Ref<Object>> button;
  Callback<> action;
};
