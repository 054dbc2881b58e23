#pragma once

#include "cards/PlayerBase.h"
#include "user/items/ItemUnit.h"

class MaterialChoice;
class MaterialSlot;
class ScrollView;

/// The cards and items that the user has chosen to give up for the growth of another card: the cards, newest first,
/// then the items, then the free places.
class MaterialListUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// Scrolls to the start if a material is new or only one card is left; else it stays where it is.
  void Apply(const MaterialChoice& choice);
  /// Lets the chosen cards and items dissolve into the card that grows; they stay hidden until `EndEffect`.
  void PlayEffect();
  void EndEffect();

  /// Called with a card's unique id or an item's id, when the user touches that material to take it out.
  Callback<int> onClickCard, onClickItem;
  /// Warns what a failure costs; only the enchant tab has it.
  Ref<Object> label_Risk;

 private:
  Ref<ScrollView> scroll;
  Ref<MaterialSlot> slotTemplate;
  /// The hint while nothing is chosen, and a frame that pulses while more is needed.
  Ref<Object> label_SelectMaterial, sprite_SelectMaterial;
  Ref<Object> go_Charged;
  std::vector<Ref<MaterialSlot>> arrList;
  /// The materials that are shown.
  CardList lstPlayer;
  std::vector<ItemUnit> selectItems;
};
