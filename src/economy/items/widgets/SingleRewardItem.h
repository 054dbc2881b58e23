#pragma once

#include "economy/ads/ADTypes.h"
#include "ui/screens/UIBase.h"

class ItemToolTip;
class Label;
class Picture;

/// One reward for watching an advert or completing a bingo line.
class SingleRewardItem : public UIBase {
 public:
  void Describe(Fields& f) override;

  /// `itemUID` is a player id for the category `Player`.
  void Apply(bool isBingoReward, ADRewardItemData::Type type, ADRewardItemData::ItemCategory category, int itemUID,
             int64_t itemCount);
  void SetToolTip(ItemToolTip* tooltip) { toolTip = tooltip; }
  void OnShowToolTip();
  void OnHideToolTip();

 private:
  void ShowItem(int itemID, int64_t count);
  void ShowPlayer(int playerID, int64_t count);

  Ref<Picture> texture;
  Ref<Label> label_Title, label_Name, label_Count;
  std::string tooltipDesc;
  ItemToolTip* toolTip = nullptr;
};
