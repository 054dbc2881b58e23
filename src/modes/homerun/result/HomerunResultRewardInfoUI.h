#pragma once

#include "economy/items/ItemUnit.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;

/// The reward for the score, and all that the server has paid beyond it.
class HomerunResultRewardInfoUI : public UIBase {
 public:
  /// What is left of `paid` once the base reward has been taken out of the first unit of its item.
  static std::vector<ItemUnit> BonusOf(ItemUnit base, std::vector<ItemUnit> paid);

  void Describe(Fields& f) override;
  void ApplyRewardInfo(ItemUnit base, const std::vector<ItemUnit>& paid);

 private:
  Ref<Label> label_BaseReward, label_BonusReward;
  /// Of the first item that the label names.
  Ref<Picture> texture_Base, texture_Bonus;
};
