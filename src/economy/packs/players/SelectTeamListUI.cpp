#include "economy/packs/players/SelectTeamListUI.h"

#include "app/sound/AppSound.h"
#include "economy/shop/tables/RuleTeamItemListTBL.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

COMPONENT(SelectTeamListUI)

void SelectTeamListUI::Describe(Fields& f) {
  FIELDS(label_TeamName);
  METHOD(OnClickLeftTeam);
  METHOD(OnClickRightTeam);
}

void SelectTeamListUI::SetTeamList(int itemID, int teamNO) {
  const ItemTBLData* item = ItemTBL::Find(itemID);
  teams_ = item ? RuleTeamItemListTBL::GetDataList(item->itemEffectValue) : decltype(teams_){};
  teamSelector.Apply(&teams_, {this, &SelectTeamListUI::Show});
  UIUtil::SetLabel(label_TeamName, "");
  auto own = std::ranges::find(teams_.rbegin(), teams_.rend(), teamNO, &RuleTeamItemData::teamNO);
  if (!teams_.empty()) teamSelector.SetChange(own == teams_.rend() ? 0 : int(teams_.rend() - own) - 1);
}

void SelectTeamListUI::Step(int by) {
  if (teams_.empty()) return;
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  teamSelector.AddChange(by);
}

void SelectTeamListUI::Show(const RuleTeamItemData* team) {
  UIUtil::SetLabel(label_TeamName,
                   Manage::Utility::GetTeamName(team->teamNO, UnitEnum::Language::Korean, UnitEnum::Length::Short));
  onChange(team);
}
