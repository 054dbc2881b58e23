#pragma once

#include "economy/ads/ADTypes.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;

/// A reward that is shown alone: for watching an advert, or for a slot or a full line of the bingo board.
class SingleRewardItem : public UIBase {
 public:
  /// The name of the item or player, with the count.
  static std::string ToolTipOf(ADRewardItemData::ItemCategory category, int itemUID, int64_t itemCount);

  void Describe(Fields& f) override;
  void Apply(const ADRewardItemData& reward);
  void OnShowToolTip();
  void OnHideToolTip();

 private:
  void ShowItem(int itemID, int64_t count);
  void ShowPlayer(int playerID, int64_t count);

  Ref<Picture> texture;
  Ref<Label> label_Title, label_Name, label_Count;
  std::string tooltipDesc;
};
