#pragma once

#include "social/missions/achievements/AchievementDetailInfo.h"
#include "social/missions/achievements/AchievementItem.h"

class Button;
class GameObjectPool;
class ScrollView;

/// The achievements in three columns, from large groups to single ones, and the details of one of them.
class AchievementUI : public UIBase {
 public:
  using Type = ELEMENT_ACHIEVEMENT_TYPE;

  void Describe(Fields& f) override;
  void Init() override;
  /// The back key closes the details first.
  bool Shuts() override;

  void Apply(Callback<int, int> rewardAction, Callback<> allRewardAction);
  void Refresh();

 private:
  /// Fills this column and those to its right, and marks the entries that lead to `data`.
  void Apply(Type type, const Ptr<AchievementData>& data);
  void onSelect(Type type, const Ptr<AchievementData>& data);
  void AllReceive();
  std::vector<Ref<AchievementItem>> ItemsOf(Type type) const;

  Ref<Label> label_rewardablecount, label_totalcount;
  Ref<Button> Btn_AllReceive;
  std::array<Ref<ScrollView>, ToInt(Type::Max)> Scroll;
  Ref<Object> rowTemplate;
  Ref<GameObjectPool> pool;
  Ref<AchievementDetailInfo> detailInfo;
  Callback<> AllRewardAction;
};
