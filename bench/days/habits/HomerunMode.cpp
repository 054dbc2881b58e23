#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/CardManager.h"
#include "match/core/DataManager.h"
#include "match/modules/homerun/HRDerby.h"
#include "match/modules/homerun/HomerunDefineTBL.h"
#include "modes/homerun/HomerunManager.h"
#include "modes/homerun/HomerunMessages.h"
#include "modes/homerun/tables/HomerunPointTables.h"
#include "modes/season/derby/HRDerbyManager.h"

using namespace Net::GProtocol;

namespace {

HomerunManager& homerunMode() { return HomerunManager::Inst(); }

/// Opens the lobby, which also brings the rewards for the last week that the fan has played.
void OpenHomerunLobby(Fan& fan) {
  Fan::Must(OnSend_R_HOMERUNMODE_INFO());
  PacketRead info = fan.Await(PROTOCOL_TYPE::A_HOMERUNMODE_INFO);
  Fan::Must(OnRecv_A_HOMERUNMODE_INFO(info));
  Fan::Must(OnSend_R_HOMERUNMODE_TICKET());
  PacketRead tickets = fan.Await(PROTOCOL_TYPE::A_HOMERUNMODE_TICKET);
  Fan::Must(OnRecv_A_HOMERUNMODE_TICKET(tickets));
}

/// Hits as many home runs in a row as the season's derby would simulate for this batter.
void BatForAMinute(Match::HRDerbyPlayerEx& user) {
  using enum eHomerunDefine;
  constexpr int kUsualLevel = 4;
  auto atBat = Season::HRDerbyManager::GetSimulResult(kUsualLevel, *user.player, false);
  for (int combo = 1; combo <= atBat.count; ++combo) {
    int points = HomerunDefineTBL::GetInt(eHomerunDefine_HomerunPoint) +
                 HomerunDistancePointTBL::GetPoint(atBat.distance) +
                 combo * HomerunDefineTBL::GetInt(eHomerunDefine_ComboPoint);
    user.AddHomerun(1, atBat.distance, points, 1);
    OnSend_N_HOMERUNMODE_DATA(points, true, user.maxCombo, TruncToInt(user.maxDistance));
  }
}

/// Plays one of the free games a day, with the most powerful batter and without buffs.
void PlayHomerunMode(Fan& fan) {
  OpenHomerunLobby(fan);
  CardList batters = CardManager::Inst().GetRosterBatters();
  homerunMode().gameSetInfo.selectBatterUniqueID = (*std::ranges::max_element(batters, {}, [](const auto& card) {
                                                     return card->GetStat(PlayerAddStat::B_Power);
                                                   }))->uniqueID;
  Fan::Must(OnSend_R_HOMERUNMODE_START());
  PacketRead start = fan.Await(PROTOCOL_TYPE::A_HOMERUNMODE_START);
  Fan::Must(OnRecv_A_HOMERUNMODE_START(start));
  if (!homerunMode().MatchStart()) throw GameError("the homerun game cannot begin");
  BatForAMinute(*homerunMode().matchDataMgr->hrDerby->GetPlayerRound()->GetUserPlayer());
  Fan::Must(OnSend_R_HOMERUNMODE_END(*homerunMode().GetResult(), homerunMode().gameSetInfo.selectBatterUniqueID));
  PacketRead end = fan.Await(PROTOCOL_TYPE::A_HOMERUNMODE_END);
  Fan::Must(OnRecv_A_HOMERUNMODE_END(end));
  fan.Used("homerun mode");
}

const Habit kHomerunMode(Habit::Play, &PlayHomerunMode);

}  // namespace
