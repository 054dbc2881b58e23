#pragma once

#include "modes/homerun/HomerunRecords.h"
#include "ui/screens/UIBase.h"

class Label;
class RewardRowUI;

/// The user's rank and best score in a week, and what that earns.
class HomerunUserInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows the reward that the table has for that rank.
  void ApplyUserInfo(Homerun::RankRecordInfo record);
  void Apply(Homerun::RankRecordInfo record, std::span<const ItemUnit> rewards);

 private:
  Ref<Label> label_UserRankValue, label_UserScoreValue;
  Ref<RewardRowUI> uiRewards;
};
