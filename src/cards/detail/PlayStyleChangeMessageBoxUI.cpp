#include "cards/detail/PlayStyleChangeMessageBoxUI.h"

#include "app/sound/AppSound.h"
#include "cards/utility/ImageUtility.h"
#include "engine/scene/FieldList.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/PlayStyleChangeMessageBoxUI", PlayStyleChangeMessageBoxUI)

namespace {

constexpr double kRevealSeconds = 2.2;

void ShowStyle(const Ref<Sprite>& sprite, PlayStyle style) {
  sprite->atlas = AppAtlas::Utility::GetCardCommonAtlas();
  UIUtil::SetSprite(sprite, Manage::Utility::GetPlayStyleBGName(style, UnitEnum::Size::Large));
}

}  // namespace

Ref<PlayStyleChangeMessageBoxUI> PlayStyleChangeMessageBoxUI::Open(PlayStyle newPlayStyle, PlayStyle prevPlayStyle) {
  auto box = MainUI::ActiveUI<PlayStyleChangeMessageBoxUI>(UI::PlayStyleChangeMessageBoxUI,
                                                           "BoxUI/PlayStyleChangeMessageBoxUI");
  if (box) box->Apply(newPlayStyle, prevPlayStyle);
  return box;
}

void PlayStyleChangeMessageBoxUI::Describe(Fields& f) {
  FIELDS(animation, sprite_Prev, sprite_Next);
  METHOD(OnClose);
}

bool PlayStyleChangeMessageBoxUI::Shuts() {
  OnClose();
  return true;
}

void PlayStyleChangeMessageBoxUI::Apply(PlayStyle newPlayStyle, PlayStyle prevPlayStyle) {
  ShowStyle(sprite_Prev, prevPlayStyle);
  ShowStyle(sprite_Next, newPlayStyle);
  timer.Active(kRevealSeconds);
  SetAniState(true);
  AppSound::PlayUISound(UIEffectSound::Enchant_Restore);
}

void PlayStyleChangeMessageBoxUI::SetAniState(bool isActive) {
  if (!animation) return;
  isActiveAni = isActive;
  animation->SetActive(isActive);
}

void PlayStyleChangeMessageBoxUI::OnClose() {
  if (!isActiveAni) SetActive(false);
}

void PlayStyleChangeMessageBoxUI::OnUpdate() {
  if (!isActiveAni || !timer.isExpire()) return;
  SetAniState(false);
  OnClose();
}
