#include "social/club/create/ClubCreateBoxEmblemListItemUI.h"

#include "app/sound/AppSound.h"
#include "engine/draw/Texture.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/Create/EmblemItem", ClubCreateBoxEmblemListItemUI)

void ClubCreateBoxEmblemListItemUI::Describe(Fields& f) {
  FIELDS(texture_Icon, sprite_Color, sprite_Select);
  METHOD(OnClick);
}

void ClubCreateBoxEmblemListItemUI::ShowPicture(int id, const Ptr<Texture>& picture, bool isChosen) {
  uID = id;
  UIUtil::SetTexture(texture_Icon, picture);
  UIUtil::SetActive(sprite_Select, isChosen);
}

void ClubCreateBoxEmblemListItemUI::SetTextureColor(bool isActive) {
  constexpr UIColor kGrey{70, 70, 70};
  UIUtil::SetColor(texture_Icon, isActive ? CustomColor::Color_07 : kGrey);
}

void ClubCreateBoxEmblemListItemUI::ShowColor(int id, Color color, bool isChosen) {
  uID = id;
  UIUtil::SetColor(sprite_Color, color);
  UIUtil::SetActive(sprite_Select, isChosen);
}

void ClubCreateBoxEmblemListItemUI::OnClick() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onClick(uID);
}
