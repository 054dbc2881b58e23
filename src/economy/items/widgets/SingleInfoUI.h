/*
 * Declares a plain struct, not a component, that a screen can hold to show an offer's item in one
 * of two arrangements.
 */
#pragma once

#include "user/items/ItemUnit.h"

class Label;
struct ChargeOffer;

namespace Unit {
class ItemUnitUI;
}

/// The item that an offer sells, perhaps with a bonus beside it.
struct SingleInfoUI {
  void Describe(Fields& f);
  void Apply(bool isBonus, const ChargeOffer& data) const;
  void Apply(bool isBonus, int itemID, int itemCount, StringId itemName, int bonusID, int bonusCount,
             StringId bonusName) const;

  // `isBonus` decides which of the two is visible; the other is hidden.
  Ref<Object> go_NoBonus, go_Bonus;
  Ref<Unit::ItemUnitUI> noBMainItemUnitUI, bMainItemUnitUI, bItemUnitUI;
  Ref<Label> label_NoBMainName, label_BMainName, label_BName;

 private:
  // Both `Apply` overloads end here.
  void Show(bool isBonus, ItemUnit item, const Text& itemName, ItemUnit bonus, const Text& bonusName) const;
};
