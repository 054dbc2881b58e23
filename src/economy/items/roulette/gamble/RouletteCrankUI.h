#pragma once

#include "economy/items/roulette/RouletteManager.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;

namespace Unit {
class ItemUnitUI;
}

/// The wheel. It speeds up, slows down, and stops with the prize that was drawn below the pointer.
class RouletteCrankUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void Apply(const Roulette::RouletteData& data);
  void Action(int slotIndex);
  /// A free spin is in the title for as long as it is there.
  void SetTitle();
  bool isPlaying() const { return playTime > 0; }
  /// How far the wheel has come, from 0 to 1, after that share of its time.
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
  /// By slot, clockwise from the top.
  std::vector<Ref<Unit::ItemUnitUI>> group_ItemList;
  Roulette::eType rouletteType = Roulette::eType::NONE;
  /// The seconds left of this spin.
  float playTime = 0;
  // Clockwise, in degrees.
  float turned = 0, from = 0, to = 0;
};
