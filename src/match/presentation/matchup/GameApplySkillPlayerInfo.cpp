/*
 * Looks for a user-created player whose skill applies to the current pitcher or batter, and shows
 * his card and his skill. The result of the search, not a state of the match, decides whether the
 * panel is visible.
 */
#include "match/presentation/matchup/GameApplySkillPlayerInfo.h"

#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/core/skills/SkillCasting.h"
#include "match/presentation/matchup/MatchSkillInfo.h"
#include "match/presentation/widgets/TeamDisplay.h"

COMPONENT(GameApplySkillPlayerInfo)

void GameApplySkillPlayerInfo::Describe(Fields& f) { FIELDS(card, skillInfo); }

void GameApplySkillPlayerInfo::Apply(bool isPitcher) {
  const Match::GameManager& match = *Match::Instance::gameMgr;
  // The skills are kept in separate lists for defence and attack, so the same flag must choose
  // both the helped player and the list.
  Ref<Match::Player> helped = isPitcher ? match.defenseTeam->pitcher() : match.attackTeam->curBatter();
  const auto& skills = isPitcher ? match.skillCache.myPlayerSkillDefense : match.skillCache.myPlayerSkillAttack;
  // The condition is tested against the helped player, not the skill's owner. If several skills
  // apply, one is shown.
  const Match::PlayerSkillInfo* acting = FindIf(skills, [&](const Match::PlayerSkillInfo& skill) {
    return Match::SkillCasting::IsSatisfySituation(*skill.skillInfo->skillData, *helped);
  });
  SetActive(acting != nullptr);
  if (!acting) return;
  acting->player->playerStatus->RefreshStatus();
  Match::TeamDisplay::ShowCard(card, *acting->player);
  skillInfo->ApplySkill(*acting->player, {.isOtherCard = true});
}
