/*
 * Shows how far the target's experience has come, either at once through Apply or as a movement
 * through UpdateSlider, which reports its end by onEffFinish.
 */
#include "team/growth/enchant/RequiredPriceUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/growth/UpgradeUtility.h"
#include "cards/widgets/ExpGauge.h"
#include "engine/scene/FieldList.h"
#include "team/growth/materials/MaterialChoice.h"
#include "ui/screens/UIUtil.h"

COMPONENT(RequiredPriceUI)

using TeamManage::Upgrade::Utility::PercentOf;

void RequiredPriceUI::Describe(Fields& f) {
  FIELDS(uiSlider, uiSlider_Change, label_RequiredPrice, label_RequiredPriceValue, go_MaxEffect, moveTime);
}

void RequiredPriceUI::Apply(const MaterialChoice& choice) {
  constexpr StringId kNone{933037}, kCountOfMost{925319};
  using namespace Manage::Utility;
  ShowPercent(PercentOf(choice.gathered, choice.required), PercentOf(choice.realTotalExp(), choice.required));
  // Goes below 0 when the materials give more than is needed: 1000 required and 1200 in total make
  // -200, which is shown as the text for none.
  int64_t missing = choice.required - choice.realTotalExp();
  UIUtil::SetLabel(label_RequiredPriceValue, missing > 0 ? GetMoneyText(missing) : GetString(kNone));
  UIUtil::SetLabel(label_RequiredPrice, GetStringFormat(kCountOfMost, choice.realTotalCount(), choice.rules.maxCount));
}

void RequiredPriceUI::ShowPercent(double gathered, double withMaterials) {
  uiSlider->SetPercent(gathered);
  uiSlider_Change->SetPercent(withMaterials);
  go_MaxEffect->SetActive(withMaterials >= 100);
}

void RequiredPriceUI::UpdateSlider(int64_t preValue, int64_t matPrice, int64_t requiredPrice) {
  AppSound::PlayUISound(UIEffectSound::Enchant_SliderUp);
  Start(GoDestSlider(PercentOf(preValue, requiredPrice), PercentOf(matPrice, requiredPrice)));
}

Routine RequiredPriceUI::GoDestSlider(double from, double to) {
  // Halfway through, a rise from 20 to 50 stands at 35. If there is nothing to rise, the loop is
  // skipped.
  for (double start = Time::real; from < to && Time::real - start < moveTime;) {
    double now = std::lerp(from, to, (Time::real - start) / moveTime);
    ShowPercent(now, now);
    co_await NextFrame{};
  }
  // The last frame of the loop falls short of the end, so the final value is set here. onEffFinish
  // follows even without a rise, because the enchant tab waits for it to lift its block.
  ShowPercent(to, to);
  onEffFinish();
}
