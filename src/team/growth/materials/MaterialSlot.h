#pragma once

#include "user/items/ItemUnit.h"

class ClipPlayer;
class GrowthCardItem;
class Label;
class Picture;
class PlayerBase;

/// One slot in the row of materials that the user gives up for a card's growth. It holds another card, an item with its
/// count, or nothing.
class MaterialSlot : public Component {
 public:
  void Describe(Fields& f) override;
  void ApplyCard(const Ptr<PlayerBase>& player, bool isEqualPlayer);
  void ApplyItem(const ItemUnit& item);
  void ClearSlot();
  void AnimationPlay();
  void AnimationEnd();

  Callback<int> onClickCard, onClickItem;

 private:
  void OnClickItem();

  Ref<GrowthCardItem> cardItem;
  Ref<Object> go_ItemGroup;
  Ref<Picture> texture_Item;
  Ref<Label> label_ItemCount;
  Ref<ClipPlayer> ani;
  int itemID_ = 0;
};
