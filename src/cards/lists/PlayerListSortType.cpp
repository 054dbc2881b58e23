/*
 * Finds the label and the two arrows beneath a heading button and switches them to match the sort
 * state.
 */
#include "cards/lists/PlayerListSortType.h"

#include "app/helpers/GameObjectUtil.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

PlayerListSortType::PlayerListSortType(const Ref<Object>& button, const Text& text)
    : gameObject(button),
      uiName(GameObjectUtil::FindChildInComponent<Label>(button)),
      uiArrowUp(GameObjectUtil::FindChildComponentByName<Sprite>(button, "Sprite_ArrowUp")),
      uiArrowDown(GameObjectUtil::FindChildComponentByName<Sprite>(button, "Sprite_ArrowDown")) {
  UIUtil::SetLabel(uiName, text);
  // A heading starts out inactive, with both arrows hidden, until the list reports its order.
  Apply(false, false);
}

void PlayerListSortType::Apply(bool bActive, bool bLesser) const {
  SetColor(bActive);
  SetArrowActive(bActive, bLesser);
}

void PlayerListSortType::SetColor(bool bActive) const {
  UIUtil::SetColor(uiName, bActive ? CustomColor::Color_12 : CustomColor::Basic_SubTitle);
  UIUtil::SetColor(uiArrowUp, CustomColor::Color_12);
  UIUtil::SetColor(uiArrowDown, CustomColor::Color_12);
}

void PlayerListSortType::SetArrowActive(bool bActive, bool bLesser) const {
  // At most one arrow shows: active and `bLesser` gives the up arrow, active without it the down
  // arrow, and an inactive heading has neither.
  UIUtil::SetActive(uiArrowUp, bActive && bLesser);
  UIUtil::SetActive(uiArrowDown, bActive && !bLesser);
}
