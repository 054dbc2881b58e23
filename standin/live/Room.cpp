// The seats of a match between two users, and its course from phase to phase. A turn is one pitch or pick-off throw,
// and all that follows from it.
#include "standin/live/Room.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "match/core/GameInterface.h"
#include "standin/Peers.h"
#include "standin/live/Reports.h"
#include "standin/versus/VersusLobby.h"

namespace StandIn {
namespace {

using namespace Match;
using enum PROTOCOL_TYPE_AX;
using Phase = Room::Phase;

// In seconds. A phone that holds up a phase for `kLongestPhase`, or loading for `kLongestLoad`, is dropped. Once one
// phone has finished a phase, the other has `kGrace` left to do so. A match that both have left is kept for `kKept`.
// Every `kProbeEvery`, a phone gets a probe, a message that it only has to return.
constexpr double kLongestPhase = 25, kLongestLoad = 120, kGrace = 20, kKept = 600, kProbeEvery = 5;

double TimeFor(Phase phase) {
  if (phase == Phase::Pause) return GameCommonTBL::GetData(GameCommonData::PVPSubstituteLimitTime) + kGrace;
  if (phase == Phase::Simulation || phase == Phase::Over) return kKept;
  return phase == Phase::Loading ? kLongestLoad : kLongestPhase;
}

/// What a phone may report when it has finished the phase. After a foul, a pick-off throw or the winning run it goes
/// straight on to the end of the turn, and reports that.
std::vector<MatchStatus> CompletionsOf(Phase phase) {
  using enum MatchStatus;
  static const std::map<Phase, std::vector<MatchStatus>> kCompletions{
      {Phase::Loading, {Ready}},
      {Phase::Start, {Start}},
      {Phase::Intro, {IntroComplete}},
      {Phase::Admission, {BatterAdmissionComplete}},
      {Phase::InPlay, {InPlayEnd, ScoreComplete, TurnEndComplete}},
      {Phase::Score, {ScoreComplete, TurnEndComplete}},
      {Phase::TurnEnd, {TurnEndComplete}},
      {Phase::InningChange, {ChangeInningComplete}},
      {Phase::Changing, {ChangePlayerComplete}},
  };
  return kCompletions.contains(phase) ? kCompletions.at(phase) : std::vector<MatchStatus>();
}

MatchTeam TeamOf(const Peers& peers, const Entrant& entrant) {
  return MatchTeam::OfUser(peers.users.all().at(entrant.userKey), entrant.rosterNo, true, entrant.starter);
}

}  // namespace

Room::Room(Peers& peers, uint32_t id, const Fixture& fixture)
    : id(id),
      fixture(fixture),
      book(fixture.rules, TeamOf(peers, fixture.away), TeamOf(peers, fixture.home)),
      peers_(peers),
      nextProbe_(peers.now()),
      openedAt_(peers.now()) {
  for (Seat& each : seats_) each.pausesLeft = GameCommonTBL::GetData(GameCommonData::PVPSubstitueLimitCount);
  Enter(Phase::Joining);
}

bool Room::Awaits(int userKey) const {
  return phase_ != Phase::Over && std::ranges::any_of(seats_, [&](const Seat& each) {
           const Entrant& entrant = fixture.of(each.side);
           return entrant.userKey == userKey && !entrant.isComputer && !each.hasGivenUp &&
                  (phase_ == Phase::Joining || each.hasEntered);
         });
}

Session* Room::SessionOf(const Seat& of) const {
  Session* session = of.stage == Seat::Away ? nullptr : peers_.live.SessionOf(fixture.of(of.side).userKey);
  return session && session->gameToken == of.token ? session : nullptr;
}

void Room::SendBody(const Seat& to, PROTOCOL_TYPE_AX message, std::span<const uint8_t> body) {
  if (Session* session = SessionOf(to)) session->SendBody(message, body);
}

Room::Seat* Room::RunnerOf(Side side) {
  for (Side plays : {side, Other(side)}) {
    if (seat(plays).status == Status::Play) return &seat(plays);
  }
  for (Side watches : {Side::Home, Side::Away}) {
    if (seat(watches).isActive()) return &seat(watches);
  }
  return nullptr;
}

bool Room::IsAsked(const Seat& one) {
  if (phase_ <= Phase::Start) return one.stage != Seat::Away && (phase_ == Phase::Loading || one.isActive());
  return RunnerOf(one.side) == &one;
}

void Room::Join(Session& session) {
  Seat& his = seat(fixture.away.userKey == session.userKey ? Side::Away : Side::Home);
  his.stage = Seat::Joined;
  his.token = session.gameToken;
  his.isPaused = false;
  his.changesTold = {};
  his.catchesUpWith.reset();
  his.runsOnWith.reset();
  SetStatus(his, Status::Disconnect);
  MatchStatus status = phase_ == Phase::Joining ? MatchStatus::Init : MatchStatus::Wait;
  session.SendBody(A_USER_JOIN, JoinAnswer(peers_, *this, his.side, status));
  Advance();
}

void Room::GiveUp(int userKey) {
  Seat& his = seat(fixture.away.userKey == userKey ? Side::Away : Side::Home);
  his.hasGivenUp = true;
  Drop(his);
  Advance();
}

void Room::Drop(Seat& one) {
  if (Session* session = SessionOf(one)) session->Close();
  one.stage = Seat::Away;
  one.isPaused = false;
  SetStatus(one, Status::Disconnect);
  RestartClock();
}

void Room::SetStatus(Seat& one, Status status) {
  bool isNews = std::exchange(one.status, status) != status;
  if (!isNews || phase_ < Phase::Start || phase_ == Phase::Over) return;
  AnnounceStatuses();
  // Asks for the pitch again. While the status changed, each phone may have left the pitch to the other.
  if (phase_ == Phase::Pitch) NextPitch();
}

Msg::PlayerStatuses Room::Statuses() const {
  return {fixture.home.userKey, statusOf(Side::Home), fixture.away.userKey, statusOf(Side::Away)};
}

void Room::AnnounceStatuses() { SendAll(E_PLAYER_STATUS, Msg::Written(Statuses())); }

void Room::SendInfo(Seat& to, MatchStatus status) {
  Msg::MatchInfo info = book.Info();
  info.kind = isPlayedAlone() ? info.kSimulated : 0;
  info.matchStatus = status;
  info.homePauses = seat(Side::Home).pausesLeft;
  info.awayPauses = seat(Side::Away).pausesLeft;
  // The phone carries out every player change that it is sent, so it must get each only once.
  for (int side = 0; auto* changes : {&info.awayChanges, &info.homeChanges}) {
    changes->erase(changes->begin(), changes->begin() + std::exchange(to.changesTold[side++], Count(*changes)));
  }
  Send(to, E_MATCH_INFO, Msg::Written(info));
}

void Room::LetWait(Seat& to) {
  SendInfo(to, MatchStatus::Wait);
  Msg::PlayerStatuses statuses = Statuses();
  (to.side == Side::Home ? statuses.home : statuses.away) = Status::Wait;
  Send(to, E_PLAYER_STATUS, Msg::Written(statuses));
}

void Room::GiveState(Seat& to, MatchStatus status) {
  to.stage = Seat::Seated;
  SendInfo(to, status);
  if (book.playByPlay.count() > 0) {
    Send(to, E_MATCH_SITUATION,
         [&](PacketWriter& out) { WriteSituations(out, book.playByPlay.lstInfo, SituationForm::Numbered); });
  }
  // If both phones simulated a friendly match, they would show two different games. So one phone simulates it, and both
  // users only watch.
  if (fixture.rules.isSimulation() && !isPlayedAlone()) Send(to, E_BM_USER_OUT, GameInterface::kWatchOnly, 0);
}

bool Room::needsAttention() const {
  auto isLost = [&](const Seat& each) { return each.stage != Seat::Away && !SessionOf(each); };
  return std::ranges::any_of(seats_, isLost) || peers_.now() >= std::min(deadline_, nextProbe_);
}

void Room::Attend() {
  for (Seat& each : seats_) {
    if (each.stage != Seat::Away && !SessionOf(each)) Drop(each);
  }
  if (peers_.now() >= nextProbe_) Probe();
  if (peers_.now() >= deadline_) OnOverdue();
  Advance();
}

bool Room::isDeserted() const { return phase_ != Phase::Joining && std::ranges::none_of(seats_, &Seat::stage); }
bool Room::isDone() const { return phase_ == Phase::Over && isDeserted(); }

void Room::Probe() {
  nextProbe_ = peers_.now() + TimeSpan::FromSeconds(kProbeEvery);
  for (const Seat& each : seats_) {
    if (each.isActive() && phase_ != Phase::Over) Probe(each);
  }
}

uint32_t Room::Probe(const Seat& one) {
  Send(one, E_MATCH_LATENCY, Stamp(), one.latency);
  return Stamp();
}

uint32_t Room::Stamp() const { return static_cast<uint32_t>((peers_.now() - openedAt_).totalSeconds() * 1000); }

void Room::OnOverdue() {
  bool hasAnswer = std::ranges::any_of(seats_, [&](const Seat& each) { return IsAsked(each) && HasReported(each); });
  if (phase_ == Phase::Pause || (hasAnswer && phase_ > Phase::Start)) return LeavePhase();
  if (isDeserted() && phase_ < Phase::Over) return Finish();

  for (Seat& each : seats_) {
    if (each.stage == Seat::Away || !HoldsUp(each)) continue;
    Drop(each);
    if (phase_ > Phase::Readmission) break;
  }
  RestartClock();
  if (phase_ == Phase::Joining) BeginLoading();
}

bool Room::HoldsUp(const Seat& one) {
  switch (phase_) {
    case Phase::Joining:
      return one.stage != Seat::Counted;
    case Phase::Loading:
    case Phase::Start:
      return !HasReported(one);
    case Phase::Readmission:
      return !one.isActive();
    case Phase::Simulation:
      return false;
    case Phase::Over:
      return true;
    default:
      bool awaitsBatter = phase_ == Phase::Steals || (phase_ == Phase::InPlay && !turn_.isCalled);
      return RunnerOf(awaitsBatter ? book.battingSide() : Other(book.battingSide())) == &one;
  }
}

void Room::Enter(Phase phase) {
  phase_ = phase;
  RestartClock();
  for (Seat& each : seats_) {
    if (phase != Phase::TurnEnd) each.reported.clear();
    each.lastNotice = {};
  }
}

void Room::RestartClock() { deadline_ = peers_.now() + TimeSpan::FromSeconds(isDeserted() ? kKept : TimeFor(phase_)); }

void Room::NoteProgress() {
  if (std::ranges::none_of(seats_, [&](const Seat& each) { return HasReported(each); })) RestartClock();
}

bool Room::HasReported(const Seat& one) const {
  return std::ranges::any_of(CompletionsOf(phase_), [&](MatchStatus status) { return one.reported.contains(status); });
}

bool Room::OnMatchStatus(Seat& from, MatchStatus status) {
  if (status == MatchStatus::Exit) {
    if (phase_ == Phase::Simulation) Finish();
    if (from.result.empty()) return false;
    SendBalance(peers_, fixture.of(from.side).userKey);
    SendBody(from, E_MATCH_GAME_RESULT, std::exchange(from.result, {}));
    return true;
  }
  if (from.stage != Seat::Seated || from.catchesUpWith) return false;
  if (status == MatchStatus::InPlayEnd && from.runsOnWith) return false;
  from.reported.insert(status);
  if (phase_ > Phase::Start && IsAsked(from) && HasReported(from)) {
    deadline_ = std::min(deadline_, peers_.now() + TimeSpan::FromSeconds(kGrace));
  }
  return true;
}

bool Room::OnPlayerStatus(Seat& from, Status status) {
  if (status == Status::Loading) {
    if (from.stage >= Seat::Loaded || from.stage == Seat::Away || phase_ == Phase::Joining) return false;
    from.stage = Seat::Loaded;
    if (phase_ == Phase::Loading) GiveState(from, MatchStatus::Ready);
    if (phase_ == Phase::Simulation) GiveState(from, MatchStatus::Wait);
    if (phase_ == Phase::Over) ShowEnd(from);
    if (from.stage == Seat::Loaded) LetWait(from);
    return true;
  }
  if (from.stage != Seat::Seated || (status != Status::Play && status != Status::View)) return false;
  SetStatus(from, fixture.rules.isSimulation() ? Status::View : status);
  return true;
}

void Room::ShowEnd(Seat& to) {
  GiveState(to, MatchStatus::Wait);
  Send(to, E_MATCH_STATUS, uint8_t(MatchStatus::End));
}

void Room::Advance() {
  bool hasPlayers = std::ranges::any_of(kSides, [&](Side side) { return Awaits(fixture.of(side).userKey); });
  if (!hasPlayers && phase_ < Phase::Over) return Finish();
  for (Prompt(); IsPhaseOver(); Prompt()) LeavePhase();
}

void Room::Prompt() {
  if (phase_ == Phase::Steals) AskForSteals();
  for (Seat& each : seats_) {
    if (phase_ == Phase::Readmission && each.stage == Seat::Loaded) GiveState(each, MatchStatus::Wait);
  }
}

bool Room::IsPhaseOver() {
  auto all = [&](auto holds) { return std::ranges::all_of(seats_, holds); };
  switch (phase_) {
    case Phase::Joining:
      return all([&](Seat& each) { return fixture.of(each.side).isComputer || each.stage == Seat::Counted; });
    case Phase::Readmission:
      return RunnerOf(Side::Home) && all([](Seat& each) { return each.stage != Seat::Seated || each.isActive(); });
    case Phase::Pitch:
    case Phase::Steals:
      return !RunnerOf(Side::Home);
    case Phase::Pause:
      return all([](Seat& each) { return !each.isPaused; });
    case Phase::Simulation:
    case Phase::Over:
      return false;
    default:
      return all([&](Seat& each) { return !IsAsked(each) || HasReported(each); });
  }
}

void Room::LeavePhase() {
  switch (phase_) {
    case Phase::Joining:
      return BeginLoading();
    case Phase::Loading:
      Enter(Phase::Start);
      AnnounceStatuses();
      return SendStatus(MatchStatus::Start);
    case Phase::Start:
      Enter(isPlayedAlone() ? Phase::Simulation : Phase::Intro);
      return SendStatus(MatchStatus::Intro);
    case Phase::Readmission:
      return AdmitBatter();
    case Phase::Admission:
      return NextPitch();
    case Phase::InPlay:
      return SettlePlay();
    case Phase::Score:
      return EndTurn();
    case Phase::TurnEnd:
      return FollowTurn();
    case Phase::Pause:
      return EndPause();
    case Phase::Changing:
      Enter(Phase::Admission);
      return SendStatus(MatchStatus::PlayerStatusView);
    default:
      return Enter(Phase::Readmission);
  }
}

void Room::BeginLoading() {
  Enter(Phase::Loading);
  for (Seat& each : seats_) {
    if (each.stage != Seat::Counted) continue;
    each.hasEntered = true;
    const Entrant& entrant = fixture.of(each.side);
    if (!fixture.rules.isFriendly) PayEntry(peers_, entrant.userKey, fixture.rules.mode(), entrant.isAD);
    Send(each, E_MATCH_STATUS, uint8_t(MatchStatus::Ready));
  }
}

void Room::AdmitBatter() {
  Enter(Phase::Admission);
  SendAll(E_MATCH_BATTER_ADMISSION, Msg::Written(book.Admission()));
  // Sends the count to a phone that has just come back, and the stamina of a pitcher who has rested between innings.
  SendAll(E_MATCH_BALL_COUNT, Msg::Written(book.BallCount()));
}

void Room::NextPitch() {
  Enter(Phase::Pitch);
  SendAll(E_MATCH_PREPARE2THROW);
}

void Room::SettlePlay() {
  if (book.Enter(turn_.pitch, turn_.play) == 0) return EndTurn();
  Enter(Phase::Score);
  SendAll(E_MATCH_GAME_SCORE, Msg::Written(book.Totals()));
}

// A phone that comes to the end of the turn by itself isn't told of it, or it would record the play twice.
void Room::EndTurn() {
  auto isThere = [](const Seat& each) { return each.reported.contains(MatchStatus::TurnEndComplete); };
  bool endsByItself = std::ranges::any_of(seats_, isThere);
  Enter(Phase::TurnEnd);
  for (const Seat& each : seats_) {
    if (each.stage != Seat::Seated || (IsAsked(each) ? isThere(each) : endsByItself)) continue;
    Send(each, E_MATCH_STATUS, uint8_t(MatchStatus::TurnEnd));
  }
}

void Room::FollowTurn() {
  for (Seat& each : seats_) {
    if (each.stage != Seat::Seated || each.reported.contains(MatchStatus::TurnEndComplete)) continue;
    each.catchesUpWith = Probe(each);
  }
  SendAll(E_MATCH_BALL_COUNT, Msg::Written(book.BallCount()));
  if (book.isOver()) {
    book.Close();
    SendStatus(MatchStatus::End);
    return Finish();
  }
  if (book.isHalfOver()) {
    Enter(Phase::InningChange);
    SendAll(E_MATCH_INNING_CHANGE, Msg::Written(book.InningChange()));
    return book.NextHalf();
  }
  if (turn_.play.endsTurnAtBat()) return Enter(Phase::Readmission);
  SendAll(E_MATCH_RUNNER_INFO, Msg::Written(book.Field()));
  NextPitch();
}

void Room::EndPause() {
  for (Seat& each : seats_) each.isPaused = false;
  Enter(Phase::Changing);
  turn_.isTold = false;
  SendAll(E_MATCH_PLAYER_CHANGE, uint8_t(Msg::ChangeKind::PauseOver), book.battingSide() == Side::Away);
}

// A user who is not there at the end has lost, even if the computer has won with their team.
void Room::Finish() {
  Enter(Phase::Over);
  for (Seat& each : seats_) {
    if (each.hasEntered) each.result = BookResult(peers_, *this, each.side, each.stage != Seat::Away, startedAt_);
    if (each.stage == Seat::Loaded) ShowEnd(each);
  }
}

}  // namespace StandIn
