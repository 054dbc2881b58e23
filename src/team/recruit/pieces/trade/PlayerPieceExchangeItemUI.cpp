#include "team/recruit/pieces/trade/PlayerPieceExchangeItemUI.h"

#include "app/sound/AppSound.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "economy/packs/players/PackagePlayerListBoxUI.h"
#include "economy/shop/ShopUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("PlayerRecruit/PieceTarget", PlayerPieceExchangeItemUI)

using namespace Manage::Utility;

void PlayerPieceExchangeItemUI::Describe(Fields& f) {
  FIELDS(itemUnit, label_ItemName, label_State, sprite_State, go_Select, btn_PlayerList);
  METHOD(OnClickSelect);
  METHOD(OnClickDraftList);
}

void PlayerPieceExchangeItemUI::Apply(int target, int itemUID, bool isSelect, State state) {
  uniqueID = target;
  itemData = GoodsForUserTeam(itemUID);
  itemUnit->SetActive(itemData);
  UIUtil::SetLabel(label_ItemName, itemData ? itemData->itemName : StringId());
  UIUtil::SetActive(btn_PlayerList, itemData && PackagePlayerListBoxUI::HasList(itemData->uID));
  UIUtil::SetActive(go_Select, isSelect);
  SetState(state);
  if (!itemData) return;
  itemUnit->SetToolTip(&ItemToolTip::Inst());
  itemUnit->Apply({itemData->uID, 0}, /*enableOption*/ false);
}

void PlayerPieceExchangeItemUI::SetState(State state) {
  struct Look {
    std::string_view color;
    StringId text;
  };
  constexpr std::array<Look, 3> kLooks{{{"0F2252", {928052}}, {"523A0F", {928051}}, {"124B32", {928053}}}};
  const Look& look = At(kLooks, state);
  UIUtil::SetColor16(sprite_State, look.color);
  UIUtil::SetLabel(label_State, look.text);
}

void PlayerPieceExchangeItemUI::OnClickSelect() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onClickSelect(uniqueID);
}

void PlayerPieceExchangeItemUI::OnClickDraftList() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  PackagePlayerListBoxUI::Open(itemData->uID);
}
