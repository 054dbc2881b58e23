#pragma once

#include "engine/base/Date.h"
#include "match/live/wire/PlayBodies.h"
#include "net/MessageId.h"
#include "standin/live/Scorebook.h"

namespace StandIn {

class Peers;
class Session;

/// One live match, which two users play against each other. It has their two seats and the scorebook, and leads both
/// phones from phase to phase.
///
/// Now and then it sends a phone a probe, a message that the phone sends back. Once it is back, the phone has read
/// everything that was sent before it.
class Room {
 public:
  using Side = Match::FieldType;
  using MatchStatus = Match::MatchStatus;
  using Status = Match::MatchPlayerStatus;
  /// Each phase is named after what the match waits for.
  NESTED_ENUM(Phase, int, Joining, Loading, Start, Intro, Readmission, Admission, Pitch, Steals, InPlay, Score, TurnEnd,
              InningChange, Pause, Changing, Simulation, Over)

  Room(Peers& peers, uint32_t id, const Fixture& fixture);

  /// True if the user has a seat here, and the match is not over.
  bool Awaits(int userKey) const;
  /// Answers the user's join request, and gives up a connection that they had before.
  void Join(Session& session);
  /// Handles a phone's notice; false if that connection has no seat here. Drops what is impossible or out of turn.
  bool Hear(Session& session, PROTOCOL_TYPE_AX id, PacketRead& in);
  /// Releases the user's seat, because they play another match instead.
  void GiveUp(int userKey);

  /// True if a connection is lost, or something has taken too long.
  bool needsAttention() const;
  void Attend();
  /// True if both users are gone. The match then stops before the next batter and waits for them.
  bool isDeserted() const;
  /// True if the match is over, and nobody is left to be told.
  bool isDone() const;

  Phase phase() const { return phase_; }
  Status statusOf(Side side) const { return At(seats_, side).status; }

  const uint32_t id;
  const Fixture fixture;
  Scorebook book;
  int droppedNotices = 0;

 private:
  struct Seat {
    /// How far the user's phone is. `Counted`: it has counted down to the match. `Loaded`: it has loaded its screen,
    /// and may have to wait for the next batter. `Seated`: it has the state of the match.
    enum Stage { Away, Joined, Counted, Loaded, Seated };

    bool isActive() const { return status != Status::Disconnect; }

    Side side;
    Stage stage = Away;
    /// Identifies the user's current connection.
    int token = 0;
    /// The status that both phones have been told: `Play`, `View` or `Disconnect`.
    Status status = Status::Disconnect;
    bool hasEntered = false, hasGivenUp = false, isPaused = false;
    int pausesLeft = 0;
    /// For each side, how many of its player changes this phone has been told. It must get each change only once.
    std::array<int, 2> changesTold{};
    uint32_t latency = 0;
    /// The probe that was sent when the match went on before this phone had finished the turn. Until it is back, the
    /// phone's reports are still about that turn.
    std::optional<uint32_t> catchesUpWith;
    /// The probe that was sent after the latest order to a runner. Until it is back, the phone may not know of the
    /// order, and think too soon that the play is over.
    std::optional<uint32_t> runsOnWith;
    /// What the phone has reported in the current phase.
    std::set<MatchStatus> reported;
    std::pair<PROTOCOL_TYPE_AX, std::vector<uint8_t>> lastNotice;
    /// The message with the result of the match, kept until the phone asks for it.
    std::vector<uint8_t> result;
  };
  /// One pitch, from the moment it is chosen.
  struct Turn {
    Match::Msg::Pitch pitch;
    Play play;
    const Seat *knowsOfPitch = nullptr, *swinger = nullptr;
    bool isHit = false, isCalled = false, isTold = false;
  };

  // Seats.
  Seat& seat(Side side) { return At(seats_, side); }
  Session* SessionOf(const Seat& seat) const;
  /// The seat (not a base runner) whose phone decides for that team; null if nobody is left.
  Seat* RunnerOf(Side side);
  /// True if the current phase can't end without this phone's report.
  bool IsAsked(const Seat& seat);
  void Drop(Seat& seat);
  void SetStatus(Seat& seat, Status status);
  Match::Msg::PlayerStatuses Statuses() const;
  void AnnounceStatuses();
  void SendInfo(Seat& seat, MatchStatus status);
  /// Tells the phone to wait for the next batter.
  void LetWait(Seat& seat);
  void GiveState(Seat& seat, MatchStatus status);
  /// Shows the end of the match to a user who came back too late for another batter.
  void ShowEnd(Seat& seat);
  bool isPlayedAlone() const { return fixture.rules.isSimulation() && !fixture.rules.isFriendly; }

  template <class... Values>
  void Send(const Seat& to, PROTOCOL_TYPE_AX message, const Values&... fields) {
    SendBody(to, message, PacketWriter().Write(fields...).body());
  }
  template <class... Values>
  void SendAll(PROTOCOL_TYPE_AX message, const Values&... fields) {
    for (const Seat& each : seats_) {
      if (each.stage == Seat::Seated) Send(each, message, fields...);
    }
  }
  void SendBody(const Seat& to, PROTOCOL_TYPE_AX message, std::span<const uint8_t> body);
  void SendStatus(MatchStatus status) { SendAll(PROTOCOL_TYPE_AX::E_MATCH_STATUS, uint8_t(status)); }

  // The course of the match.
  void Enter(Phase phase);
  void RestartClock();
  void Advance();
  /// Tells the phones what this phase needs from them, unless they know.
  void Prompt();
  /// Gives the play more time, because a rundown may take as long as it likes.
  void NoteProgress();
  bool HasReported(const Seat& seat) const;
  bool IsPhaseOver();
  void LeavePhase();
  void OnOverdue();
  /// True if this phone is to blame when the phase takes too long; it is then dropped.
  bool HoldsUp(const Seat& seat);
  void Probe();
  /// Returns the stamp with which the phone has to answer.
  uint32_t Probe(const Seat& one);
  /// What a probe carries: the age of the match in milliseconds.
  uint32_t Stamp() const;
  void BeginLoading();
  void AdmitBatter();
  void NextPitch();
  void SettlePlay();
  void EndTurn();
  void FollowTurn();
  void EndPause();
  void Finish();

  // These handle notices, and return false for one that is dropped.
  bool OnNotice(Seat& from, PROTOCOL_TYPE_AX message, PacketRead& in);
  bool OnPlayerStatus(Seat& from, Status status);
  bool OnMatchStatus(Seat& from, MatchStatus status);
  bool OnPause(Seat& from, PacketRead& in);
  bool OnPlayerChange(Seat& from, PacketRead& in);
  bool OnSimulationReport(Seat& from, PROTOCOL_TYPE_AX message, PacketRead& in);
  bool OnBattingNotice(Seat& from, PROTOCOL_TYPE_AX message, PacketRead& in);
  bool OnFieldingNotice(Seat& from, PROTOCOL_TYPE_AX message, PacketRead& in);
  bool OnPitch(Seat& from, const Match::Msg::Pitch& pitch);
  void AskForSteals();
  bool OnSteals(Match::Msg::Steals steals);
  bool OnSwing(Seat& from, const Match::Msg::Swing& swing);
  bool OnThrowEnd(Seat& from, Match::HitResult call);
  bool OnSituations(PacketRead& in);
  void AnnouncePauses();
  template <class Body>
  bool Relay(const Seat& from, PROTOCOL_TYPE_AX notice, const Body& body);

  Peers& peers_;
  std::array<Seat, 2> seats_{{{Side::Away}, {Side::Home}}};
  Phase phase_ = Phase::Joining;
  Turn turn_;
  DateTime deadline_, nextProbe_, openedAt_;
  DateTime startedAt_ = DateTime::Now();
};

}  // namespace StandIn
