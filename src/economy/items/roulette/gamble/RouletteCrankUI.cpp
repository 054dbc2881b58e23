#include "economy/items/roulette/gamble/RouletteCrankUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/roulette/RouletteLook.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(RouletteCrankUI)

static constexpr float kSpinSeconds = 3.6f, kSlotAngle = 360.0f / Roulette::kSlots;

void RouletteCrankUI::Describe(Fields& f) {
  FIELDS(wheel, pointer, lights, group_Event, label_Title, label_Event, texture_Wheel, group_ItemList);
}

void RouletteCrankUI::Apply(const Roulette::RouletteData& data) {
  constexpr int kFirstPrizeMore = 936130;
  rouletteType = data.type;
  SetTitle();
  UIUtil::SetActive(group_Event, data.eventRate > 0);
  UIUtil::SetLabel(label_Event, Manage::Utility::GetStringFormat(kFirstPrizeMore, data.eventRate));
  UIUtil::SetTexture(texture_Wheel, Roulette::PictureOf(data.type));
  for (int slot = 0; slot < Count(group_ItemList); ++slot)
    group_ItemList[slot]->Apply(data.items[slot].itemUnit(), false);
  playTime = 0;
  Turn(0);
}

void RouletteCrankUI::SetTitle() {
  constexpr StringId kFree{936121}, kDiamondWheel{936122}, kGoldWheel{936123};
  bool isFree = RouletteManager::Inst().HasFreeSpin(rouletteType);
  UIUtil::SetLabel(label_Title, rouletteType == Roulette::eType::CASH ? kDiamondWheel : isFree ? kFree : kGoldWheel);
}

void RouletteCrankUI::Action(int slotIndex) {
  constexpr int kFullTurns = 6;
  AppSound::PlayUISound(UIEffectSound::Roulette_Start);
  playTime = kSpinSeconds;
  from = std::fmod(turned, 360.0f);
  to = 360.0f * kFullTurns + (Roulette::kSlots - slotIndex) * kSlotAngle;
}

float RouletteCrankUI::Way(float time) {
  // The wheel's speed first rises evenly, then falls with the square of the time that is left.
  constexpr float kRise = 0.18f, kRisen = kRise / 2, kWhole = kRisen + (1 - kRise) / 3;
  if (time < kRise) return time * time / (2 * kRise) / kWhole;
  float left = (1 - time) / (1 - kRise);
  return 1 - (1 - kRise) / 3 * left * left * left / kWhole;
}

void RouletteCrankUI::OnUpdate() {
  if (!isPlaying()) return;
  playTime = std::max(playTime - float(Time::realDelta), 0.0f);
  Turn(from + (to - from) * Way(1 - playTime / kSpinSeconds));
  if (!isPlaying()) onFinished();
}

void RouletteCrankUI::Turn(float degrees) {
  constexpr float kTick = 16;
  turned = degrees;
  UIUtil::SetActive(lights, isPlaying());
  wheel->SetLocalAngles({0, 0, -degrees});
  // The pins between the slots push the pointer aside.
  float sincePin = std::fmod(degrees + kSlotAngle / 2, kSlotAngle) / kSlotAngle;
  pointer->SetLocalAngles({0, 0, isPlaying() ? kTick * (1 - sincePin) : 0});
}
