#pragma once

#include "economy/items/roulette/RouletteManager.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;

namespace Unit {
class ItemUnitUI;
}

/// The wheel. It speeds up, slows down, and stops with the prize below the pointer.
class RouletteCrankUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void Apply(const Roulette::RouletteData& data);
  void Action(int slotIndex);
  /// Updates the title, which announces a free spin while the user has one.
  void SetTitle();
  bool isPlaying() const { return playTime > 0; }
  /// Returns how much of its way the wheel has turned when `time` has passed. Both are shares of the whole spin, from 0
  /// to 1.
  static float Way(float time);

  Callback<> onFinished;

 protected:
  void OnUpdate() override;
  void OnDisable() override { playTime = 0; }

 private:
  void Turn(float degrees);

  Ref<Object> wheel, pointer, lights, group_Event;
  Ref<Label> label_Title, label_Event;
  Ref<Picture> texture_Wheel;
  /// The prizes, one for each slot, clockwise from the top.
  std::vector<Ref<Unit::ItemUnitUI>> group_ItemList;
  Roulette::eType rouletteType = Roulette::eType::NONE;
  /// The seconds that are left of this spin.
  float playTime = 0;
  // The wheel's angle now, at the start and at the end of the spin, clockwise in degrees.
  float turned = 0, from = 0, to = 0;
};
