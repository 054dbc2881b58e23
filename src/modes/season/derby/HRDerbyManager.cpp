/*
 * Builds the derby's bracket, enters the batters, simulates pairings and prepares the user's own
 * as a match. `ApplyRounds` has to come before the batters are entered, since they take places in
 * the pairings it adds. `PlayOut` then simulates each open pairing, settles it and passes the
 * result on to the next round.
 */
#include "modes/season/derby/HRDerbyManager.h"

#include "cards/CardManager.h"
#include "cards/PlayerFactory.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/records/BatterRecord.h"
#include "cards/utility/SearchUtility.h"
#include "match/core/DataManager.h"
#include "match/core/Utility.h"
#include "modes/season/SeasonInfo.h"
#include "modes/season/SeasonModeInfo.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/derby/HomerunRankers.h"
#include "modes/season/tables/SeasonHomerunTables.h"
#include "modes/teams/TeamFactory.h"

using Match::HRDerbyPlayer;
using Match::HRDerbyRound;

namespace Season {

Ptr<PlayerBase> NewEntrantCard(bool isUsers, int uniqueID, int playerID, uint8_t enchant, uint8_t rank) {
  // A card of the user's that can't be found is replaced by a new one.
  if (Ptr<PlayerBase> owned = isUsers ? Manage::Utility::FindPlayerCard(uniqueID) : nullptr) return owned->Clone();
  return PlayerFactory::BuildNewCard(playerID, enchant, rank);
}

Ptr<MyPlayerBase> NewCreatedEntrant(bool isUsers, int uniqueID) {
  Ptr<MyPlayerBase> owned = isUsers ? CardManager::Inst().FindCard_MyPlayer(uniqueID) : nullptr;
  return owned ? owned->Clone() : PlayerFactory::BuildNewCard_MyPlayer(uniqueID);
}

HRDerbyManager::Simulated HRDerbyManager::GetSimulResult(int difficult, const HRDerbyPlayer& player, bool rematch) {
  using enum SeasonHomerunDefine;
  constexpr float kShortest = 120, kLongest = 150, kContactShare = 0.4f, kPowerShare = 0.6f;
  Simulated atBat{.distance = Random::Float(kShortest, kLongest)};
  // A contact of 80 and a power of 100 give 0.4 * 80 + 0.6 * 100 = 92.
  float mix = kContactShare * player.player->GetStat(PlayerAddStat::B_RContact) +
              kPowerShare * player.player->GetStat(PlayerAddStat::B_Power);
  for (const SeasonHomerunAIData* band : SeasonHomerunAITBL::GetData(difficult)) {
    // Both bounds belong to the band, and the first band that fits is used. Each swing is a
    // separate roll against its value. If no band fits, the batter has no home runs but keeps his
    // distance.
    if (mix < band->min || mix > band->max) continue;
    for (int swings = SeasonHomerunDefineTBL::GetData(rematch ? AI_HitChance_Rematch : AI_HitChance); swings > 0;
         --swings)
      atBat.count += Match::Utility::CheckRandomPer100(band->value);
    break;
  }
  return atBat;
}

bool HRDerbyManager::Simulate(int difficult, HRDerbyRound& round) {
  if (!round.isValid()) {
    Log::Error("!!!--ERROR--!!! : HRDerbyManager({0},{1})", round.noRound, round.playIndex);
    return false;
  }
  Simulated away = GetSimulResult(difficult, *round.awayPlayer->player, false);
  Simulated home = GetSimulResult(difficult, *round.homePlayer->player, false);
  // The comparison counts as 1 when true: 4 to 4 becomes 5 for the home side, while 4 to 6 stays
  // as it is. A simulated pairing therefore can't end in a draw.
  home.count += home.count == away.count;
  for (auto [side, atBat] : {std::pair(round.awayPlayer, away), std::pair(round.homePlayer, home)}) {
    side->SetSimul(atBat.count, atBat.distance);
    side->SetHomerun(atBat.count, atBat.distance);
  }
  return true;
}

bool HRDerbyManager::ApplyRounds() {
  for (const SeasonHomerunTournament& row : SeasonHomerunTournamentTBL::GetDataList())
    rounds.AddRound(row.round, row.index, row.player01, row.player02);
  return !rounds.rounds.empty();
}

void HRDerbyManager::ApplyRankers(const HomerunRankers& rankers, int userTeamID) {
  // Numbers start at 1 and follow the order of the list. The start request numbers the batters in
  // the same way, and its answer is matched by these numbers.
  for (int number = 1; const Ptr<BatterRecord>& it : rankers.rankers) {
    bool isUsers = it->teamID == userTeamID;
    auto enter = [&](auto card) { ApplyRanker(MakePtr<HRDerbyPlayer>(card, number++, it->teamID, isUsers)); };
    it->isMyPlayer ? enter(NewCreatedEntrant(isUsers, it->uID))
                   : enter(NewEntrantCard(isUsers, it->uID, it->subID, it->enchant, it->rank));
  }
}

void HRDerbyManager::PlayOut(int difficult) {
  // The list is sorted by round, so the winners of a round have been entered in the next one before that is simulated.
  for (const Ptr<HRDerbyRound>& round : rounds.rounds) {
    // A pairing that has a result is left alone, and one that lacks a side is skipped without
    // being settled.
    if (round->isResult || !Simulate(difficult, *round)) continue;
    round->OnResult();
    rounds.SetPlayer(*round);
  }
}

void HRDerbyManager::OnHRDerbyStart(Match::DataManager& matchMgr, const SeasonInfo& sInfo) const {
  // The teams of the last game may still be there.
  matchMgr.Initialize();
  matchMgr.hrDerby = hrDerby;
  // Without a complete pairing for the user no teams are built, but the mode, stadium and level
  // below are still set.
  if (Ptr<HRDerbyRound> round = GetUserPlayRound(); round && round->isValid()) {
    int pitcherID = SeasonHomerunDefineTBL::GetData(SeasonHomerunDefine::PitcherUID);
    TeamFactory::BuildSeasonHRDerbyEx(matchMgr, Match::FieldType::Away, *round->GetUserPlayer(), pitcherID, 0);
    TeamFactory::BuildSeasonHRDerbyEx(matchMgr, Match::FieldType::Home, *round->GetAIPlayer(), pitcherID, 0);
  }
  matchMgr.gameModeInfo = SeasonModeInfo::MakeHRDerbyInfo(sInfo);
  matchMgr.setInfo.isWithDH = true;
  matchMgr.setInfo.stadiumID = Utility::GetSeasonHomerunStadiumID(sInfo.seasonLevel());
  matchMgr.setInfo.gameLevel = Utility::GetSeasonDifficultAISensitive(sInfo.seasonLevel());
}

}  // namespace Season
