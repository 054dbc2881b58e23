// Checks what the phones report in a match between two users, enters it in the scorebook, and passes it on.
#include "standin/Answer.h"
#include "standin/Peers.h"
#include "standin/live/Room.h"

namespace StandIn {

using namespace Match;
using enum PROTOCOL_TYPE_AX;

// Only a connection without a seat gives false. A notice that is dropped still returns true and
// adds to the count, whether its handler refused it or a `GameError` was thrown while it was read.
// What a handler changed before that point stays changed.
bool Room::Hear(Session& session, PROTOCOL_TYPE_AX message, PacketRead& in) {
  Seat* from = FindIf(seats_, [&](const Seat& each) { return SessionOf(each) == &session; });
  if (!from) return false;
  std::string fault = "out of turn";
  try {
    if (OnNotice(*from, message, in)) fault.clear();
  } catch (const GameError& error) {
    fault = error.what();
  }
  if (!fault.empty()) {
    ++droppedNotices;
    Log::Info("stand-in: {0} of the {1} side dropped in {2}: {3}", message, from->side, phase_, fault);
  }
  // Runs after a dropped notice as well, since a handler can change state and still return false:
  // a refused player change, for example, ends the sender's time-out.
  Advance();
  return true;
}

// Sorts notices from the least to the most restricted. The first four kinds are taken whatever the
// seat's status, the rest need an active seat. What is left at the end goes to the handler of the
// team that this phone decides for.
bool Room::OnNotice(Seat& from, PROTOCOL_TYPE_AX message, PacketRead& in) {
  switch (message) {
    case N_MATCH_BUFFITEM:
      // Past `Joining` the notice is accepted without effect, so a late one can't set a loaded or
      // seated phone back to `Counted`.
      if (phase_ == Phase::Joining) from.stage = Seat::Counted;
      return true;
    case N_MATCH_LATENCY: {
      uint32_t stamp = in.ReadUInt32();
      // The round trip in milliseconds: a probe stamped 61000 that is back when the match is 61080
      // old gives 80.
      from.latency = Stamp() - stamp;
      for (auto* probe : {&from.catchesUpWith, &from.runsOnWith}) {
        // A later probe proves as much as the awaited one, hence `>=`. If 5000 is awaited, 5200
        // clears it and 4800 leaves it.
        if (*probe && stamp >= **probe) probe->reset();
      }
      return true;
    }
    case N_PLAYER_STATUS:
      return OnPlayerStatus(from, in.ReadEnum<Status>());
    case N_MATCH_STATUS:
      return OnMatchStatus(from, in.ReadEnum<MatchStatus>());
    default:
      break;
  }
  if (!from.isActive()) return false;
  if (phase_ == Phase::Simulation) return OnSimulationReport(from, message, in);
  if (message == N_MATCH_PAUSE) return OnPause(from, in);
  if (message == N_MATCH_PLAYER_CHANGE) return OnPlayerChange(from, in);
  if (message == N_MATCH_EMOTICON) {
    int emoticonID = Msg::Read<Msg::Emoticon>(in).emoticonID;
    SendAll(E_MATCH_EMOTICON, emoticonID, from.side == book.battingSide());
    return true;
  }

  // The body is read through a second reader, so that `in` still stands at its start for the
  // handlers below.
  std::pair notice{message, PacketRead(in).ReadBytes(in.remaining())};
  // Drops a notice that equals the one stored before it, in type and in every byte. Pauses, player
  // changes and emoticons have returned by now and may repeat.
  if (std::exchange(from.lastNotice, notice) == notice) return false;
  // One phone may decide for both teams, so the notice is offered to both handlers. They share no
  // message type, and the one that doesn't know it returns false without reading.
  return (RunnerOf(book.battingSide()) == &from && OnBattingNotice(from, message, in)) ||
         (RunnerOf(Other(book.battingSide())) == &from && OnFieldingNotice(from, message, in));
}

// Sends a notice only to the other phone, because the sender has already applied it.
template <class Body>
bool Room::Relay(const Seat& from, PROTOCOL_TYPE_AX notice, const Body& body) {
  // Once the pitch is called, each relayed notice counts as a sign that the play is still moving.
  if (phase_ == Phase::InPlay && turn_.isCalled) NoteProgress();
  const Seat& other = seat(Other(from.side));
  // Relies on the numbering of the protocol: the message to the other phone comes directly after
  // the notice it passes on.
  if (other.isActive()) Send(other, PROTOCOL_TYPE_AX(ToInt(notice) + 1), Msg::Written(body));
  return true;
}

bool Room::OnBattingNotice(Seat& from, PROTOCOL_TYPE_AX message, PacketRead& in) {
  bool isBeforePitch = phase_ == Phase::Pitch || phase_ == Phase::Steals, isInPlay = phase_ == Phase::InPlay;
  // `isCalled` divides `InPlay` in two. Before it, the pitch can be swung at, hit or called;
  // afterwards these notices are dropped, and only the running and fielding go on.
  bool isPitchInAir = isInPlay && !turn_.isCalled;
  switch (message) {
    case N_MATCH_LEAD:
      return isBeforePitch && Relay(from, message, Msg::Read<Msg::Leads>(in));
    case N_MATCH_BUNT:
      return (isBeforePitch || isPitchInAir) && Relay(from, message, Msg::Read<Msg::Bunt>(in));
    case N_MATCH_PREPARE2THROW_BATTER_COMPLETE:
      return phase_ == Phase::Steals && OnSteals(Msg::Read<Msg::Steals>(in));
    case N_MATCH_SWING:
      // Each phone gets one accepted swing per pitch, but a phone that takes over the team may
      // swing again.
      return isPitchInAir && turn_.swinger != &from && OnSwing(from, Msg::Read<Msg::Swing>(in));
    case N_MATCH_HIT:
      if (!isPitchInAir || !turn_.isHit) return false;
      // Set before `Relay`, which then already counts this notice as progress. The result passed
      // on is the one stored by `OnSwing`.
      turn_.isCalled = true;
      return Relay(from, message, Msg::Call{turn_.play.result});
    case N_MATCH_THROWEND:
      return isPitchInAir && !turn_.isHit && OnThrowEnd(from, Msg::Read<Msg::Call>(in).hitResult);
    case N_MATCH_ATTACKER_CHANGE_TOBASE: {
      auto order = Msg::Read<Msg::ChangeToBase>(in);
      if (!isInPlay) return false;
      Relay(from, message, order);
      // The other phone may already have reported that the play is over. It has to go on, and to call this runner safe
      // or out.
      Seat& other = seat(Other(from.side));
      other.reported.erase(MatchStatus::InPlayEnd);
      // The probe has to go out after the order. Only then does its return prove that the phone
      // has read the order.
      other.runsOnWith = Probe(other);
      return true;
    }
    default:
      return false;
  }
}

bool Room::OnFieldingNotice(Seat& from, PROTOCOL_TYPE_AX message, PacketRead& in) {
  bool isInPlay = phase_ == Phase::InPlay;
  switch (message) {
    case N_MATCH_SWITCH_DEFFORM:
      if (phase_ != Phase::Pitch) return false;
      SendAll(E_MATCH_SWITCH_DEFFORM, in.ReadInt32());
      return true;
    case N_MATCH_BALL_COUNT:
      if (phase_ != Phase::Pitch) return false;
      // Raises the count to three balls and adds the skipped ones to the pitcher's total: from one
      // ball it adds 2, and a repeat adds 0. `OnPitch` accepts a walk only after this.
      book.fielding().pitchCount += 3 - std::exchange(book.count.ballCount, 3);
      return true;
    case N_MATCH_PREPARE2THROW_PITCHER_COMPLETE:
      return phase_ == Phase::Pitch && OnPitch(from, Msg::Read<Msg::Pitch>(in));
    case N_MATCH_ATTACKER_BASE_REACH: {
      auto reach = Msg::Read<Msg::BaseReach>(in);
      // The scorebook's play has to accept the move before the other phone hears of it.
      return isInPlay && turn_.play.Reach(reach.runner.index, reach.currentBase) && Relay(from, message, reach);
    }
    case N_MATCH_DEFENDER_BASE_REACH:
    case N_MATCH_DEFENDER_BASE_TAG: {
      auto call = Msg::Read<Msg::Judgement>(in);
      bool isForce = message == N_MATCH_DEFENDER_BASE_REACH;
      // Only an out is checked against the play, and the index is tested before `PutOut` uses it.
      // A safe call is passed on as it is.
      if (!isInPlay || (call.bOut && !(Msg::IsRunnerIndex(call.index) && turn_.play.PutOut(call.index, isForce)))) {
        return false;
      }
      return Relay(from, message, call);
    }
    case N_MATCH_DEFENDER_THROW:
      return isInPlay && Relay(from, message, Msg::Read<Msg::DefenderThrow>(in));
    case N_MATCH_DEFENDER_RUN_TO_BASE:
      return isInPlay && Relay(from, message, Msg::Read<Msg::RunToBase>(in));
    case N_MATCH_TAG:
      return isInPlay && Relay(from, message, Msg::Read<Msg::Tag>(in));
    case N_MATCH_DEFENDER_ERROR:
      if (isInPlay) book.ChargeError(in.ReadInt32());
      return isInPlay;
    case N_MATCH_SITUATION:
      return OnSituations(in);
    default:
      return false;
  }
}

bool Room::OnPitch(Seat& from, const Msg::Pitch& pitch) {
  // A pick-off needs a runner on the base it names; id 0 marks an empty one.
  if (pitch.isPickOff() ? At(book.runners, pitch.holdBase).runner.id == 0 : pitch.isWalk && book.count.ballCount < 3) {
    return false;
  }
  // Replaces the whole turn, which also clears the last swing, hit and report. A pick-off starts
  // as called, so no swing or call is accepted for it.
  turn_ = {.pitch = pitch, .play = book.BeginPlay(), .knowsOfPitch = &from, .isCalled = pitch.isPickOff()};
  Enter(Phase::Steals);
  return true;
}

// Asks the batting team's phone which runners steal, and asks again if another phone has taken over that team.
void Room::AskForSteals() {
  const Seat* batter = RunnerOf(book.battingSide());
  // Remembers who was asked, so repeated calls send nothing while the same phone decides. A phone
  // that chose the pitch itself and also bats is not asked.
  if (batter && std::exchange(turn_.knowsOfPitch, batter) != batter)
    Send(*batter, E_MATCH_PREPARE2THROW_PITCHER_COMPLETE);
}

bool Room::OnSteals(Msg::Steals steals) {
  for (int base = 0; base < Count(kRunnerRoles); ++base) {
    // Clears steals from empty bases, whatever the phone claims.
    if (book.runners[base].runner.id == 0) steals.Set(kRunnerRoles[base], false, 0);
  }
  Enter(Phase::InPlay);
  // The batter's phone calls the pitch by its own count, which may be out of date after an intentional walk.
  SendAll(E_MATCH_BALL_COUNT, Msg::Written(book.BallCount()));
  // The request for steals carried no details of the pitch; they go out here, together with the
  // steals.
  SendAll(E_MATCH_THROW, Msg::Written(Msg::Throw{turn_.pitch, steals}));
  return true;
}

// The result of the swing counts before the bat meets the ball, because the batter's phone may be gone by then.
bool Room::OnSwing(Seat& from, const Msg::Swing& swing) {
  using enum HitResult;
  if (!IsAnyOf(swing.hitResult, None, HitByPitch, FlyOut, BuntOut, GroundBall, GroundDouble, Homerun, Foul))
    return false;
  turn_.swinger = &from;
  turn_.isHit = swing.isHit();
  // Without a hit the result stays `None` until `OnThrowEnd` sets it.
  turn_.play.result = turn_.isHit ? swing.hitResult : None;
  return Relay(from, N_MATCH_SWING, swing);
}

bool Room::OnThrowEnd(Seat& from, HitResult call) {
  using enum HitResult;
  if (!IsAnyOf(call, Strike, StrikeOut, Ball, Balls, HitByPitch)) return false;
  turn_.isCalled = true;
  // The phone decides only between strike and ball. Whether that completes a strikeout or a walk
  // follows from the scorebook's count, so `Strike` and `StrikeOut` are treated alike.
  // `HitByPitch` bypasses the count.
  turn_.play.result = call == HitByPitch ? call : book.Call(call == Strike || call == StrikeOut);
  return Relay(from, N_MATCH_THROWEND, Msg::Call{turn_.play.result});
}

bool Room::OnSituations(PacketRead& in) {
  constexpr int kMostInOneTurn = 20;
  GameSituation::Entries told = ReadSituations(in, SituationForm::Named), entered;
  bool isDue = IsAnyOf(phase_, Phase::InPlay, Phase::Score, Phase::TurnEnd, Phase::Changing);
  // One accepted report per turn; a list of 21 entries is refused whole.
  if (!isDue || Count(told) > kMostInOneTurn || turn_.isTold) return false;
  for (GameSituationInfo& entry : told) {
    // Depends on the order of the enum: `CHANGE_IN` and everything after it count as
    // substitutions. These are entered only in `Changing`, the others only outside it.
    bool isChange = entry.situation >= GameSituationType::CHANGE_IN;
    if (isChange == (phase_ == Phase::Changing) && book.Enter(entry)) entered.push_back(entry);
  }
  // Late entries about a substitution are dropped. They are not the report on this pitch, which is still to come.
  if (entered.empty()) return false;
  turn_.isTold = true;
  SendAll(E_MATCH_SITUATION, [&](PacketWriter& out) { WriteSituations(out, entered, SituationForm::Numbered); });
  return true;
}

void Room::AnnouncePauses() {
  const Seat &home = seat(Side::Home), &away = seat(Side::Away);
  SendAll(E_MATCH_PAUSE, Msg::Written(Msg::Pauses{home.isPaused, away.isPaused, home.pausesLeft, away.pausesLeft}));
}

bool Room::OnPause(Seat& from, PacketRead& in) {
  bool decreases = in.ReadBoolean(), pauses = in.ReadBoolean();
  // A time-out counts against the user's limit, unless it joins the opponent's or the computer takes it to change a
  // player.
  bool isFree = phase_ == Phase::Pause ||
                (!decreases && phase_ == Phase::Admission &&
                 std::ranges::any_of(seats_, [](const Seat& each) { return each.status != Status::Play; }));
  bool isDeadBall = IsAnyOf(phase_, Phase::Admission, Phase::Pitch, Phase::Steals, Phase::Pause);
  if (!pauses) {
    from.isPaused = false;
  } else if (isDeadBall && !from.isPaused) {
    from.isPaused = isFree || from.pausesLeft > 0;
    // Takes one time-out or none: with 2 left, one that isn't free leaves 1; with 0 left, it is
    // refused and 0 remains.
    from.pausesLeft -= from.isPaused && !isFree;
    // A refused time-out begins the pause, too: the phone has stopped, and only the end of a time-out lets it go on.
    if (phase_ != Phase::Pause) Enter(Phase::Pause);
  }
  AnnouncePauses();
  return true;
}

bool Room::OnPlayerChange(Seat& from, PacketRead& in) {
  bool isAway = in.ReadBoolean();
  ChangeList changes = ReadChanges(in);
  Side side = isAway ? Side::Away : Side::Home;
  // The time-out ends first, whatever becomes of the change. Without one, or for a team that this
  // phone doesn't decide for, the scorebook isn't touched.
  bool isMade = std::exchange(from.isPaused, false) && RunnerOf(side) == &from && book.Change(side, changes);
  if (isMade) {
    SendAll(E_MATCH_PLAYER_CHANGE, uint8_t(Msg::ChangeKind::Made), isAway,
            [&](PacketWriter& out) { WriteChanges(out, changes); });
  } else {
    Send(from, E_MATCH_PLAYER_CHANGE, uint8_t(Msg::ChangeKind::Nothing), isAway);
  }
  return isMade;
}

bool Room::OnSimulationReport(Seat& from, PROTOCOL_TYPE_AX message, PacketRead& in) {
  if (message == N_VERSUS_INGAME_TURNEND) {
    auto turn = Msg::Read<Msg::TurnReport>(in);
    if (turn.matchID != id) return false;
    book.Enter(turn);
    for (const xPlayerValue& pitcher : turn.staminas)
      book.of(from.side).SetStamina(pitcher.playerID, pitcher.statValue);
    return true;
  }
  if (message == R_VERSUS_INGAME_INNING_CHANGE) {
    bool isDue = in.ReadUInt32() == id && book.isHalfOver() && !book.isOver();
    if (isDue) book.NextHalf();
    // Answers a refusal too. The half and inning are read after `NextHalf`, so an accepted request
    // gets the new ones.
    Send(from, A_VERSUS_INGAME_INNING_CHANGE, isDue ? kOK : kRefused, uint8_t(book.half), uint8_t(book.inning));
    return isDue;
  }
  if (message != R_VERSUS_INGAME_PLAYER_CHANGE) return false;
  // The flag is the reverse of the one in `OnPlayerChange`: here true means the home side.
  bool isHome = in.ReadBoolean();
  ChangeList changes = ReadChanges(in);
  bool isMade = book.Change(isHome ? Side::Home : Side::Away, changes);
  Send(from, A_VERSUS_INGAME_PLAYER_CHANGE, isMade ? kOK : kRefused, isHome,
       [&](PacketWriter& out) { WriteChanges(out, changes); });
  return isMade;
}

}  // namespace StandIn
