/*
 * Fills in what is shown of one player before an at-bat, from his card and records to his streak
 * and his team's badges. `Apply` does this in one pass and ends with `ShowBadges`, which goes
 * through the slots and has `ExplainBadge` set highlight and tooltip. The same code serves pitcher
 * and batter, since the player himself tells which he is. Whether the badge grid is open is left
 * to the user, through `OnClick`.
 */
#include "match/presentation/matchup/GamePlayerInfo.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/records/PlayerRecRank.h"
#include "cards/records/SeasonStreakRecordTBL.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "cards/widgets/CardUI.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "match/core/Team.h"
#include "match/presentation/matchup/MatchSetEquipInfo.h"
#include "match/presentation/matchup/MatchSkillInfo.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "match/records/RecordUtility.h"
#include "match/records/StreakRecordUI.h"
#include "team/badges/TeamAbilityUtility.h"
#include "team/widgets/TeamAbilityUnitUI.h"
#include "team/widgets/TitleHolderUI.h"
#include "ui/controls/ToolTip.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

using namespace TeamAbility::Utility;

TEMPLATE("GamePlay/Item/PlayerInfo", GamePlayerInfo)

namespace {

/// Names the player's most notable current streak, such as games with a hit; empty if none is worth a mention.
std::string StreakText(const Match::Player& player) {
  constexpr int kPriorities = 10;
  // The rows are tried from priority 0 upwards and the first streak that is long enough wins, even
  // if a later one is longer. A player without a recorder gets no text.
  for (int priority = 0; player.recorder && priority < kPriorities; ++priority) {
    const SeasonStreakRecordData* row = SeasonStreakRecordTBL::GetData(priority, player.isPitcher());
    // A priority without a row, or with a type that is no streak, is passed over and the search
    // goes on.
    if (!row || row->type >= StreakRecord::Type::RecordMax) continue;
    int length = player.recorder->GetRecord(row->type).ongoing;
    // The limit itself counts: if the row asks for 5, a streak of 5 is named and one of 4 is not.
    if (length >= row->streakRecordCount) return StreakRecordUI::GetText(row->type, length);
  }
  return "";
}

// Gives the description, an empty line, and then a coloured line for each valid bonus. The empty
// line comes from the break after the description and the one before the first bonus.
std::string BadgeText(const TeamAbilityData& ability) {
  std::string text = Manage::Utility::GetString(ability.desc) + "\n";
  for (const AddStatData& stat : ability.addStat) {
    if (stat.isValid()) text += "\n" + CustomColor::Color_12.ToString(GetAddStat(stat));
  }
  return text;
}

}  // namespace

void GamePlayerInfo::Describe(Fields& f) {
  FIELDS(card, unit_PlayerBaseUI, unit_PlayerRecord, unit_TitleHolder, skillInfo, setEquipInfo, label_Top,
         unit_teamAbilitys, go_BuffEffect, go_DebuffEffect, button_Extend, uiGrid, sprite_ActiveBG);
  METHOD(OnClick);
}

void GamePlayerInfo::Apply(const Match::Team& team, const Match::Player& player, bool isDebuff) {
  const PlayerBase& base = *player.playerBase;
  Match::TeamDisplay::ShowCard(card, player);
  bool isWeakened = base.debuffStatus().IsExistDebuffStat();
  // Weakening takes precedence: a player who is both strengthened and weakened shows only the
  // debuff effect.
  UIUtil::SetActive(go_BuffEffect, base.myplayerSkillStatus().IsExistBuffStat() && !isWeakened);
  UIUtil::SetActive(go_DebuffEffect, isWeakened);

  unit_PlayerBaseUI->Apply(player.playerBase);
  unit_PlayerBaseUI->SetPlayerSlotIndex(player.slotIndex(), player.isPitcher());
  unit_PlayerBaseUI->SetPlayerPosition(player.position(), player.isAwaken(), true);
  unit_PlayerBaseUI->SetTeamColorFromTeamID(team.teamInfo->teamID, 1);
  Match::TeamDisplay::ShowRecord(*unit_PlayerRecord, Manage::Utility::GetRecord(player), player.isPitcher());
  unit_TitleHolder->Apply({base.ranking});

  // `isDebuff` means that this player's own skill weakens his opponent, whereas `isWeakened` above
  // is about the player himself.
  skillInfo->ApplySkill(player, {.isDebuff = isDebuff});
  setEquipInfo->Apply(player);
  UIUtil::SetLabel(label_Top, StreakText(player));
  ShowBadges(team, player);
}

void GamePlayerInfo::ShowBadges(const Match::Team& team, const Match::Player& player) {
  using Match::TeamInfo;
  const TeamInfo& info = *team.teamInfo;
  auto ability = [&](int slot) { return TeamAbilityTBL::Find(info.teamAbilityIDs[slot]); };
  Match::TeamDisplay::ShowAbilities(unit_teamAbilitys, team);
  for (int slot = 0; slot < TeamInfo::kDeckSlot; ++slot) {
    // Null for a slot without a badge. The slot is still passed on, so that a highlight and a
    // tooltip from an earlier player are removed.
    const TeamAbilityData* badge = ability(slot);
    ExplainBadge(slot, badge ? BadgeText(*badge) : "", badge && IsEnabledTeamAbility(*badge, player.lineupData));
  }
  // The deck badge and the enchant badge share the display at `kDeckSlot`. One tooltip explains
  // both, and the highlight is on if either of them helps the player. Either may be null, so each
  // is checked before it is used.
  const TeamAbilityData *deck = ability(TeamInfo::kDeckSlot), *enchant = ability(TeamInfo::kEnchantSlot);
  ExplainBadge(TeamInfo::kDeckSlot, deck || enchant ? GetToolTipDesc(deck, enchant, info.lstAbilityBonusStat) : "",
               (deck && IsEnabledTeamAbilityTeam(*deck, *player.playerBase)) ||
                   (enchant && IsEnabledTeamAbilityEnchant(*enchant, *player.playerBase)));
  // `Find` itself is the test. One ID that leads to a badge is enough, even if it is only that of
  // the enchant slot.
  button_Extend->SetActive(std::ranges::any_of(info.teamAbilityIDs, &TeamAbilityTBL::Find));
}

void GamePlayerInfo::OnClick() {
  // The grid's own state is what gets toggled. The background is set to the same value instead of
  // being flipped by itself, so a click brings the two into step.
  bool isGridActive = !uiGrid->activeSelf();
  uiGrid->SetActive(isGridActive);
  sprite_ActiveBG->SetActive(isGridActive);
}

void GamePlayerInfo::ExplainBadge(int slot, const std::string& text, bool helpsHim) {
  Unit::TeamAbilityUnitUI& badge = *At(unit_teamAbilitys, slot);
  badge.SetHighlight(helpsHim);
  // The tooltip is used without a check only if there is text, so a display that can hold a badge
  // needs a `ToolTip` among its children.
  Ref<ToolTip> tip = badge.object().GetInChildren<ToolTip>();
  UIUtil::SetActive(tip, !text.empty());
  if (!text.empty()) tip->SetString(text);
}
