#include "team/badges/deck/TeamAbilityDeckRosterUI.h"

#include "app/text/TextUtility.h"
#include "cards/rosters/RosterManager.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "cards/utility/StatUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Panel.h"
#include "team/badges/TeamAbilityUtility.h"
#include "team/scene/TeamManageUtility.h"
#include "team/widgets/TeamAbilityUnitUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/TeamAbility/TeamAbilityDeckRosterUI", TeamAbilityDeckRosterUI)

using namespace Manage::Utility;
using namespace TeamAbility::Utility;

void TeamAbilityDeckRosterUI::Describe(Fields& f) {
  FIELDS(panel_Roster, label_RosterName, label_Stat, label_Cost, sprite_Cost, sprite_HideBG, go_LockGroup, go_IconGroup,
         efx_Equip, efx_Enchant, unitUI);
  METHOD(OnClickRoster);
}

void TeamAbilityDeckRosterUI::Apply(int number, int selectRosterNo) {
  constexpr StringId kRosterA{925003}, kRosterB{925004};
  constexpr int kBehind = 2, kInFront = 3;
  Ptr<Roster> roster = RosterManager::Inst().FindRoster(number);
  rosterNo = number;
  isSelect = number == selectRosterNo;
  isLock = !roster;
  panel_Roster->SetDepth(isSelect ? kInFront : kBehind);
  sprite_HideBG->SetActive(!isSelect);
  bool isA = number == Roster::defRosterNo;
  UIUtil::SetLabel(label_RosterName, isA ? kRosterA : kRosterB);
  label_RosterName->object().parent()->box.anchor = isA ? Pivot::TopLeft : Pivot::TopRight;
  go_LockGroup->SetActive(isSelect && isLock);
  go_IconGroup->SetActive(isSelect && !isLock);
  roster ? ApplyBadges(*roster) : ApplyPrice();
}

void TeamAbilityDeckRosterUI::ApplyBadges(const Roster& roster) {
  constexpr StringId kNoBadge{940268};
  using enum TEAM_ABILITY_EFFECT_CATEGORY;
  const TeamAbilityData* team = TeamAbilityTBL::Find(roster.GetTeamAbilityID(Pentagon_Team));
  const TeamAbilityData* enchant = TeamAbilityTBL::Find(roster.GetTeamAbilityID(Pentagon_Enchant));
  unitUI->Apply(team, enchant);
  ApplyEnchant(enchant);

  std::vector<AddStatData> stats;
  for (const TeamAbilityData* badge : {team, enchant}) {
    if (badge) stats = GetResultAddStat(stats, badge->addStat);
  }
  UIUtil::SetLabel(label_Stat,
                   stats.empty() ? GetString(kNoBadge) : GetStatDescByRow(stats, GetBonusAbility(roster, team), 2));
}

void TeamAbilityDeckRosterUI::ApplyEnchant(const TeamAbilityData* enchant) {
  constexpr int kLevelsInTier = 3;
  int tier = enchant ? std::clamp((enchant->deckEnchant - 1) / kLevelsInTier, 0, Count(efx_Enchant) - 1) : -1;
  for (int each = 0; each < Count(efx_Enchant); ++each) efx_Enchant[each]->SetActive(each == tier);
}

void TeamAbilityDeckRosterUI::ApplyPrice() {
  auto price = TeamManage::Utility::GetRosterBPrice().value_or(TeamManage::Utility::RosterPrice());
  UIUtil::SetSprite(sprite_Cost, price.cash > 0 ? "CASH_GOLD_002" : "CASH_GOLD_001");
  UIUtil::SetLabel(label_Cost, GetMoneyText(std::max<int64_t>(price.cash > 0 ? price.cash : price.money, 0)));
}

void TeamAbilityDeckRosterUI::RefreshEffect() {
  StopAllRoutines();
  Start(Shine());
}

Routine TeamAbilityDeckRosterUI::Shine() {
  efx_Equip->SetActive(true);
  co_await Seconds{1};
  efx_Equip->SetActive(false);
}

void TeamAbilityDeckRosterUI::OnClickRoster() {
  if (!isSelect) return onClickRoster(rosterNo);
  if (isLock) onClickRosterAdd();
}
