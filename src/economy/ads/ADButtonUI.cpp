#include "economy/ads/ADButtonUI.h"

#include "app/text/TextUtility.h"
#include "economy/ads/AdManager.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/screens/UIUtil.h"

COMPONENT(ADButtonUI)

void ADButtonUI::Describe(Fields& f) { FIELDS(sprite_BtnAD, label_BtnAD); }

bool ADButtonUI::Apply(ADCOUNTLIMIT type, const Text& countText) {
  type_ = type;
  countText_ = countText.str();
  auto limit = AdManager::Inst().GetCountLimitData(type);
  bool isOffered = limit && limit->canShow();
  SetActive(isOffered);
  if (isOffered) ShowLimit();
  return isOffered && !isWaiting_;
}

void ADButtonUI::OnUpdate() {
  if (isWaiting_) ShowLimit();
}

void ADButtonUI::ShowLimit() {
  constexpr StringId kReadyIn{965028};
  using Manage::Utility::GetStringFormat;
  auto limit = AdManager::Inst().GetCountLimitData(type_);
  const ExpireTimer& wait = limit->delayTimer;
  isWaiting_ = limit->isDelay();
  UIUtil::SetButtonEnable(object().Get<Button>(), !isWaiting_);
  UIUtil::SetSprite(sprite_BtnAD, isWaiting_ ? "ad_icon_off" : "ad_icon_on");
  UIUtil::SetLabel(label_BtnAD, isWaiting_ ? GetStringFormat(kReadyIn, wait.hours(), wait.minutes(), wait.seconds())
                                           : Format(countText_, limit->curCount, limit->maxCount));
}
