/*
 * Drives live matches message by message and checks the server's room, score and replies. A search
 * or a direct Open pairs two users, Join connects them to the live server, and PlayBall takes both
 * to the first pitch. From there a pitch, the batter's answer, the reported result and the end of
 * play lead the room from phase to phase. The server works when it is polled, and its time passes
 * only through the clock that Wait moves.
 */
#include "modes/versus/messages/VersusMessages.h"
#include "standin/Peers.h"
#include "standin/live/Matches.h"
#include "standin/live/Room.h"
#include "standin/versus/VersusLobby.h"
#include "standin/versus/VersusTickets.h"
#include "tests/support/Caller.h"
#include "tests/support/Tables.h"

using Match::HitResult;
using Match::MatchPlayerStatus;
using Match::MatchStatus;
using StandIn::Room;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

/// The live-match server, and two users whose clients send only what a test has them send. The visitors bat first.
class LiveServerTest : public testing::Test {
 protected:
  using enum PROTOCOL_TYPE_AX;
  // A user has two connections, one to the game server and one to the live server. The second is
  // empty until Join, and resetting it acts as a lost connection.
  struct Person {
    const char* account;
    int key = 0;
    std::optional<Caller> game, live;
  };

  LiveServerTest() {
    LoadTables();
    peers.now = [this] { return clock; };
    for (int club = 1; Person * person : {&visitor, &host}) {
      StandIn::User& user = peers.users.EditAccount(person->account);
      user.FieldTeam(person->account, club++, 1);
      person->key = user.userKey;
      person->game.emplace(peers.game.port(), pump);
      peers.game.session().SignIn(user);
    }
  }

  // Moves the clock in one jump and polls once. Work that takes another round needs a Wait(0)
  // after it.
  void Wait(double seconds) {
    clock = clock + TimeSpan::FromSeconds(seconds);
    peers.Poll();
  }

  int Search(Person& person, uint8_t innings, uint8_t rosterNo = 1) {
    return person.game->Ask(PROTOCOL_TYPE::R_VERSUS_JOIN, rosterNo, uint8_t{0}, uint8_t{0}, innings, false).ReadByte();
  }

  // Replaces an earlier live connection of this user. Returns 0 if the server lets them in.
  int Join(Person& person, uint32_t id) {
    person.live.emplace(peers.live.port(), pump);
    return person.live->Ask(R_USER_JOIN, id, Ascii{person.account}, Ascii{"1"}, uint8_t{0}, uint8_t{0}).ReadByte();
  }

  void BothSay(PROTOCOL_TYPE_AX id, auto... values) {
    for (Person* person : {&visitor, &host}) person->live->Tell(id, uint8_t(values)...);
  }

  // Opens the match directly, without a search. Both users report each step before the next one.
  // What they have heard by the end is thrown away, so that tests see only later messages.
  void PlayBall(const StandIn::MatchRules& rules = {.innings = Versus::eInningType::Inning1}) {
    uint32_t id = peers.matches().Open({rules, {visitor.key}, {host.key}});
    room = peers.matches().MatchOf(host.key);
    for (Person* person : {&visitor, &host}) Join(*person, id);
    BothSay(N_MATCH_BUFFITEM);
    for (auto status : {MatchPlayerStatus::Loading, MatchPlayerStatus::Play}) BothSay(N_PLAYER_STATUS, status);
    using enum MatchStatus;
    for (auto status : {Ready, Start, IntroComplete, BatterAdmissionComplete}) BothSay(N_MATCH_STATUS, status);
    ASSERT_EQ(room->phase(), Room::Phase::Pitch);
    for (Person* person : {&visitor, &host}) person->live->Heard();
  }

  static void Pitch(Person& person, int pitchID = kFastball, float seconds = 0.5f, uint8_t release = 1) {
    person.live->Tell(N_MATCH_PREPARE2THROW_PITCHER_COMPLETE, pitchID, seconds, 1.f, 0.5f, 140.f, 0.f, 1.f, release,
                      /*no pick-off*/ uint8_t{4}, false);
  }

  // The batting side's part of the preparation. The ball is thrown once both this and the pitch
  // have been told.
  static void HoldRunners(Person& person) {
    person.live->Tell(N_MATCH_PREPARE2THROW_BATTER_COMPLETE, 0.f, 0.f, 0.f, false, false, false);
  }

  int TicketsOf(const Person& person) { return StandIn::VersusTickets(peers, person.key).count(); }

  static constexpr int kFastball = 1;
  DateTime clock = DateTime::FromUnixSeconds(0);
  // Declared after the clock and before the people: on destruction the connections go first, and
  // the clock outlives the server that reads it.
  StandIn::Peers peers;
  const std::function<void()> pump = [this] { peers.Poll(); };
  Person visitor{"visitor"}, host{"host"};
  // Null until PlayBall, which sets it anew for each match.
  Room* room = nullptr;
};

TEST_F(LiveServerTest, RefusesAMissingRoster) {
  EXPECT_EQ(Search(visitor, 3, /*which does not exist*/ 9), ToInt(Net::GProtocol::VersusJoinResult::BadRoster));
}

TEST_F(LiveServerTest, PairsUsersWhoWantTheSameMatch) {
  EXPECT_EQ(Search(visitor, 3), 0);
  EXPECT_EQ(Search(host, 9), 0);
  // The two want different numbers of innings, so they are not paired, and until the patience runs
  // out the computer does not step in.
  Wait(StandIn::Matches::kPatience - 1);
  EXPECT_FALSE(peers.matches().MatchOf(visitor.key));
  EXPECT_EQ(host.game->Ask(PROTOCOL_TYPE::R_VERSUS_CANCEL).ReadByte(), 0);

  Wait(1);
  Wait(0);
  EXPECT_THAT(visitor.game->Heard(), ElementsAre("E_VERSUS_MATCHING"));
  const StandIn::Fixture& alone = peers.matches().MatchOf(visitor.key)->fixture;
  EXPECT_NE(alone.away.isComputer, alone.home.isComputer);
  // A beginner does not get one of the best as opponent.
  int opponentKey = (alone.away.isComputer ? alone.away : alone.home).userKey;
  EXPECT_GT(StandIn::StandingOf(peers, opponentKey, Versus::eModeType::Action).rank, 5);
  EXPECT_FALSE(peers.matches().MatchOf(host.key));

  // Equal wishes are paired at once. The visitor's match against the computer, which they never
  // joined, gives way to the new one.
  for (Person* person : {&visitor, &host}) Search(*person, 1);
  ASSERT_TRUE(peers.matches().MatchOf(host.key));
  EXPECT_EQ(peers.matches().MatchOf(host.key), peers.matches().MatchOf(visitor.key));
  EXPECT_EQ(host.game->Ask(PROTOCOL_TYPE::R_VERSUS_CANCEL).ReadByte(), 3);
}

TEST_F(LiveServerTest, NobodyWaitsForAMatchThatCannotBeSaved) {
  Search(visitor, 3);
  // The host's record is of last week, so that there is something to save.
  --VersusRecordOf(peers, host.key).weekNo;
  // Committing first leaves nothing pending, so the read-only database fails on what the pairing
  // itself has to save.
  peers.users.Commit();
  peers.users.database.Run("PRAGMA query_only = ON");
  // Three innings would pair the host with the waiting visitor, and nine would make them wait
  // alone. Both are refused.
  for (uint8_t innings : {3, 9}) EXPECT_NE(Search(host, innings), 0);
  EXPECT_THAT(visitor.game->Heard(), IsEmpty()) << "another may come";
  for (int seconds : {StandIn::Matches::kPatience, 0, 0}) Wait(seconds);
  EXPECT_THAT(visitor.game->Heard(), ElementsAre("E_VERSUS_CANCEL"));
  EXPECT_THAT(host.game->Heard(), IsEmpty()) << "their search was refused";
  EXPECT_FALSE(peers.matches().MatchOf(visitor.key));

  peers.users.database.Run("PRAGMA query_only = OFF");
  for (Person* person : {&visitor, &host}) Search(*person, 3);
  EXPECT_TRUE(peers.matches().MatchOf(visitor.key));
}

TEST_F(LiveServerTest, AFriendlyMatchThatCannotBeSavedEndsNeitherItsRoomNorTheHostsFormerMatch) {
  StandIn::FriendlyRooms& rooms = peers.matches().friendlyRooms;
  // Tokens count up by one, so this is the one that the invitation will get.
  const uint32_t invitation = peers.NewToken() + 1;
  ASSERT_EQ(rooms.Invite(host.key, visitor.key), std::nullopt);
  ASSERT_TRUE(rooms.Accept(visitor.key, invitation));
  rooms.SetReady(visitor.key, true);
  // This comes after the acceptance, because a user who is already paired cannot accept.
  uint32_t former = peers.matches().Open({{}, {.userKey = visitor.key, .isComputer = true}, {host.key}});
  auto matchAfterStart = [&] {
    host.game->Tell(PROTOCOL_TYPE::N_EXERCISE_START);
    const Room* match = peers.matches().MatchOf(host.key);
    return match ? match->id : 0;
  };

  peers.users.Commit();
  peers.users.database.Run("PRAGMA query_only = ON");
  // Gives the database something to write, so that saving fails.
  ++peers.users.Edit(host.key).gold;
  EXPECT_EQ(matchAfterStart(), former);
  peers.users.database.Run("PRAGMA query_only = OFF");
  // A higher id means a new match, so the room has outlived the failed start.
  EXPECT_GT(matchAfterStart(), former);
}

TEST_F(LiveServerTest, AUserFindsAMatchWhileTheComputerPlaysAnotherWithTheirTeam) {
  Search(visitor, 3);
  // The visitor's key only lends the team here. The computer plays, so the visitor's own search
  // goes on.
  peers.matches().Open({{.versusType = 1}, {.userKey = visitor.key, .isComputer = true}, {host.key}});
  for (int seconds : {StandIn::Matches::kPatience, 0}) Wait(seconds);
  EXPECT_THAT(visitor.game->Heard(), ElementsAre("E_VERSUS_MATCHING"));
}

TEST_F(LiveServerTest, CancellingADeclinedInvitationKeepsOtherInvitations) {
  ASSERT_EQ(peers.matches().friendlyRooms.Invite(visitor.key, host.key), std::nullopt);
  host.game->Ask(PROTOCOL_TYPE::R_EXERCISE_INVITE_SEND_CANCEL);
  Wait(0);
  EXPECT_THAT(visitor.game->Heard(), IsEmpty());
}

TEST_F(LiveServerTest, AUserWhoHasJustBeenPairedCannotAcceptAnInvitation) {
  StandIn::FriendlyRooms& rooms = peers.matches().friendlyRooms;
  const uint32_t invitation = peers.NewToken() + 1;
  ASSERT_EQ(rooms.Invite(visitor.key, host.key), std::nullopt);
  // The host is paired between the invitation and the answer, so the inviter hears a refusal.
  peers.matches().Open({{}, {.userKey = visitor.key, .isComputer = true}, {host.key}});
  EXPECT_FALSE(rooms.Accept(host.key, invitation));
  Wait(0);
  EXPECT_THAT(visitor.game->Heard(), ElementsAre("E_EXERCISE_INVITE_DENY"));
}

TEST_F(LiveServerTest, OnlyThePairedUsersCanJoin) {
  int tickets = TicketsOf(host);
  uint32_t id = peers.matches().Open({{}, {visitor.key}, {host.key}});
  peers.users.EditAccount("stranger").FieldTeam("Strangers", 3, 1);
  Person stranger{"stranger"};
  EXPECT_EQ(Join(stranger, id), 1);
  EXPECT_EQ(Join(host, id + 1), 1);
  EXPECT_EQ(Join(host, id), 0);
  host.live->Tell(N_MATCH_BUFFITEM);
  EXPECT_THAT(host.live->Heard(), IsEmpty());

  Wait(60);
  EXPECT_THAT(host.live->Heard(), ElementsAre("E_MATCH_STATUS"));
  // Only the host joined and paid a ticket. The visitor had as many to begin with and keeps them.
  EXPECT_EQ(std::pair(TicketsOf(host), TicketsOf(visitor)), std::pair(tickets - 1, tickets));
  EXPECT_EQ(Join(visitor, id), 1);
}

TEST_F(LiveServerTest, IgnoresImpossibleReports) {
  PlayBall();
  // Eight notices to drop: a pitch by the batting side, an unknown pitch, a time that is not a
  // number, a time of zero, an unknown release, a message cut short, a result before the throw,
  // and a tag outside a play. None of them is passed on to the visitor.
  Pitch(visitor);
  Pitch(host, 9999);
  Pitch(host, kFastball, NAN);
  Pitch(host, kFastball, 0);
  Pitch(host, kFastball, 0.5f, 77);
  host.live->Tell(N_MATCH_PREPARE2THROW_PITCHER_COMPLETE, kFastball);
  visitor.live->Tell(N_MATCH_THROWEND, uint8_t(HitResult::Balls));
  host.live->Tell(N_MATCH_DEFENDER_BASE_TAG, uint8_t{0}, uint8_t{0}, true);
  EXPECT_EQ(room->droppedNotices, 8);
  EXPECT_THAT(visitor.live->Heard(), IsEmpty());

  Pitch(host);
  HoldRunners(visitor);
  // The visitor's client claims a walk on the first ball, twice; the host's claims a strike and an out.
  for (int times = 0; times < 2; ++times) visitor.live->Tell(N_MATCH_THROWEND, uint8_t(HitResult::Balls));
  host.live->Tell(N_MATCH_THROWEND, uint8_t(HitResult::Strike));
  host.live->Tell(N_MATCH_DEFENDER_BASE_REACH, uint8_t{0}, uint8_t{0}, true);
  EXPECT_THAT(visitor.live->Heard(),
              ElementsAre("E_MATCH_PREPARE2THROW_PITCHER_COMPLETE", "E_MATCH_BALL_COUNT", "E_MATCH_THROW"));
  // The visitor's report reaches the host once, although it was sent twice. The host's own claims
  // do not reach the visitor.
  EXPECT_THAT(host.live->Heard(), ElementsAre("E_MATCH_BALL_COUNT", "E_MATCH_THROW", "E_MATCH_THROWEND"));

  for (auto status : {MatchStatus::InPlayEnd, MatchStatus::TurnEndComplete}) BothSay(N_MATCH_STATUS, status);
  auto [outs, strikes, balls] = room->book.count;
  EXPECT_EQ(std::tuple(outs, strikes, balls, room->phase()), std::tuple(0, 0, 1, Room::Phase::Pitch));
}

TEST_F(LiveServerTest, ARunnerWhoSetsOffAtTheLastMomentCanStillBePutOut) {
  PlayBall();
  // Puts the ninth batter on first base directly in the book.
  room->book.runners[0].runner.id = room->book.away.order[8];
  Pitch(host);
  HoldRunners(visitor);
  visitor.live->Tell(N_MATCH_THROWEND, uint8_t(HitResult::Strike));
  host.live->Tell(N_MATCH_STATUS, uint8_t(MatchStatus::InPlayEnd));
  constexpr uint8_t kFromFirst = 1;
  visitor.live->Tell(N_MATCH_ATTACKER_CHANGE_TOBASE, kFromFirst, uint8_t(E_RUN_STATE::RunTo2B), 1.f, 0.f, 20.f);
  // The host's client does not know of the runner's order yet.
  for (Person* person : {&visitor, &host}) person->live->Tell(N_MATCH_STATUS, uint8_t(MatchStatus::InPlayEnd));
  EXPECT_EQ(room->phase(), Room::Phase::InPlay);
  // This message shows that the host's client has caught up. From here on its tag and its end of
  // play count, and the runner is out.
  host.live->Tell(N_MATCH_LATENCY, uint32_t{0});
  host.live->Tell(N_MATCH_DEFENDER_BASE_TAG, kFromFirst, uint8_t{0}, true);
  host.live->Tell(N_MATCH_STATUS, uint8_t(MatchStatus::InPlayEnd));
  EXPECT_EQ(std::pair(room->phase(), room->book.count.outCount), std::pair(Room::Phase::TurnEnd, 1));
}

TEST_F(LiveServerTest, ALateMessageOfAUserWhoWatchedDoesNotEndTheNextTurn) {
  PlayBall();
  visitor.live->Tell(N_PLAYER_STATUS, uint8_t(MatchPlayerStatus::View));
  Pitch(host);
  // While the visitor only watches, the host's client reports for both sides, the batter's part
  // included.
  HoldRunners(host);
  host.live->Tell(N_MATCH_THROWEND, uint8_t(HitResult::Strike));
  for (auto status : {MatchStatus::InPlayEnd, MatchStatus::TurnEndComplete}) {
    host.live->Tell(N_MATCH_STATUS, uint8_t(status));
  }
  Pitch(host);
  HoldRunners(host);
  // This belongs to the first turn but arrives during the second, and must not count for it.
  visitor.live->Tell(N_MATCH_STATUS, uint8_t(MatchStatus::TurnEndComplete));
  visitor.live->Tell(N_PLAYER_STATUS, uint8_t(MatchPlayerStatus::Play));
  host.live->Tell(N_MATCH_STATUS, uint8_t(MatchStatus::InPlayEnd));
  // The visitor plays again, so the host's report alone no longer ends the play.
  EXPECT_EQ(room->phase(), Room::Phase::InPlay);
  // From now on the visitor's client knows of the pitch.
  visitor.live->Tell(N_MATCH_LATENCY, uint32_t{0});
  visitor.live->Tell(N_MATCH_THROWEND, uint8_t(HitResult::Strike));
  visitor.live->Tell(N_MATCH_STATUS, uint8_t(MatchStatus::InPlayEnd));
  EXPECT_EQ(std::pair(room->phase(), room->book.count.strikeCount), std::pair(Room::Phase::TurnEnd, 2));
}

TEST_F(LiveServerTest, ALateSubstitutionDoesNotHideThePlayInThePlayByPlay) {
  using enum Match::GameSituationType;
  PlayBall();
  Pitch(host);
  HoldRunners(visitor);
  // Of three entries told for one batter, one is kept. The substitution comes first and must not
  // use up that place.
  for (auto entry : {CHANGE_IN, SO, GO}) {
    Match::GameSituation::Entries told{
        {.inning = room->book.inning, .playerID = room->book.away.batter(), .situation = entry}};
    host.live->Tell(N_MATCH_SITUATION,
                    [&](PacketWriter& out) { WriteSituations(out, told, Match::SituationForm::Named); });
  }
  EXPECT_EQ(room->book.playByPlay.count(), 1);
}

TEST_F(LiveServerTest, ARunByAnErrorIsNotChargedToThePitcher) {
  PlayBall({.innings = Versus::eInningType::Inning9});
  StandIn::Scorebook& book = room->book;
  int pitcher = book.home.pitcher();
  // Enters one play straight into the book: men on third and first score if there are any, and the
  // batter goes to the given base. Returns the totals so far, the visitors' runs and those charged
  // to the home pitcher.
  auto bat = [&](Match::GameSituationType entry, int base) {
    Match::GameSituationInfo told{.inning = book.inning, .playerID = book.away.batter(), .situation = entry};
    StandIn::Play play = book.BeginPlay();
    play.result = HitResult::GroundBall;
    for (int runner : {3, 1}) play.Reach(runner, StandIn::Play::kScored);
    play.Reach(0, base);
    book.Enter(Match::Msg::Pitch(), play);
    EXPECT_TRUE(book.Enter(told));
    return std::pair(book.away.runs(), book.home.Counter(pitcher, PitcherRecord::Type::PRuns));
  };
  using enum Match::GameSituationType;
  EXPECT_EQ(bat(E, 3), std::pair(0, 0));
  // The man on third got there by an error, so his run counts for the team but not against the
  // pitcher. The next run is charged, because that man hit a triple.
  EXPECT_EQ(bat(HIT_3B, 3), std::pair(1, 0));
  EXPECT_EQ(bat(E, 3), std::pair(2, 1));
  // A pinch runner for a man who is on base by an error counts as on base by an error, too.
  int runner = book.runners[2].runner.id, reserve = 0;
  for (const StandIn::MatchPlayer& player : book.away.team.players) {
    if (!player.isPitcher() && !book.away.IsInLineup(player.playerID)) reserve = player.playerID;
  }
  ASSERT_TRUE(book.Change(Room::Side::Away, {{book.away.Named(reserve), book.away.Named(runner)}}));
  EXPECT_EQ(bat(HIT, 1), std::pair(3, 1));
  // Two score: the man who had a hit is charged to the pitcher, the batter is not. That makes 3 +
  // 2 = 5 runs and 1 + 1 = 2 charged.
  EXPECT_EQ(bat(E, StandIn::Play::kScored), std::pair(5, 2)) << "all the way round on one error";
}

TEST_F(LiveServerTest, TimeOutsAndSubstitutionsFollowTheRules) {
  PlayBall();
  const StandIn::TeamBook& team = room->book.home;
  const int starter = team.pitcher(), reliever = 2021, otherStarter = 2017;
  auto change = [&](Person& by, int in, int out) {
    by.live->Tell(N_MATCH_PAUSE, true, true);
    by.live->Tell(N_MATCH_PLAYER_CHANGE, /*away*/ false, uint8_t{1}, out, in, false, false);
    for (auto status : {MatchStatus::ChangePlayerComplete, MatchStatus::BatterAdmissionComplete}) {
      BothSay(N_MATCH_STATUS, status);
    }
    EXPECT_EQ(room->phase(), Room::Phase::Pitch);
    return team.pitcher();
  };
  EXPECT_EQ(change(visitor, reliever, starter), starter);
  // Refused changes use up time-outs, too: this one, the next and the starter's attempted return
  // are the host's three. The visitor's attempt is not among them.
  EXPECT_EQ(change(host, otherStarter, starter), starter);
  EXPECT_EQ(change(host, reliever, starter), reliever);
  EXPECT_EQ(change(host, starter, reliever), reliever);
  EXPECT_EQ(change(host, reliever + 1, reliever), reliever) << "his three time-outs are used up";
  host.live->Heard();
  host.live->Tell(N_MATCH_PAUSE, false, true);
  EXPECT_THAT(host.live->Heard(), ElementsAre("E_MATCH_PAUSE", "E_MATCH_PLAYER_CHANGE")) << "or his phone stands still";
}

TEST_F(LiveServerTest, AUserWhoStaysAwayLoses) {
  PlayBall();
  Wait(60);
  EXPECT_EQ(room->statusOf(Room::Side::Home), MatchPlayerStatus::Disconnect);
  EXPECT_THAT(visitor.live->Heard(), testing::Contains("E_PLAYER_STATUS"));
  // After a minute without a pitch the host counts as gone, and the visitor's client may pitch in
  // their place, which is otherwise refused.
  Pitch(visitor);
  HoldRunners(visitor);
  EXPECT_THAT(visitor.live->Heard(), ElementsAre("E_MATCH_BALL_COUNT", "E_MATCH_THROW"));
  EXPECT_TRUE(peers.matches().IsPlaying(host.key, Versus::eModeType::Action));

  // With both gone, the match is kept for a while: it is still there after 500 seconds but not
  // after 700, and then both get a loss.
  visitor.live.reset();
  Wait(0);
  EXPECT_EQ(room->phase(), Room::Phase::Readmission);
  Wait(500);
  EXPECT_TRUE(peers.matches().IsPlaying(visitor.key, Versus::eModeType::Action)) << "it is kept for them";
  Wait(200);
  for (Person* person : {&visitor, &host}) {
    EXPECT_FALSE(peers.matches().MatchOf(person->key));
    EXPECT_EQ(StandIn::VersusRecordOf(peers, person->key).weeks[0].losses, 1);
  }
}

TEST_F(LiveServerTest, ARankedMatchCannotBeDeclinedWhileTheOpponentWaits) {
  // Asks for the lobby's information and tells whether an offer to return to the match came with
  // it. Asking again without joining declines the offer.
  auto isOffered = [&](Versus::eModeType lobby = Versus::eModeType::Action) {
    host.game->Ask(PROTOCOL_TYPE::R_VERSUS_INFO, uint8_t(lobby));
    return !host.game->Heard().empty();
  };
  for (bool isFriendly : {true, false}) {
    PlayBall({.innings = Versus::eInningType::Inning1, .isFriendly = isFriendly, .stadiumID = 1});
    for (int drops = 0; drops < 2; ++drops) {
      host.live.reset();
      Wait(0);
      EXPECT_TRUE(isOffered());
      // A friendly match is offered once, a ranked one each time and in either lobby while the
      // opponent waits.
      EXPECT_EQ(isOffered(), !isFriendly);
      EXPECT_EQ(isOffered(Versus::eModeType::Simulation), !isFriendly);
      EXPECT_EQ(Join(host, room->id), 0);
    }
  }
  for (Person* person : {&visitor, &host}) person->live.reset();
  Wait(0);
  EXPECT_TRUE(isOffered());
  EXPECT_FALSE(isOffered()) << "nobody waits for him";
  Wait(60);
  EXPECT_TRUE(isOffered()) << "the way back stays open";
}

TEST_F(LiveServerTest, NobodyLosesARankedMatchByHostingAFriendlyOne) {
  PlayBall();
  host.live.reset();
  Wait(0);
  constexpr uint8_t kIsAwaited = 4;
  // The visitor still waits in the ranked match, so the host's invitation is refused and their
  // place is kept.
  EXPECT_EQ(host.game->Ask(PROTOCOL_TYPE::R_EXERCISE_INVITE_SEND, StandIn::Users::kFirstMadeUpKey).ReadByte(),
            kIsAwaited);
  Wait(10);
  EXPECT_EQ(Join(host, room->id), 0);
}

}  // namespace
