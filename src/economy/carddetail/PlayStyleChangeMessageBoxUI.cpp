/*
 * Opens the box through `MainUI` and fills it at once. `Open` hands both styles to `Apply`, which
 * sets the two pictures and then starts the animation of the base class.
 */
#include "economy/carddetail/PlayStyleChangeMessageBoxUI.h"

#include "cards/utility/ImageUtility.h"
#include "engine/scene/FieldList.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/PlayStyleChangeMessageBoxUI", PlayStyleChangeMessageBoxUI)

namespace {

void ShowStyle(const Ref<Sprite>& sprite, PlayStyle style) {
  // The sprite's name belongs to this atlas, so the atlas is set first.
  sprite->atlas = AppAtlas::Utility::GetCardCommonAtlas();
  UIUtil::SetSprite(sprite, Manage::Utility::GetPlayStyleBGName(style, UnitEnum::Size::Large));
}

}  // namespace

Ref<PlayStyleChangeMessageBoxUI> PlayStyleChangeMessageBoxUI::Open(PlayStyle newPlayStyle, PlayStyle prevPlayStyle) {
  auto box = MainUI::ActiveUI<PlayStyleChangeMessageBoxUI>(UI::PlayStyleChangeMessageBoxUI,
                                                           "BoxUI/PlayStyleChangeMessageBoxUI");
  // The box can be null, and the caller then gets null too.
  if (box) box->Apply(newPlayStyle, prevPlayStyle);
  return box;
}

void PlayStyleChangeMessageBoxUI::Describe(Fields& f) {
  RevealBoxUI::Describe(f);
  FIELDS(sprite_Prev, sprite_Next);
}

void PlayStyleChangeMessageBoxUI::Apply(PlayStyle newPlayStyle, PlayStyle prevPlayStyle) {
  ShowStyle(sprite_Prev, prevPlayStyle);
  ShowStyle(sprite_Next, newPlayStyle);
  // Comes last, so that the animation doesn't begin with the pictures of an earlier use.
  Reveal();
}
