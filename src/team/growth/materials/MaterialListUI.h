#pragma once

#include "cards/PlayerBase.h"
#include "economy/items/ItemUnit.h"

class MaterialChoice;
class MaterialSlot;
class ScrollView;

/// The strip of chosen materials: the cards, newest first, then the items, then the free places.
class MaterialListUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// Scrolls to the start for what is new, and for the last card that is left; else it keeps its place.
  void Apply(const MaterialChoice& choice);
  /// The materials dissolve into the target, and stay unseen until `EndEffect`.
  void PlayEffect();
  void EndEffect();

  /// A touch asks to take the material out; they get the card's unique id, and the item's id.
  Callback<int> onClickCard, onClickItem;
  /// What a failure costs; only the enchant tab has it.
  Ref<Object> label_Risk;

 private:
  Ref<ScrollView> scroll;
  Ref<MaterialSlot> slotTemplate;
  /// The hint while nothing is chosen, and a frame that pulses while more is needed.
  Ref<Object> label_SelectMaterial, sprite_SelectMaterial;
  Ref<Object> go_Charged;
  std::vector<Ref<MaterialSlot>> arrList;
  /// What it shows.
  CardList lstPlayer;
  std::vector<ItemUnit> selectItems;
};
