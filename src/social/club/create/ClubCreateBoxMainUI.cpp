#include "social/club/create/ClubCreateBoxMainUI.h"

#include "app/text/TextUtility.h"
#include "cards/lists/PlayerListMenu.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/TextInput.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamCreateNationTBL.h"
#include "social/club/ClubUtility.h"
#include "social/club/create/ClubDefineTBL.h"
#include "social/club/widgets/ClubBaseUI.h"
#include "social/club/widgets/ClubBoxBaseFrameUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/Create/CreateMain", ClubCreateBoxMainUI)

using namespace Manage::Utility;
using Club::AccessType;
using Club::JoinType;

namespace {

std::string PriceText() {
  constexpr StringId kGold{900083}, kDiamonds{900084};
  auto gold = static_cast<int64_t>(ClubDefineTBL::GetData(ClubDefine::Found_Gold));
  auto cash = static_cast<int64_t>(ClubDefineTBL::GetData(ClubDefine::Found_Cash));
  if (gold > 0) return Format("{0} {1}", GetMoneyText(gold), GetString(kGold));
  return cash > 0 ? Format("{0} {1}", GetMoneyText(cash), GetString(kDiamonds)) : "";
}

void OfferEntries(const Ref<PlayerListMenu>& menu, std::vector<Text> names) {
  menu->SetEntries(std::move(names));
  menu->onClick = {menu.get(), &PlayerListMenu::Select};
}

}  // namespace

void ClubCreateBoxMainUI::Describe(Fields& f) {
  FIELDS(input_Name, input_Desc, menu_Join, menu_Access, button_Emblem, button_Skin, button_Nation, unit_Emblem,
         object_EmblemRoot, label_Nation, sprite_Nation);
  METHOD(OnClickNationGroup);
  METHOD(OnClickEmblemGroup);
  METHOD(OnClickImageGroup);
}

void ClubCreateBoxMainUI::Init() {
  using namespace Club::Utility;
  OfferEntries(menu_Join,
               {GetJoinTypeName(JoinType::Signup), GetJoinTypeName(JoinType::Auto), GetJoinTypeName(JoinType::Reject)});
  OfferEntries(menu_Access, {GetAccessTypeName(AccessType::Public), GetAccessTypeName(AccessType::Private)});
}

void ClubCreateBoxMainUI::OnEnter(ClubBoxBaseFrameUI& boxUI, const Club::ClubBase& club) {
  Name(boxUI);
  boxUI.ChangeMode(ClubBoxBaseFrameUI::Mode::TwoButton);
  input_Name->SetQuietly(club.clubName);
  input_Desc->SetQuietly(club.description);
  unit_Emblem->SetClubEmblem(club.emblem);
  UIUtil::SetActive(object_EmblemRoot, club.emblem.iconID == 0 && club.emblem.skinID == 0);
  menu_Join->Select(club.joinType == JoinType::Max ? 0 : ToInt(club.joinType));
  menu_Access->Select(club.accessType == AccessType::Max ? 0 : ToInt(club.accessType));
  const TeamNationData* nation = TeamCreateNationTBL::Find(club.nationNO);
  UIUtil::SetLabel(label_Nation, nation ? Text(nation->nationName) : Text());
  SetNationIcon(sprite_Nation, club.nationNO, false);
}

void ClubCreateBoxMainUI::Name(ClubBoxBaseFrameUI& boxUI) {
  constexpr StringId kFoundClub{970022}, kFoundFor{970023}, kCancel{900082};
  boxUI.SetTitle(kFoundClub);
  boxUI.SetOKButtonName(GetStringFormat(kFoundFor, PriceText()));
  boxUI.SetCancelButtonName(kCancel);
}

void ClubCreateBoxMainUI::Adjust(Club::ClubBase& club) {
  club.clubName = input_Name->value();
  club.description = input_Desc->value();
  club.joinType = JoinType(menu_Join->selected());
  club.accessType = AccessType(menu_Access->selected());
}
