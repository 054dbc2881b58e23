/*
 * Plays up to two challenges a day in the simulator and collects the rewards of those that are
 * won. PlayChallenges loads the list and hands open challenges to TakeOn, which takes each match
 * from the start request to the end request. The running match lives in global objects that TakeOn
 * destroys at the end, so matches have to be played one after the other.
 */
#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "match/core/GameData.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/simulation/MatchSimulator.h"
#include "modes/challenge/ChallengeManager.h"
#include "modes/challenge/messages/ChallengeMatchProtocol.h"
#include "modes/challenge/messages/ChallengeMessages.h"

using namespace Net::GProtocol;
using Challenge::ListInfo;

namespace {

void LoadChallenges(Fan& fan) {
  Fan::Must(OnSend_R_CHALLENGE_LIST());
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_CHALLENGE_LIST);
  Fan::Must(OnRecv_A_CHALLENGE_LIST(in));
}

/// Plays a challenge in the simulator, even one that a user would have to play by hand.
void TakeOn(Fan& fan, const ListInfo& challenge) {
  using namespace Match;
  ChallengeManager& challenges = ChallengeManager::Inst();
  challenges.playType = challenge._playType() == Challenge::PlayChoice::ActionOnly ? Challenge::ActionType::Action
                                                                                   : Challenge::ActionType::Simulation;
  Fan::Must(OnSend_R_CHALLENGE_MATCHSTART(challenge));
  PacketRead start = fan.Await(PROTOCOL_TYPE::A_CHALLENGE_MATCHSTART);
  Fan::Must(OnRecv_A_CHALLENGE_MATCHSTART(start));
  GameData::OnMatchMode(GameMode::Challenge);
  Fan::BeginSimulated(GameData::matchDataMgr);
  auto half = [] { return Instance::gameMgr->gameInfo.inningType(); };
  Instance::matchSimulator->Start([&, last = half()]() mutable {
    if (std::exchange(last, half()) == last) return void(ChallengeMatchProtocol::OnSend_N_CHALLENGE_MATCH_TURNEND());
    ChallengeMatchProtocol::OnSend_R_CHALLENGE_MATCH_INNINGEND();
    // The simulation goes on only when this request has been answered; the message at the end of a
    // turn is not waited for.
    fan.Settle();
  });
  ChallengeMatchProtocol::OnSend_R_CHALLENGE_MATCHEND();
  // The answer to the end of the match is read while the match still exists; only then is it
  // destroyed.
  fan.Settle();
  Instance::Destroy();
  fan.Used("challenge");
}

void Claim(Fan& fan, const ListInfo& challenge) {
  Fan::Must(OnSend_R_CHALLENGE_REWARD(challenge));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_CHALLENGE_REWARD);
  Fan::Must(OnRecv_A_CHALLENGE_REWARD(in));
}

/// Plays a few challenges a day, until all that the fan can win in this week are won.
void PlayChallenges(Fan& fan) {
  constexpr int kADay = 2;
  LoadChallenges(fan);
  auto open = ChallengeManager::Inst().GetListInfos();
  std::erase_if(open, [](const auto& challenge) { return !challenge->isPossiblePlay(); });
  // With one open challenge only that one is played, and with none the loop does not run.
  for (int i = 0; i < std::min(kADay, Count(open)); ++i) TakeOn(fan, *open[i]);
  // The list is loaded again because the matches have changed it, and rewards are looked for in
  // the whole list, not just among the challenges played today.
  LoadChallenges(fan);
  for (const auto& challenge : ChallengeManager::Inst().GetListInfos()) {
    if (challenge->isPossibleReward()) Claim(fan, *challenge);
  }
}

const Habit kChallenges(Habit::Play, &PlayChallenges);

}  // namespace
