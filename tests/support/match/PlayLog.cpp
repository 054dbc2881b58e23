#include "tests/support/match/PlayLog.h"

#include "match/core/GameSituation.h"
#include "match/core/Team.h"
#include "match/fielding/Shorthand.h"
#include "match/modules/PlayScorer.h"
#include "match/running/Running.h"
#include "tests/support/match/ScoreBook.h"

using namespace Fielding;
using Match::StateType;
using Running::RoleAt;

namespace {

constexpr std::array kRunnerNames{"B", "1", "2", "3"};
/// In metres: a fielder this close to a base counts as standing on it.
constexpr float kOnBase = 2;

std::string NameOfBase(Base base) {
  return base == Base::BaseH ? "home" : IsRealBase(base) ? Format("{0}b", ToInt(base)) : NameOf(base);
}

std::string Situation() {
  return Format("{0}{1} {2}:{3} {4} out {5} {6}-{7}", Info().inningType() == Match::InningType::Top ? "top" : "bot",
                Info().inning(), Info().awayScore(), Info().homeScore(), Info().outCount, ScoreBook::Bases(),
                Info().ballCount, Info().strikeCount);
}

std::string NameOfBattedBall() {
  constexpr float kLowestLineDrive = 10, kLowestFly = 25;
  const char* kind = Info().swing.swingType == SwingType::BuntSwing ? "bunt"
                     : Info().ball.LHValue < kLowestLineDrive       ? "ground"
                     : Info().ball.LHValue < kLowestFly             ? "line"
                                                                    : "fly";
  return Format("{0}{1} {2:0}m/s up{3:0} right{4:0}", Info().isFoul ? "foul " : "", kind,
                PhysicsUtil::ConvertForce(Info().ball.hitForce) / PhysicsUtil::cfBallMass, Info().ball.LHValue,
                Info().ball.LRValue);
}

std::string Place(const DefenseAI& fielder) {
  bool isOnBase = IsRealBase(fielder.task().ActionBase) &&
                  GroundDistance(fielder.FootPosition(), BasePos(fielder.task().ActionBase)) < kOnBase;
  return isOnBase ? NameOfBase(fielder.task().ActionBase) : Format("{0:0}m", DistanceFromHome(fielder.FootPosition()));
}

}  // namespace

PlayLog::PlayLog(std::ostream& out) : out(out) {
  Object* fan = Game().ballMgr.ballObject.get();
  auto read = [this](auto caption) {
    if (isOpen) Note(Format("\"{0}\"", caption));
  };
  Game().gameInterface.AttachDelegate(Match::UIEvent::OnTurnResult, fan,
                                      [read](Match::TurnResult call, const Ref<Match::Player>&) { read(call); });
  Game().gameInterface.AttachDelegate(Match::UIEvent::OnPlayNamed, fan, read);
}

PlayLog::~PlayLog() {
  out << "Seconds:";
  for (auto [state, spent] : seconds) out << Format(" {0} {1:0}", state, spent);
  out << '\n';
}

void PlayLog::Watch(float frameLength) {
  StateType state = Game().GetGameState();
  seconds.Set(state, seconds.Get(state) + frameLength);
  bool isInPlay = IsAnyOf(state, StateType::Hit, StateType::Control, StateType::Hold);
  if (std::exchange(lastState, state) != state) {
    if (state == StateType::ChangePlayer) TellChanges();
    if (state == StateType::TurnEnd && isOpen) Close();
    if (isInPlay && !isOpen) Open();
  }
  if (!isInPlay) return;
  WatchBall();
  WatchRunners();
}

void PlayLog::TellChanges() {
  for (const Match::Team* team : {Game().attackTeam.get(), Game().defenseTeam.get()}) {
    for (auto& change : team->changeList) out << Situation() << " new " << NameOf(change.inPlayer->playerRole) << '\n';
  }
}

void PlayLog::Open() {
  isOpen = wasHeld = true;
  outsBefore = Info().outCount;
  entriesBefore = Game().gameSituation.count();
  runsBefore = Info().awayScore() + Info().homeScore();
  line = Format("{0} {1}", Situation(),
                Info().isHit                                    ? NameOfBattedBall()
                : Info().pitch.holdBase != Match::BaseType::Max ? "pick-off"
                                                                : "steal");
  for (int slot = 0; slot < Count(runners); ++slot) {
    runners[slot].reset();
    if (Fielding::runners().GetRunner(RoleAt(slot))) runners[slot] = Runner{.base = slot};
  }
}

void PlayLog::Close() {
  isOpen = false;
  out << Format("{0}; {1:0.0} end: {2} {3} out {4} in, booked as", line, Game().defenseAIMgr.clock().CurTime,
                Info().hitResult, Info().outCount - outsBefore, Info().awayScore() + Info().homeScore() - runsBefore);
  for (int entry = entriesBefore; entry < Game().gameSituation.count(); ++entry) {
    out << ' ' << NameOf(Game().gameSituation[entry]->situation);
  }
  out << '\n';
}

void PlayLog::Note(const std::string& event) {
  line += Format("; {0:0.0} {1}", Game().defenseAIMgr.clock().CurTime, event);
}

void PlayLog::WatchBall() {
  const DefenseAIManager& planner = Game().defenseAIMgr;
  const bool isHeld = Game().ballMgr.ballType == BallType::CatchBall;
  if (std::exchange(wasHeld, isHeld) == isHeld) return;
  if (Ref<DefenseAI> holder = planner.holder(); isHeld && holder) {
    Note(Format("[{0}@{1}]{2}", ToInt(holder->role()), Place(*holder),
                planner.play().catchError.FumblePlay ? " after a fumble"
                : planner.play().catchError.MufPlay  ? " after a muff"
                                                     : ""));
  }
  Ref<DefenseAI> receiver = planner.GetDefensePlayer(planner.play().ThrowTargetPlayer);
  if (Game().ballMgr.ballType != BallType::ThrowBall || !receiver) return;
  const Base base = receiver->task().ActionBase;
  Note(Format("{0}->{1} {2}{3}{4}", ToInt(planner.play().ThrowPlayer), ToInt(receiver->role()), NameOfBase(base),
              planner.play().CurrentThrowError != THROW_ERROR_TYPE::None ? " wild" : "",
              IsRealBase(base) && !planner.GetBaseAheadRunner(base, true) ? " for nobody" : ""));
}

void PlayLog::WatchRunners() {
  for (int slot = 0; slot < Count(runners); ++slot) {
    Ref<PlayerAIAttack> runner = Fielding::runners().GetRunner(RoleAt(slot));
    if (!runner || !runners[slot]) continue;
    Runner& seen = *runners[slot];
    const char* name = kRunnerNames[slot];
    if (runner->play().isOut && !std::exchange(seen.isOut, true)) Note(Format("{0} OUT", name));
    if (runner->play().isScore && !std::exchange(seen.isHome, true)) Note(Format("{0} SCORES", name));
    if (std::exchange(seen.base, runner->play().currentBase) != runner->play().currentBase && !seen.isOut &&
        seen.base < kHomeBase) {
      Note(Format("{0} on {1}", name, seen.base));
    }
  }
}
