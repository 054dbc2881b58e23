/*
 * Collects what a match has earned, mostly as plain values that replace the earlier ones. Items
 * and buff marks add up instead, so they have to be cleared before the next match is entered.
 */
#include "match/modules/results/GameReward.h"

#include "cards/PlayerBase.h"
#include "cards/tables/SkillListTBL.h"

namespace Match {

// Copies the card's values, so later changes to the card do not show here.
GameReward::EXP::EXP(const PlayerBase& card, int index)
    : uID(card.uniqueID),
      pID(card.playerID()),
      enchant(card.playerEnchant),
      cardKind(card.cardKind()),
      position(ToInt(card.mainPosition())),
      index(index) {}

void GameReward::AddRewardPoint(int match, int active, int addition) {
  matchPoint = match;
  activePoint = active;
  additionPoint = addition;
}

void GameReward::AddRewardPointEx(int mission, int mvp) {
  missionPoint = mission;
  mvpPoint = mvp;
}

void GameReward::AddDecoItem(int iID, int count) {
  // The check comes before the list is touched, so an invalid item leaves no empty entry.
  if (ItemUnit item{iID, count}; item.isValid()) decoItems.push_back(item);
}

void GameReward::AddRecordRewardItem(int iID, int count) {
  if (ItemUnit item{iID, count}; item.isValid()) recordItems.push_back(item);
}

void GameReward::SetPremiumBuff(int value, int reward) {
  buffEffectValue = value;
  buffEffectReward = reward;
}

// An unknown skill changes nothing. Marks are only ever added here, so one call for each skill
// gathers them all until `ClearMyPlayerBuff`.
void GameReward::SetMyPlayerBuff(int skillID) {
  using enum SkillTermsType;
  const SkillData* skill = SkillListTBL::Find(skillID);
  if (!skill) return;
  SkillTermsType terms = skill->termsType;
  buffMyPPoint |= terms == eSituation_TrainingPoint;
  buffMyPReward |=
      terms == eSituation_SeasonReward || terms == eSituation_LiveBattleReward || terms == eSituation_TurnBattleReward;
}

}  // namespace Match
