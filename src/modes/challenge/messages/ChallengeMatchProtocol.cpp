#include "modes/challenge/messages/ChallengeMatchProtocol.h"

#include "cards/PlayerBase.h"
#include "match/core/DataManager.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/KeeperReports.h"
#include "match/core/Team.h"
#include "match/modules/results/GameReward.h"
#include "modes/challenge/ChallengeManager.h"
#include "net/NetworkManager.h"
#include "net/Request.h"
#include "net/SceneAnswer.h"
#include "ui/bars/MainTopUI.h"
#include "user/Balances.h"

using namespace Match;
using namespace Match::KeeperReports;
using enum PROTOCOL_TYPE;

namespace ChallengeMatchProtocol {
namespace {

void WriteTurn(PacketWriter& out, const GameManager& game) {
  const Player& pitcher = *game.defenseTeam->pitcher();
  out.Write(int16_t(game.gameInfo.inningScore()), uint8_t(TruncToInt(pitcher.StaminaValue())),
            int{pitcher.playerBase->pitchCount}, uint8_t(game.attackTeam->curBattingOrder));
  for (const TeamKeepData* team : {&game.gameKeeper->awayTeamData, &game.gameKeeper->homeTeamData}) {
    WriteRecords(out, team->pitcherRecords, false);
    WriteRecords(out, team->batterRecords, false);
  }
}

}  // namespace

void BindKeeper() {
  GameKeeper::Hooks& hooks = GameKeeper::hooks();
  hooks.onSendTurnEnd.send = OnSend_N_CHALLENGE_MATCH_TURNEND;
  hooks.onSendGameEnd.send = OnSend_R_CHALLENGE_MATCHEND;
  hooks.onSendInningChange.send = OnSend_R_CHALLENGE_MATCH_INNINGEND;
  hooks.onSendPlayerChange.send = OnSend_R_CHALLENGE_MATCH_PLAYERCHANGE;
}

bool OnSend_N_CHALLENGE_MATCH_TURNEND() {
  GameManager* game = RunningGame();
  auto turn = [game](PacketWriter& out) { WriteTurn(out, *game); };
  if (!game || !WasSent(N_CHALLENGE_MATCH_TURNEND, Net::Notify(N_CHALLENGE_MATCH_TURNEND, turn))) return false;
  game->gameKeeper->Reset();
  // The server counts the runs by these reports, so the last one is repeated after a loss, but without its records.
  PacketWriter again;
  turn(again);
  NetworkManager::Inst().KeepForLoss(
      {N_CHALLENGE_MATCH_TURNEND, PACKET_ENCRYPT_TYPE::pET_AES, again.body(), SERVER_TYPE::GSERVER});
  return true;
}

bool OnSend_R_CHALLENGE_MATCH_INNINGEND() { return SendInningChange(R_CHALLENGE_MATCH_INNINGEND); }

bool OnSend_R_CHALLENGE_MATCH_PLAYERCHANGE(bool isAway, const ChangeList& changeList) {
  return SendPlayerChange(R_CHALLENGE_MATCH_PLAYERCHANGE, isAway, changeList);
}

bool OnSend_R_CHALLENGE_MATCHEND() { return WasSent(R_CHALLENGE_MATCHEND, Net::Request(R_CHALLENGE_MATCHEND)); }

}  // namespace ChallengeMatchProtocol

// The match goes on whatever the answer says.
ANSWER_ANYWHERE(A_CHALLENGE_MATCH_INNINGEND) {
  GameKeeper::UnPauseInningChange();
  Net::Result result = Net::Answer(R_CHALLENGE_MATCH_INNINGEND, in);
  if (result.isOK() || in.remaining() > 0) return CheckInning(R_CHALLENGE_MATCH_INNINGEND, in);
  Log::Error("[INGAME] OnRecv_A_CHALLENGE_MATCH_INNINGEND :: ReturnNo = {0}", result.ToString());
}

ANSWER_ANYWHERE(A_CHALLENGE_MATCH_PLAYERCHANGE) { ReceivePlayerChange(R_CHALLENGE_MATCH_PLAYERCHANGE, in); }

ANSWER_ANYWHERE(A_CHALLENGE_MATCHEND) {
  if (!AcceptOrTell(R_CHALLENGE_MATCHEND, in)) return;
  in.ReadBytes(sizeof(uint8_t) + sizeof(int));
  int matchPoint, activePoint;
  int64_t gold;
  in.Into(matchPoint, activePoint, gold);
  ChallengeManager::matchDataMgr().gameReward->AddRewardPoint(matchPoint, activePoint, 0);
  Net::ApplyBalance(E_GAME_MONEY::eGM_POINT, gold);
  // After a match that the user saw to its end, the money counts up when they leave the result.
  if (!Instance::gameMgr) MainTopUI::RefreshMyMoney();
}
