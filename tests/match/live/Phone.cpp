/*
 * Runs a complete client in a process of its own, so that phones do not share the client's global
 * state. The test sends one byte per order over a socket pair, and the child returns the same byte
 * when it is done, which keeps the frames in step. What the test may see comes back through a
 * shared Sight. In the child, Client joins the server, loads the match when it is called in, and
 * from then on plays, acts and reports in each frame.
 */
#include "tests/match/live/Phone.h"

#include <signal.h>
#include <sys/mman.h>
#include <sys/socket.h>
#include <sys/wait.h>
#include <unistd.h>

#include <thread>

#include "engine/scene/World.h"
#include "engine/ui/Input.h"
#include "match/actors/PlayerManager.h"
#include "match/core/DataManager.h"
#include "match/core/GameResult.h"
#include "match/core/GameSituation.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/modules/RelayPlayModule.h"
#include "match/running/AttackAIManager.h"
#include "modes/play/GamePlaySceneProtocol.h"
#include "modes/results/MatchResults.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/messages/JoinMessages.h"
#include "modes/versus/messages/ResultMessages.h"
#include "tests/support/Wire.h"
#include "tests/support/match/PlayedGame.h"
#include "tests/support/match/RecklessUser.h"

using namespace Match;
using namespace Net::GProtocol;

namespace {

constexpr char kPlay = 'p', kDescribe = 'd';

/// Does what the versus scene and the match scene do in a live match.
class Client : public Tracked {
 public:
  Client(const Phone::Setup& setup, Phone::Sight& sight) : setup(setup), sight(sight) {
    versus.Initialize();
    versus.SetMatchInfo(setup.matchID, "127.0.0.1", setup.port);
    for (VersusInfo& mode : versus.vsModeInfo) mode.setInfo.inningType = setup.innings;
    wire.net.CallBackRecvAx({this, &Client::Hear});
    // The callback reads the member copy of the setup, since the constructor's parameter is not
    // captured.
    wire.net.ConnectedToServer(versus.matchNetIP, setup.port,
                               {this, [this](auto) { OnSend_R_USER_JOIN(this->setup.accountID, "1", 0, 0); }},
                               SERVER_TYPE::ASERVER);
    while (!wire.net.IsConnected(SERVER_TYPE::ASERVER)) {
      // A failed connection ends the process, which the test notices as a closed line.
      if (wire.net.frameUpdate(Time::real)) _exit(1);
      std::this_thread::yield();
    }
  }

  void Frame() {
    // Hear only sets the flag. Loading waits for the start of a frame, so the match is not created
    // inside a message handler.
    if (std::exchange(isCalledIn, false)) Load();
    if (!game) return World::Inst().Advance(Phone::kFrame), World::Inst().EndFrame();
    game->Frame();
    Act();
    Look();
  }

  // Longer text is cut to leave room for the closing zero.
  void Write(const std::string& text) { sight.trouble[text.copy(sight.trouble, sizeof sight.trouble - 1)] = 0; }

 private:
  void Hear(PROTOCOL_TYPE_AX id, PacketRead& in) {
    using enum PROTOCOL_TYPE_AX;
    // The result is taken here even while a match is loaded, and so does not reach the scene's
    // protocol.
    if (id == E_MATCH_GAME_RESULT) return TakeResult(in);
    if (game) return sceneProtocol.OnRecvMessageAx(id, in);
    if (id == A_USER_JOIN) {
      if (!OnRecv_A_USER_JOIN(in).isOK()) return Write("refused");
      // Before the match, the client reports its buff items and is called in by a later status. If
      // the match has already begun, it loads at once, which is how a phone comes back.
      versus.isBeforeMatch() ? void(OnSend_N_MATCH_BUFFITEM()) : void(isCalledIn = true);
    }
    if (MatchStatus status; id == E_MATCH_STATUS && OnRecv_E_MATCH_STATUS(in, status).isOK()) isCalledIn = true;
  }

  void Load() {
    game.emplace(versus.matchDataMgr, setup.seed).frameLength = Phone::kFrame;
    user.emplace(game->match(), setup.seed);
  }

  void Act() {
    GameManager& match = game->match();
    // Sent only until matchStatus itself reads Exit.
    if (match.GetGameState() == StateType::GameExit && versus.matchStatus != MatchStatus::Exit) {
      OnSend_N_MATCH_STATUS(MatchStatus::Exit);
    }
    if (match.isAIGame()) return RelayPlayModule::OnEffectCompleteTurnEnd();
    if (!setup.hasUser) return;
    if (Input::touches().empty()) Input::PointerDown(0, {0, 0});
    user->Act();
  }

  void Look() {
    const GameManager& match = game->match();
    const GameInfo& info = match.gameInfo;
    // Comparing with the state of the last frame counts a play once, on entering TurnEnd, however
    // many frames that state lasts.
    StateType before = std::exchange(sight.state, match.GetGameState());
    if (sight.state == StateType::TurnEnd && before != sight.state) {
      ++sight.playsSeen;
      sight.outsSeen = info.outCount;
      // runsInPlay is updated further down, so this is still the number from the frame before the
      // turn ended.
      sight.runsSeen = runsInPlay;
    }
    runsInPlay = match.playerMgr.runnerMgr->GetScoreRunner();
    sight.module = match.curModuleType();
    // A whole new Standing also clears the runners, so the loop below fills in only the bases that
    // are taken.
    sight.now = {info.inning(),
                 ToInt(info.inningType()),
                 info.awayScore(),
                 info.homeScore(),
                 info.outCount,
                 info.ballCount,
                 info.strikeCount,
                 match.attackTeam->curBatter()->playerID(),
                 match.defenseTeam->pitcher()->playerID()};
    for (int base = 0; base < Count(kRunnerRoles); ++base) {
      if (Ref<Player> runner = match.playerMgr.GetPlayer(kRunnerRoles[base]))
        sight.now.runners[base] = runner->playerID();
    }
    sight.now.playByPlay = match.gameSituation.count();
    if (!game->log.errors.empty()) Write(game->log.errors.front());
    if (!wire.actions.calls.empty()) Write(wire.actions.calls.front());
  }

  void TakeResult(PacketRead& in) {
    Net::VersusMatchResult told;
    OnRecv_E_MATCH_GAME_RESULT(in, told);
    // The score is read from the client's own match data, while the outcome and the points come
    // from the message.
    const GameScore& score = *versus.matchDataMgr->gameResult->gameScore;
    sight.hasResult = true;
    sight.result = told.result;
    sight.awayRuns = score.awayScore;
    sight.homeRuns = score.homeScore;
    sight.awayHits = score.awayRecord.hits;
    sight.homeHits = score.homeRecord.hits;
    sight.points = told.vsInfo->nowRankPoint();
  }

  const Phone::Setup setup;
  Phone::Sight& sight;
  Wire wire;
  VersusManager& versus = VersusManager::Inst();
  GamePlaySceneProtocol sceneProtocol;
  std::optional<PlayedGame> game;
  // Refers to the match inside game. Being declared after it, it is destroyed first.
  std::optional<RecklessUser> user;
  bool isCalledIn = false;
  int runsInPlay = 0;
};

[[noreturn]] void RunClient(const Phone::Setup& setup, Phone::Sight& sight, int line) {
  // This process is a copy of the test's, and has copies of its sockets, too. Close them: while they are open, no phone
  // notices that the server or the test has closed its own.
  close_range(STDERR_FILENO + 1, line - 1, 0);
  // Together the two calls spare only the standard streams and the line. If the line is 5, the
  // first closes 3 and 4, and this one closes 6 and up.
  close_range(line + 1, ~0u, 0);
  Log::Capture quiet;
  Random::Seed(setup.seed);
  Time::game = Time::real = 0;
  Client client(setup, sight);
  // Sent without an order, to tell the waiting constructor in the test that the client is
  // connected.
  send(line, &kPlay, 1, MSG_NOSIGNAL);
  // The loop ends when the test closes its end or dies, so no phone outlives the test for long.
  for (char order; read(line, &order, 1) == 1;) {
    try {
      order == kPlay ? client.Frame() : client.Write(Instance::gameMgr ? PlayedGame::Describe() : "not loaded");
    } catch (const std::exception& error) {
      // An error is kept for the test to read, and the order is still answered, so the test does
      // not hang.
      client.Write(error.what());
    }
    send(line, &order, 1, MSG_NOSIGNAL);
  }
  // Leaves without running the exit handlers and static destructors copied from the test.
  _exit(0);
}

}  // namespace

std::ostream& operator<<(std::ostream& out, const Phone::Standing& it) {
  return out << Format("inning {0}/{1}, {2}:{3}, {4} out, {5}-{6}, {7} against {8}, on base {9} {10} {11}, {12} told",
                       it.inning, it.half, it.away, it.home, it.outs, it.balls, it.strikes, it.batter, it.pitcher,
                       it.runners[0], it.runners[1], it.runners[2], it.playByPlay);
}

// The memory has to be mapped as shared before the fork, or the child would fill a copy that the
// test never sees.
Phone::Phone(const Setup& setup)
    : sight_(static_cast<Sight*>(
          mmap(nullptr, sizeof(Sight), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0))) {
  int ends[2];
  socketpair(AF_UNIX, SOCK_STREAM, 0, ends);
  process_ = fork();
  if (process_ < 0) throw GameError("no process for the phone");
  if (process_ == 0) RunClient(setup, *sight_, ends[1]);
  // While the test itself held the child's end open, reading would not fail after a crash.
  close(ends[1]);
  line_ = ends[0];
  // The server serves the phones in the order in which they connect, so each has to connect before the next one starts.
  EndFrame();
}

Phone::~Phone() {
  kill(process_, SIGKILL);
  waitpid(process_, nullptr, 0);
  close(line_);
  munmap(sight_, sizeof(Sight));
}

// Returns without waiting, so several phones can work on the same frame at once. Each call needs
// an EndFrame before the next order. The flag makes a dead phone show up there as an exception and
// not end the test with a signal.
void Phone::BeginFrame() { send(line_, &kPlay, 1, MSG_NOSIGNAL); }

void Phone::EndFrame() {
  if (char done; read(line_, &done, 1) != 1) throw GameError("the phone has crashed");
}

// The description travels in the same buffer as the trouble, so the old text is saved first and
// put back afterwards. It must not be called between BeginFrame and EndFrame, because it would
// take the frame's answer for its own.
std::string Phone::Describe() {
  std::string trouble = sight_->trouble;
  send(line_, &kDescribe, 1, MSG_NOSIGNAL);
  EndFrame();
  std::string text = Format("{0}\n{1}", trouble, std::string(sight_->trouble));
  sight_->trouble[trouble.copy(sight_->trouble, trouble.size())] = 0;
  return text;
}
