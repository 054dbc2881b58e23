/*
 * Takes a season through its exchange of messages: a step sends a request, waits for its answer,
 * lets the matching parser apply it, and throws through Must if anything fails. Listen directs
 * incoming messages to one inbox, from which Await takes the one it wants, handing those before it
 * to OnUnawaited. Create or Reload brings the season to an open round. From there Step advances it
 * by a round or a stage, and MoveOn opens what comes next.
 */
#include "tests/support/season/SeasonClient.h"

#include "app/frame/Config.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "match/core/DataManager.h"
#include "match/core/GameData.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/loading/GameLoader.h"
#include "match/simulation/MatchSimulator.h"
#include "modes/results/MatchResults.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/allstar/AllStarMessages.h"
#include "modes/season/derby/HRDerbyManager.h"
#include "modes/season/derby/HRDerbyMessages.h"
#include "modes/season/messages/MatchStartMessages.h"
#include "modes/season/messages/PostSeasonMessages.h"
#include "modes/season/messages/RoundMessages.h"
#include "modes/season/messages/SeasonInfoMessages.h"
#include "modes/season/messages/SeasonMatchProtocol.h"
#include "modes/season/messages/SeasonRecordMessages.h"
#include "modes/season/tables/SeasonSpecTBL.h"
#include "net/NetworkManager.h"
#include "user/items/ItemManager.h"

using namespace Net::GProtocol;
using enum PROTOCOL_TYPE;
using enum SeasonSeries;

namespace {

// The default argument is evaluated at the call, so the error names the line of the step that
// failed.
void Must(bool succeeded, std::source_location where = std::source_location::current()) {
  if (!succeeded) throw GameError(Format("the season's step in line {0} has failed", where.line()));
}

// Passes the caller's place on; otherwise each failed result would be reported with the line
// below.
void Must(Net::Result result, std::source_location where = std::source_location::current()) {
  Must(result.isOK(), where);
}

/// Lets a parser read the result of `Await`, which is a temporary.
PacketRead& Body(PacketRead&& in) { return in; }

}  // namespace

// The callback holds `this`, so the client must stay alive and in place while messages can arrive.
// Whatever the inbox still held is dropped untold.
void SeasonClient::Listen() {
  inbox.clear();
  NetworkManager::Inst().CallBackRecv([this](PROTOCOL_TYPE id, PacketRead& in) { inbox.emplace_back(id, in); });
  Config::OnGameMaxInning(GameCommonTBL::GetData(GameCommonData::Season_GamePlay_MaxInning));
}

PacketRead SeasonClient::Await(PROTOCOL_TYPE id) {
  // This condition also does work: it tells the messages ahead of the awaited one, in their order.
  // Awaiting A with X, A, Y in the inbox tells X, returns A and leaves Y for later.
  auto hasCome = [&] {
    while (!inbox.empty() && inbox.front().first != id) TellFirst();
    return !inbox.empty();
  };
  Until(hasCome, NameOf(id));
  PacketRead in = std::move(inbox.front().second);
  inbox.pop_front();
  return in;
}

// The message leaves the inbox before it is told, so OnUnawaited can use the inbox without meeting
// it again.
void SeasonClient::TellFirst() {
  auto [id, in] = std::move(inbox.front());
  inbox.pop_front();
  OnUnawaited(id, in);
}

void SeasonClient::TellUnawaited() {
  while (!inbox.empty()) TellFirst();
}

void SeasonClient::Create(int level) {
  SignIn();
  Listen();
  // Levels count from 1 and this record from 0: level 3 marks entry 2.
  peers.user.Of<StandIn::Seasons>().victories[level - 1] = 1;
  Begin(level);
}

void SeasonClient::LoadLevels() {
  Must(OnSend_R_SEASON_LIST());
  Must(OnRecv_A_SEASON_LIST(Body(Await(A_SEASON_LIST))));
}

void SeasonClient::Begin(int level) {
  Must(OnSend_R_SEASON_START({SeasonSpecTBL::GetData(level)->year, level}));
  Must(OnRecv_A_SEASON_START(Body(Await(A_SEASON_START))));
  OpenRound();
}

void SeasonClient::End() {
  SeasonSeries stage{};
  Must(OnSend_R_SEASON_END());
  Must(OnRecv_A_SEASON_END(Body(Await(A_SEASON_END)), stage));
}

// The user passes through a save and a load, and the season must be invalid after signing in. What
// Reload then shows has thus come from the messages, not from leftovers.
void SeasonClient::Restart() {
  peers.user.Load(peers.user.Save());
  SignIn();
  Must(!season().isValid());
  Reload();
}

// The season's info comes first, because it decides whether the rounds or the bracket are
// requested afterwards.
void SeasonClient::Reload() {
  season().Cleanup();
  Listen();
  Must(OnSend_R_SEASON_INFO());
  Must(OnRecv_A_SEASON_INFO(Body(Await(A_SEASON_INFO))));
  Must(OnSend_R_SEASON_RECORD_I());
  Must(OnRecv_A_SEASON_RECORD_I(Body(Await(A_SEASON_RECORD_I))));
  // One request can bring several answers; the parser returns false until it has read the last.
  // The rounds below work alike.
  Must(OnSend_R_SEASON_RECORD_AI());
  while (!OnRecv_A_SEASON_RECORD_AI(Body(Await(A_SEASON_RECORD_AI)))) continue;
  if (season().isPennantRace()) {
    Must(OnSend_R_SEASON_ROUND());
    while (!OnRecv_A_SEASON_ROUND(Body(Await(A_SEASON_ROUND)))) continue;
  } else {
    LoadBracket();
  }
  OpenRound();
}

void SeasonClient::LoadBracket() {
  Must(OnSend_R_SEASON_POSTSEASON_INFO());
  Must(OnRecv_A_SEASON_POSTSEASON_INFO(Body(Await(A_SEASON_POSTSEASON_INFO))));
}

void SeasonClient::OpenRound() {
  // Without events, both are marked before the round is applied, so that ApplyNextRound already
  // finds the marks.
  if (!holdsEvents) season().SetHRDerby(1), season().SetAllStar(1);
  if (season().seriesType() == PennantRace || season().isPostSeason()) Must(season().ApplyNextRound());
}

void SeasonClient::MoveOn() {
  // Both are read before Reset replaces the current series; the comparisons below need the old
  // one.
  SeasonSeries from = season().seriesType(), to = season().seasonInfo.nextSeriesType;
  season().Reset(to, season().seasonInfo.nextRoundIndex, SeasonMatchStatus::Waiting);
  // The bracket is loaded on entering the postseason. Later, ApplyNextSeries runs only when the
  // series changes, not between rounds of the same one.
  if (from == PennantResult && to == PostSeason_C) LoadBracket();
  if (IsPostSeasonSeries(from) && IsPostSeasonSeries(to) && from != to) Must(season().ApplyNextSeries(to));
  OpenRound();
}

void SeasonClient::StartGame(Match::PlayType type, bool isQuick) {
  season().settings.ApplyPlayType(type, Match::PlayPart::All, isQuick);
  // The teams have to be applied before the request below reads their IDs from `matchDataMgr`.
  Must(season().isPlayAllStar() ? season().ApplyAllStarTeams() : season().ApplyMatchStart());
  const Match::DataManager& setUp = *season().matchDataMgr;
  Season::MatchStartRequest request{setUp.homeTeamID(), setUp.awayTeamID(), season().settings.playRoster(), type};
  // A quick game requires a ticket among the items, as the result is used unchecked. Step looks
  // for one before it asks for a quick game.
  if (isQuick) request.uItemID = ItemManager::Inst().GetItemByEffCategory(ITEM_EFFECT_CATEGORY::QuickTicket)->nUniqueID;
  // The all-star game is tested first because it also counts as part of the pennant race, as the
  // nesting in SendRound shows.
  if (season().isPlayAllStar()) {
    Must(OnSend_R_SEASON_ALLSTAR_START(request));
    Must(OnRecv_A_SEASON_ALLSTAR_START(Body(Await(A_SEASON_ALLSTAR_START))));
  } else if (season().isPennantRace()) {
    Must(OnSend_R_SEASON_MATCHSTART(request));
    Must(OnRecv_A_SEASON_MATCHSTART(Body(Await(A_SEASON_MATCHSTART))));
  } else {
    Must(OnSend_R_SEASON_POSTSEASON_MATCHSTART(request));
    Must(OnRecv_A_SEASON_POSTSEASON_MATCHSTART(Body(Await(A_SEASON_POSTSEASON_MATCHSTART))));
  }
  season().OnMatchStatus(SeasonMatchStatus::Playing);
  GameData::OnMatchMode(Match::GameMode::Season);
}

bool SeasonClient::ResumeGame() {
  Must(OnSend_R_SEASON_ONGAME_LOAD());
  Net::Result result = OnRecv_A_SEASON_ONGAME_LOAD(Body(Await(A_SEASON_ONGAME_LOAD)));
  // A game that has already ended is a regular answer, reported as false; any other failure
  // throws. Step accepts only true.
  if (result == kGameHasEnded) return false;
  Must(result);
  GameData::OnMatchMode(Match::GameMode::Season);
  season().matchDataMgr->moduleType = Season::Utility::GetModuleType(season().matchDataMgr->playType);
  return true;
}

void SeasonClient::BeginSimulated(const Ptr<Match::DataManager>& setUp) {
  using namespace Match;
  Must(Instance::Initialize(setUp, nullptr, true) && Instance::Loading());
  // Saved progress can be applied only now, since it needs the loaded match. Without a loader the
  // game starts from the beginning.
  if (Ptr<GameLoader> loader = setUp->gameLoader) Must(loader->ApplyMatchGame(*Instance::gameMgr, true));
}

void SeasonClient::PlayQuickly() {
  using namespace Match;
  BeginSimulated(season().matchDataMgr);
  Instance::matchSimulator->Start();
  Instance::gameMgr->gameKeeper->ResetSimul();
  // The last turn is reported while the match still exists; Destroy has to come after it.
  Must(SeasonMatchProtocol::OnSend_N_SEASON_INGAME_TURNEND());
  Instance::Destroy();
}

// Sends the end of the round without reading the answer, which is left to FinishRound or the
// caller.
void SeasonClient::SendRound(bool withLines) {
  // Taken once, so that the round's finish and the message agree on whether the user played.
  bool hasPlayed = static_cast<bool>(season().GetUserMatchPlay());
  Must(season().ApplyRoundFinish(hasPlayed, false));
  if (!season().isPennantRace()) return Must(OnSend_R_SEASON_POSTSEASON_MATCHEND());
  if (season().isPlayAllStar()) return Must(OnSend_R_SEASON_ALLSTAR_END());
  // A pennant round without a game of the user's is reported as a break.
  Must(hasPlayed ? OnSend_R_SEASON_MATCHEND() : OnSend_R_SEASON_BREAKTIME());
  if (!withLines) return;
  for (int league : {1, 2}) OnSend_N_SEASON_MATCHEND(league);
}

void SeasonClient::FinishRound() {
  SendRound();
  Net::SeasonMatchResult result;
  // These cases must match those of SendRound, or Await would wait for an answer to a request that
  // was not sent.
  if (!season().isPennantRace()) {
    Must(OnRecv_A_SEASON_POSTSEASON_MATCHEND(Body(Await(A_SEASON_POSTSEASON_MATCHEND)), result));
  } else if (season().isPlayAllStar()) {
    Must(OnRecv_A_SEASON_ALLSTAR_END(Body(Await(A_SEASON_ALLSTAR_END)), result));
  } else if (season().GetUserMatchPlay()) {
    Must(OnRecv_A_SEASON_MATCHEND(Body(Await(A_SEASON_MATCHEND)), result));
  } else {
    Must(OnRecv_A_SEASON_BREAKTIME(Body(Await(A_SEASON_BREAKTIME))));
  }
  // The result is applied before MoveOn reads which series and round come next.
  Must(season().ApplyRoundResult());
  MoveOn();
}

void SeasonClient::PlayOutStage() {
  SeasonSeries stage = season().seriesType();
  int first = season().seasonInfo.roundIndex();
  // Plays rounds without the user until the series is decided, then reports them in one message
  // that names the first. Starting at round 3 and ending with 5, it plays three rounds and sends
  // 3. If the series is already decided, only the message goes out.
  for (int round = first; !season().postSeason.IsSeriesEnding(stage); ++round) {
    season().Reset(stage, round, SeasonMatchStatus::Waiting);
    Must(season().ApplyNextRound() && season().ApplyRoundFinish(false, true) && season().ApplyRoundResult());
  }
  Must(OnSend_R_SEASON_POSTSEASON_SIMULATION(stage, first));
  Must(OnRecv_A_SEASON_POSTSEASON_SIMULATION(Body(Await(A_SEASON_POSTSEASON_SIMULATION))));
}

// Each call plays one round of the derby or, if it is ending, plays it out and clears it. The
// first call also loads the derby and, if the answer is kDerbyIsPicked, starts it.
void SeasonClient::AdvanceDerby() {
  if (!season().events.hrDerbyMgr) {
    Must(OnSend_R_SEASON_HRDERBY_INFO());
    if (OnRecv_A_SEASON_HRDERBY_INFO(Body(Await(A_SEASON_HRDERBY_INFO))) == kDerbyIsPicked) {
      Must(OnSend_R_SEASON_HRDERBY_START());
      Must(OnRecv_A_SEASON_HRDERBY_START(Body(Await(A_SEASON_HRDERBY_START))));
    }
  }
  Season::HRDerbyManager& derby = *season().events.hrDerbyMgr;
  if (derby.info.isEnding()) {
    derby.PlayOut(season().seasonLevel());
    // The derby must have eight players and a winner of its last round before its end is sent.
    Must(Count(derby.players.players) == 8 && derby.rounds.GetRoundWinner(derby.kRounds, 1));
    std::vector<ItemUnit> items;
    Must(OnSend_R_SEASON_HRDERBY_END());
    Must(OnRecv_A_SEASON_HRDERBY_END(Body(Await(A_SEASON_HRDERBY_END)), items));
    return season().ClearHomerunDerby();
  }
  Must(OnSend_R_SEASON_HRDERBY_MATCHSTART());
  Must(OnRecv_A_SEASON_HRDERBY_MATCHSTART(Body(Await(A_SEASON_HRDERBY_MATCHSTART))));
  for (const auto& round : derby.GetPlayRounds(false)) Must(derby.Simulate(season().seasonLevel(), *round));
  Ptr<Match::HRDerbyRound> own = derby.GetUserPlayRound();
  // Both sides of the user's round are reported, home first, before the round is finished.
  for (const auto& side : {own->homePlayer, own->awayPlayer})
    Must(OnSend_N_SEASON_HRDERBY_HITRESULT(side == own->homePlayer, 1, 1, side->maxDistance, side->totalCount));
  Must(derby.ApplyRoundFinish());
  Must(OnSend_R_SEASON_HRDERBY_MATCHEND());
  Must(OnRecv_A_SEASON_HRDERBY_MATCHEND(Body(Await(A_SEASON_HRDERBY_MATCHEND))));
}

void SeasonClient::Step() {
  // The order of the cases matters: the derby goes before the rewards and games, and a stage is
  // simulated only if nothing else applies. The derby and FinishRound return at once, the latter
  // because it calls MoveOn itself; a second call would skip a round.
  if (season().isPlayHRDerby()) return AdvanceDerby();
  if (season().seriesType() == PennantResult) {
    Must(OnSend_R_SEASON_REWARD());
    Must(OnRecv_A_SEASON_REWARD(Body(Await(A_SEASON_REWARD))));
  } else if (season().seriesType() == SeriesResult) {
    Must(OnSend_R_SEASON_POSTSEASON_REWARD());
    Must(OnRecv_A_SEASON_POSTSEASON_REWARD(Body(Await(A_SEASON_POSTSEASON_REWARD))));
  } else if (season().isPlayAllStar() || season().GetUserMatchPlay()) {
    bool hasTicket = ItemManager::Inst().GetItemByEffCategory(ITEM_EFFECT_CATEGORY::QuickTicket) != nullptr;
    // A waiting game is started, and one already under way is loaded again; PlayQuickly then takes
    // either to its end.
    season().seasonInfo.isMatchWaiting() ? StartGame(Match::PlayType::Relay, hasTicket) : Must(ResumeGame());
    PlayQuickly();
    return FinishRound();
  } else if (season().isPennantRace()) {
    return FinishRound();
  } else {
    PlayOutStage();
  }
  MoveOn();
}
