#pragma once

#include "ui/screens/UIBase.h"

class Button;
class Label;
class Sprite;
struct AchievementData;
namespace Unit {
class ItemUnitUI;
}

/// One level of an achievement with its reward.
class AchievementDetail_Item : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const AchievementData& data, int _index);
  void Select(bool bSelect);

  Callback<int> ClickAction;

 private:
  void OnClick() { ClickAction(index); }

  Ref<Label> label_level, label_count;
  std::vector<Ref<Sprite>> sprite_state;
  Ref<Object> sprite_select, sprite_complete;
  Ref<Unit::ItemUnitUI> itemUI;
  int index = 0;
};

/// The five levels of an achievement. The user can claim the next one here.
class AchievementDetailInfo : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(Ptr<AchievementData> data);
  /// Shows the next level, unless no achievement is shown.
  void Refresh();
  void Hide() { SetActive(false); }
  /// True if the level that it shows can be claimed.
  bool isClaimable() const;

  /// Called with the achievement's id and the index of the level to claim.
  Callback<int, int> rewardAction;

 private:
  void OnSelectAction(int index);
  void OnReward();
  void OnClose();

  Ref<Label> label_detailTitle, label_detailDesc, label_detailCountCurrent, label_detailCountMax, label_detailReward;
  Ref<Button> button_Reward;
  std::vector<Ref<AchievementDetail_Item>> detailItem;
  Ptr<AchievementData> CurrentData;
};
