/*
 * Gathers what is known of one batter from his match record, the plays of the current
 * `inningType`, his skills and his equipment. `Apply` does all of it in one pass and leaves the
 * skill icon to `ApplySkill`. Some widgets may be absent from a layout, so the code tests for them
 * before it calls them directly.
 */
#include "match/presentation/simulation/MatchBatterSituationItem.h"

#include "cards/CardEquipment.h"
#include "cards/PlayerBase.h"
#include "cards/resources/CardUtility.h"
#include "cards/tables/SkillGradeTBL.h"
#include "cards/tables/SkillListTBL.h"
#include "cards/widgets/CardUI.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "match/actors/Player.h"
#include "match/core/GameManager.h"
#include "match/core/GameSituation.h"
#include "match/core/Instance.h"
#include "match/presentation/playbyplay/MatchSituationInfoUI.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "match/records/RecordUtility.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MatchBatterSituationItem)

void MatchBatterSituationItem::Describe(Fields& f) {
  FIELDS(unit_PlayerBase, unit_Record, item_Situation, item_Skill, item_SetEquip, label_Bat, smallCard);
}

void MatchBatterSituationItem::Apply(const Match::Player& player) {
  const Match::GameManager& match = *Match::Instance::gameMgr;
  Match::TeamDisplay::ShowPlayer(*unit_PlayerBase, player, true);
  Match::TeamDisplay::ShowCard(smallCard, player);
  if (unit_Record) unit_Record->Apply(Manage::Utility::GetRecord(player));

  Ptr<BatterRecord> today = player.batterRec();
  // Two hits in four at-bats give "2/4"; a batter without a record today gets "0/0".
  UIUtil::SetLabel(label_Bat, Format("{0}/{1}", today ? today->HIT() : 0, today ? today->AB() : 0));
  // Null if he has no play under the current `inningType`; the play item is then hidden.
  auto* latest = match.gameSituation.FindFromDesc(player.matchId().id, match.gameInfo.inningType());
  UIUtil::SetActive(item_Situation, latest != nullptr);
  if (item_Situation && latest) item_Situation->SetSituation(latest->situation, 0);

  ApplySkill(player);
  bool wearsSet = !player.playerBase->equipment->setEquips.empty();
  UIUtil::SetColor(item_SetEquip, wearsSet ? CustomColor::Color_13 : CustomColor::Color_07);
}

// Finds the grade by going through all the skills without stopping, so the last entry with
// `isSkill` set decides. If the table has no grade for that one, `grade` is null again and the
// icon is hidden, even if an earlier skill had a grade.
void MatchBatterSituationItem::ApplySkill(const Match::Player& player) {
  const SkillGradeData* grade = nullptr;
  for (const Ptr<Match::SkillInfo>& skill : player.skillCaster.skills) {
    if (skill->isSkill) grade = SkillGradeTBL::Find(skill->skillData->skillGrade);
  }
  UIUtil::SetActive(item_Skill, grade != nullptr);
  if (grade) Card::Utility::SetCardIcon(item_Skill, grade->gradeIcon);
}
