#include "social/club/house/ClubMyInfoListUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/CenterOnChild.h"
#include "social/club/house/ClubMainClubCardItemUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/House/InfoListUI", ClubMyInfoListUI)

void ClubMyInfoListUI::Describe(Fields& f) {
  FIELDS(list_Menus, marks, pages);
  METHOD(OnCenter);
}

void ClubMyInfoListUI::Init() {
  for (const Ref<IMenu>& menu : list_Menus) menu->Init();
  if (auto card = object().GetInChildren<ClubMainClubCardItemUI>())
    card->onClickSetup = {this, [this] { onClickSetup(); }};
}

void ClubMyInfoListUI::Apply() {
  for (int page = 0; const Ref<IMenu>& menu : list_Menus) {
    bool isShown = menu->IsShow();
    menu->SetActive(isShown);
    UIUtil::SetActive(At(marks, page++), isShown);
    if (isShown) menu->Apply();
  }
  OnCenter();
}

void ClubMyInfoListUI::OnCenter() {
  for (int page = 0; const Ref<Sprite>& mark : marks) {
    Ref<IMenu> menu = At(list_Menus, page);
    bool isShown = pages->centeredObject() ? pages->centeredObject() == Ref<Object>(menu->object()) : page == 0;
    UIUtil::SetColor(mark, isShown ? CustomColor::Color_20 : CustomColor::Color_09);
    ++page;
  }
}
