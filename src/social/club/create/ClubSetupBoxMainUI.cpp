#include "social/club/create/ClubSetupBoxMainUI.h"

#include "cards/lists/PlayerListMenu.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/TextInput.h"
#include "engine/ui/TouchArea.h"
#include "league/tables/TeamCreateNationTBL.h"
#include "social/club/ClubUtility.h"
#include "social/club/create/ClubChangeTBL.h"
#include "social/club/widgets/ClubBoxBaseFrameUI.h"
#include "ui/lists/MenuListUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/Create/SetupMain", ClubSetupBoxMainUI)

namespace {

/// Enables a control only if the user's rank in the club has that right. A disabled control stays readable.
void Allow(const Ref<Object>& control, ClubAuthority right) {
  UIUtil::SetEnable(control->Get<TouchArea>(), Club::Utility::IsAuth(right));
}

}  // namespace

void ClubSetupBoxMainUI::Describe(Fields& f) {
  ClubCreateBoxMainUI::Describe(f);
  FIELDS(label_Price, sprite_Price);
}

void ClubSetupBoxMainUI::OnEnter(ClubBoxBaseFrameUI& boxUI, const Club::ClubBase& club) {
  using enum ClubAuthority;
  Club::ClubBase shown = club;
  auto nations = TeamCreateNationTBL::GetTeamNationBycontinent(TeamNationData::continent::NA);
  if (shown.nationNO == 0 && !nations.empty()) shown.nationNO = uint8_t(nations.front()->nationID);
  ClubCreateBoxMainUI::OnEnter(boxUI, shown);
  Allow(input_Name->object(), isModifyName);
  Allow(input_Desc->object(), isDescription);
  Allow(button_Emblem, isModifyEmblem);
  Allow(button_Skin, isModifyEmblem);
  bool setsRules = Club::Utility::IsAuth(IsJoinCondition);
  for (const Ref<PlayerListMenu>& menu : {menu_Join, menu_Access})
    menu->object().Get<Unit::MenuListUI>()->SetEnable(setsRules);
  ShowPrice();
}

void ClubSetupBoxMainUI::ShowPrice() {
  const ClubChangeData* price = ClubChangeTBL::GetChangeData(ClubChangeData::kName);
  bool isInGold = price && price->GoldCount > 0;
  int amount = !price ? 0 : isInGold ? price->GoldCount : price->DiaCount;
  UIUtil::SetSprite(sprite_Price, amount == 0 ? "-" : isInGold ? "CASH_GOLD_001" : "CASH_GOLD_002");
  UIUtil::SetLabel(label_Price, amount == 0 ? "" : std::to_string(amount));
}

void ClubSetupBoxMainUI::Name(ClubBoxBaseFrameUI& boxUI) {
  constexpr StringId kSettings{970410}, kApply{970411}, kCancel{900082};
  boxUI.SetTitle(kSettings);
  boxUI.SetOKButtonName(kApply);
  boxUI.SetCancelButtonName(kCancel);
}

void ClubSetupBoxMainUI::Adjust(Club::ClubBase& club) {
  auto [name, description] = std::pair(club.clubName, club.description);
  ClubCreateBoxMainUI::Adjust(club);
  if (club.clubName.empty()) club.clubName = name;
  if (club.description.empty()) club.description = description;
}
