#pragma once

#include "economy/items/roulette/RouletteManager.h"
#include "ui/screens/UIBase.h"
#include "user/items/ItemUnit.h"

class Sprite;

namespace Unit {
class ItemUnitUI;
}

/// The prize of the last spin.
class RouletteResultViewUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void ApplyResult(Roulette::eType type, const ItemUnit& item, bool isFirstPrize);
  void OnClose();

  Callback<> onClose;

 private:
  Ref<Unit::ItemUnitUI> itemUI;
  Ref<Sprite> glow, rays;
};

/// The prizes of several spins in a row.
class RouletteResultListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void ClearResult();
  void ApplyResult(int index, const ItemUnit& item);

 private:
  std::vector<Ref<Unit::ItemUnitUI>> slot_ResultItems;
};
