/*
 * Declares the screen whose slots share two callbacks that take a wheel's type.
 */
#pragma once

#include "economy/items/roulette/RouletteManager.h"
#include "ui/screens/UIBase.h"

class RouletteSelectSlotUI;

/// The two wheels to choose from.
class RouletteSelectUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(Callback<Roulette::eType> onClickSlot, Callback<Roulette::eType> onClickView);

 private:
  // Matched to the wheels by position.
  std::vector<Ref<RouletteSelectSlotUI>> slots;
};
