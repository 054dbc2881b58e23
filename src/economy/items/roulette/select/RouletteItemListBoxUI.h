#pragma once

#include "economy/items/roulette/RouletteManager.h"
#include "ui/boxes/PopupUI.h"

class BaseFrameUI;

namespace Unit {
class ItemUnitUI;
}

/// All prizes of a wheel.
class RouletteItemListBoxUI : public PopupUI {
 public:
  static void OpenDialog(Roulette::eType type);

  void Describe(Fields& f) override;

 private:
  void Apply(const Roulette::RouletteData& wheel);

  Ref<BaseFrameUI> boxFrameUI;
  std::vector<Ref<Unit::ItemUnitUI>> prizes;
};
