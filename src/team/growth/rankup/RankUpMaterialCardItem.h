#pragma once

#include "cards/widgets/TouchCard.h"
#include "user/items/ItemUnit.h"

class CardUI;
class Label;
class Picture;
class PlayerBase;
class StaffBase;
class StaffCardUI;

/// A player, a staff member or an item that can be given up for a rank-up, with what it adds to the chance.
class RankUpMaterialCardItem : public Component {
 public:
  void Describe(Fields& f) override;
  // `rate` is what this adds to the chance, as a fraction of `BASE_PERCENTILE`.
  void ApplyPlayer(const Ptr<PlayerBase>& player, int rate, bool isChosen = false);
  void ApplyStaff(const Ptr<StaffBase>& staff, int rate, bool isChosen = false);
  void ApplyItem(const ItemUnit& item, int rate);

  /// Called with the unique id of a card, or with the id of an item.
  Callback<int> onClick;

 private:
  void Show(const Object& face, int rate);
  void ShowCard(TouchCard& face, int rate, bool isChosen);
  void OnClickItem();

  Ref<CardUI> card;
  Ref<StaffCardUI> staffCard;
  Ref<Object> go_ItemGroup, go_AdditionalRate;
  Ref<Picture> texture_Item;
  Ref<Label> label_ItemCount, label_AdditionalValue;
  int itemID_ = 0;
};
