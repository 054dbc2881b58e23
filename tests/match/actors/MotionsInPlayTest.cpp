/*
 * Follows the motions of pitcher, batter, catcher, runner and umpires through running matches, and
 * checks that the ball and the bodies move along without leaps. The fixture plays a match to its
 * first `PlayerStatusView`, and each of its tests goes on from there with `PlayUntil`, often with
 * a callback in `onFrame` that compares a picture with the one before. Where hand, inning or frame
 * length matter from the start, a test sets up a match of its own. Positions that depend on an
 * animated pose are mostly read inside `ShowInMotion`.
 */
#include "cards/PlayerBase.h"
#include "engine/Frame.h"
#include "engine/anim/Animator.h"
#include "match/actors/Gloves.h"
#include "match/actors/Judge.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameForceSystem.h"
#include "match/core/GameInfo.h"
#include "match/core/Team.h"
#include "match/core/TeamManager.h"
#include "match/core/Utility.h"
#include "match/fielding/DefenseTypes.h"
#include "match/physics/BallManager.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/PlayedGame.h"
#include "tests/support/match/ScriptedField.h"

using namespace Match;
using enum E_PLAYER_POSITION;
using testing::EndsWith;

namespace {

class MotionsInPlay : public GameTest {
 protected:
  // An `ASSERT` cannot be used in a constructor, as it returns from the function. A failure here
  // therefore does not keep the test from running.
  MotionsInPlay() { EXPECT_TRUE(game.PlayUntil(StateType::PlayerStatusView)) << game.trouble; }
  // Runs after each test of the fixture, while `game` still exists, so an error logged at any time
  // fails that test.
  ~MotionsInPlay() override { EXPECT_THAT(game.log.errors, testing::IsEmpty()); }

  /// Lets the motions go on while the match is paused.
  void Animate(float seconds) {
    game.match().SetGameState(StateType::Pause, true);
    for (float time = 0; time < seconds; time += Time::delta) game.Frame();
  }
  static std::string StateOf(const auto& person) { return std::string(person->animator->statePath()); }

  // Must stay before `players`, which refers to a part of this match.
  PlayedGame game{LeagueGame::Scheduled(2), 2};
  PlayerManager& players = game.match().playerMgr;
};

}  // namespace

TEST_F(MotionsInPlay, EveryDeliveryAndEverySwingIsReportedOnce) {
  int throws = 0, contacts = 0, swings = 0;
  // The handler counts the event and also calls `OnPitcherThrow`, so that the delivery still has
  // its effect in the match.
  game.match().SetOnAnimatorEventFunction(AnimatorEventType::Throw, [&](Player& pitcher) {
    ++throws;
    Vec3 hand = pitcher.playerThrowHand->position();
    // The rubber is 18.44 m from the plate, so the hand has to be about a metre in front of it.
    EXPECT_LT(hand.z, 17.4f) << "the ball leaves in front of the rubber";
    // The pitcher faces the plate, so his left hand is on the side where `x` is positive.
    EXPECT_EQ(hand.x > 0, pitcher.isLeftHand);
    players.OnPitcherThrow();
  });
  game.match().SetOnAnimatorEventFunction(AnimatorEventType::Hit, [&](Player&) {
    ++contacts;
    players.HitBall();
  });
  for (int pitch = 1; pitch <= 50; ++pitch) {
    ASSERT_TRUE(game.PlayUntil(StateType::Throw)) << game.trouble;
    ASSERT_TRUE(game.PlayUntil(StateType::TurnEnd)) << game.trouble;
    const GameInfo& info = game.match().gameInfo;
    // Relies on the bunts standing next to each other in `SwingType`, from `BuntOut` to
    // `BuntFoul`.
    bool isBunt = info.swing.swingType >= SwingType::BuntOut && info.swing.swingType <= SwingType::BuntFoul;
    // A swing is reported even if it misses, unless the pitch hits the batter. A bunt counts only
    // if it meets the ball.
    swings += isBunt ? info.isHit : info.swing.isSwing && !info.isHitByPitch;
    // Compared after each pitch, so that the test stops at the first one reported twice or not at
    // all.
    ASSERT_EQ(throws, pitch);
    ASSERT_EQ(contacts, swings);
  }
  EXPECT_GT(swings, 10);
}

TEST_F(MotionsInPlay, APitchIsSeenToLeaveTheHandAndToEndInTheMitt) {
  const BallManager& ball = game.match().ballMgr;
  std::optional<Vec3> last;
  int taken = 0;
  auto look = [&] {
    StateType state = game.match().GetGameState();
    // `last` is set only while the ball is in flight, so `isTaken` holds for just the one picture
    // in which the flight has ended.
    bool isThrown = state == StateType::Throw, isTaken = state == StateType::ThrowEnd && last;
    Vec3 place = ball.GetBallPos(), from = last ? *last : players.pitcher()->playerThrowHand->position();
    // A ball that hits the batter does not end in the mitt, so its last picture is not measured.
    if (isThrown || (isTaken && !game.match().gameInfo.isHitByPitch)) {
      // The first picture must show the ball within 0.1 m of the hand. After that it may cover 0.9
      // m: at 45 m/s and 1/60 s it covers 0.75.
      EXPECT_LT(Distance(from, place), last ? 0.9f : 0.1f) << "from picture to picture";
      EXPECT_GT(place.z, -1.1f) << "through the catcher";
    }
    taken += isTaken;
    // Forgetting the place after the flight makes the next pitch start from the hand again.
    last = isThrown ? std::optional(place) : std::nullopt;
  };
  game.onFrame = [&] { ShowInMotion(look); };
  ASSERT_TRUE(game.PlayUntil([&] { return taken >= 25; })) << game.trouble;
}

TEST_F(GameTest, EveryDeliveryReleasesTheBallFromTheHandAtALowFrameRate) {
  for (int hand = 0; hand < ToInt(PlayerPitcherHand::Max); ++hand) {
    Ptr<DataManager> setUp = LeagueGame::Scheduled(2);
    Ptr<PlayerBase> card = setUp->teamMgr->homeTeam()->startPitcher();
    // The card gets a changed copy of its data, so whoever else holds the old row does not see the
    // new hand. This comes before the `PlayedGame` that uses the card.
    auto row = MakePtr<PlayerData>(*card->playerData);
    row->handPitch = PlayerPitcherHand{hand};
    card->playerData = row;
    PlayedGame game(setUp, 2);
    // At ten frames a second the moment of release mostly falls between two frames, yet the ball
    // must start from the palm.
    game.frameLength = 0.1f;
    for (int pitches = 0; pitches < 3; ++pitches) {
      ASSERT_TRUE(game.PlayUntil(StateType::Throw)) << game.trouble;
      ShowInMotion([&] {
        Vec3 palm = game.match().playerMgr.pitcher()->playerThrowHand->position();
        EXPECT_LT(Distance(game.match().ballMgr.GetBallPos(), palm), 0.1f) << NameOf(row->handPitch);
      });
    }
  }
}

TEST_F(MotionsInPlay, ThePitcherCatchesTheBallThatTheCatcherThrowsBack) {
  const BallManager& ball = game.match().ballMgr;
  int thrown = 0, caught = 0;
  bool isOnItsWay = false;
  auto look = [&] {
    const GameInfo& info = game.match().gameInfo;
    // A throw after a ball or a strike, with nobody stealing, is the catcher's throw back to the
    // pitcher.
    bool isLoose = ball.ballType == BallType::ThrowBall &&
                   IsAnyOf(info.hitResult, HitResult::Ball, HitResult::Strike) && !info.isSteal();
    // Goes on only when a throw begins or ends: `exchange` stores the new value and returns the
    // old one.
    if (std::exchange(isOnItsWay, isLoose) == isLoose) return;
    thrown += isLoose;
    // A throw that ends in anything but a catch is not counted, which leaves `caught` behind
    // `thrown`.
    if (isLoose || ball.ballType != BallType::CatchBall) return;
    ++caught;
    Vec3 glove = players.pitcher()->playerGlove->position();
    EXPECT_LT(Distance(ball.GetBallPos(), glove), 0.8f) << StateOf(players.pitcher());
    EXPECT_GT(glove.y, 1.4f) << "he holds it up";
  };
  game.onFrame = [&] { ShowInMotion(look); };
  // Waits until no throw is in the air, as the last one would otherwise be counted as thrown but
  // not as caught.
  ASSERT_TRUE(game.PlayUntil([&] { return thrown >= 30 && !isOnItsWay; })) << game.trouble;
  EXPECT_EQ(caught, thrown);
}

TEST_F(MotionsInPlay, ThePitcherGetsTheBallBackFromAnyDistance) {
  for (float distance : {0.f, 0.4f, 3.f, 20.f, 90.f}) {
    ASSERT_TRUE(game.PlayUntil(StateType::BatterAdmission)) << game.trouble;
    Vec3 place = players.pitcher()->GetPosition();
    ThrowBack(game.match(), place + Vec3(distance, 1.8f, 0), place);
    for (float time = 0; time < 2; time += Time::delta) game.Frame();
    // A ball he holds hangs below him in the scene. Two seconds must do, whether it starts at his
    // own place or 90 m away.
    EXPECT_TRUE(game.match().ballMgr.ballObject->IsUnder(*players.pitcher()->playerObject)) << distance;
  }
}

TEST_F(MotionsInPlay, ThePitcherWalksBackToTheRubberAfterAFoul) {
  const GameManager& match = game.match();
  auto isFoul = [&] { return match.GetGameState() == StateType::Hit && match.gameInfo.hitResult == HitResult::Foul; };
  ASSERT_TRUE(game.PlayUntil(isFoul)) << game.trouble;
  Vec3 place = players.pitcher()->GetFootStepPos_YZero();
  game.onFrame = [&] {
    // A pitcher put back on the rubber at once would cover the whole way in a single picture.
    Vec3 before = std::exchange(place, players.pitcher()->GetFootStepPos_YZero());
    EXPECT_LT(Distance(before, place), 0.4f) << StateOf(players.pitcher());
  };
  ASSERT_TRUE(game.PlayUntil(StateType::ThrowStart)) << game.trouble;
}

TEST_F(MotionsInPlay, APitchOrderedInTheMiddleOfAPickOffIsThrown) {
  GameManager& match = game.match();
  // A pick-off needs a runner on first.
  players.CreateRunner(ePP_RUNNER_1B, match.attackTeam->batters[8]->matchId());
  ASSERT_TRUE(game.PlayUntil(StateType::PitchAndSteal)) << game.trouble;
  match.EditInfo().pitch.holdBase = BaseType::Base_1;
  // Waits for the pick-off motion itself, so that the order below arrives while it is running.
  ASSERT_TRUE(game.PlayUntil([&] { return StateOf(players.pitcher()).find("P_HOLD") != std::string::npos; }))
      << game.trouble;
  match.SetGameState(StateType::PitchAndSteal, true);
  // Takes back the order to hold the runner before the pitch is ordered, so that the next state
  // starts a pitch and no second pick-off.
  match.EditInfo().pitch.holdBase = BaseType::Max;
  match.SetGameState(StateType::ThrowStart, true);
  EXPECT_TRUE(game.PlayUntil([&] { return match.GetGameState() == StateType::Throw; })) << game.trouble;
}

TEST_F(MotionsInPlay, AfterAStrikeoutTheCatcherStaysBehindThePlate) {
  Ref<Player> catcher = players.GetPlayer(ePP_C);
  Ref<Object> hips = catcher->playerObject->Find("Bip001 Pelvis");
  auto isThrowing = [&] { return StateOf(catcher).find("HD_STRIKEOUT_THROW") != std::string::npos; };
  float farthest = 0;
  for (int throws = 0; throws < 2; ++throws) {
    ASSERT_TRUE(game.PlayUntil(isThrowing)) << game.trouble;
    Vec3 place = Flat(hips->position());
    // Heights are left out, so getting up from the crouch does not count as leaving his place.
    game.onFrame = [&] { farthest = std::max(farthest, Distance(Flat(hips->position()), place)); };
    ASSERT_TRUE(game.PlayUntil([&] { return !isThrowing(); })) << game.trouble;
    // The callback refers to `place`, which ends with this round of the loop.
    game.onFrame = {};
  }
  EXPECT_LT(farthest, 0.4f);
}

TEST_F(GameTest, AfterTheLastStrikeoutTheCatcherJogsOffToHisOwnDugout) {
  // How fast the catcher may move, in metres a second.
  constexpr float kFastest = 6;
  // Each half has the other team in the field, so both dugouts are tried.
  for (bool isBottom : {false, true}) {
    ScriptedField field;
    field.StrikeOut({"---", 2, isBottom});
    const Player& catcher = *Game().defenseTeam->catcher();
    const Vec3 plate = catcher.playerObject->Find("Bip001 Pelvis")->position();
    Vec3 place = plate;
    float fastest = 0;
    field.game.onFrame = [&] {
      Vec3 before = std::exchange(place, catcher.playerObject->Find("Bip001 Pelvis")->position());
      // Divided by the length of the frame, the distance becomes a speed in metres a second.
      fastest = std::max(fastest, Distance(before, place) / field.game.frameLength);
    };
    for (int frame = 0; frame < 120; ++frame) field.game.Frame();
    EXPECT_LT(fastest, kFastest);
    EXPECT_GT(std::abs(place.x - plate.x), 5);
    // The side of first base is where `x` is positive.
    EXPECT_EQ(place.x > 0, Utility::Is1BDugOut(catcher.isHomeTeam));
  }
}

TEST_F(MotionsInPlay, TheCatcherStandsUpForAnIntentionalWalkAtALowFrameRate) {
  ASSERT_TRUE(game.PlayUntil(StateType::PitchAndSteal)) << game.trouble;
  // Lengthened only now, so the match has come this far at its usual frame rate.
  game.frameLength = 0.05f;
  game.match().gameInterface.OnBallsThrow();
  ASSERT_TRUE(game.PlayUntil(StateType::Throw)) << game.trouble;
  EXPECT_THAT(StateOf(players.GetPlayer(ePP_C)), testing::HasSubstr("C_SITUATION.WALK_"));
}

TEST_F(MotionsInPlay, TheCatcherCrouchesBeforeANewBatterComes) {
  for (int batters = 0; batters < 6; ++batters) {
    ASSERT_TRUE(game.PlayUntil(StateType::BatterAdmission)) << game.trouble;
    // The hips of a standing man are about twice as high.
    EXPECT_LT(players.GetPlayer(ePP_C)->playerObject->Find("Bip001 Pelvis")->position().y, 0.5f);
  }
}

TEST_F(MotionsInPlay, TheBatterStaysInHisBoxBetweenTwoPitches) {
  const GameManager& match = game.match();
  // The same batter has to stay for another pitch, so turns that bring up the next one are passed
  // over.
  auto isTaken = [&] { return match.GetGameState() == StateType::TurnEnd && !match.gameInfo.IsNextBatter(); };
  ASSERT_TRUE(game.PlayUntil(isTaken)) << game.trouble;
  Vec3 place = players.batter()->GetFootStepPos_YZero();
  game.onFrame = [&] {
    Vec3 before = std::exchange(place, players.batter()->GetFootStepPos_YZero());
    EXPECT_LT(Distance(before, place), 0.05f) << StateOf(players.batter());
  };
  ASSERT_TRUE(game.PlayUntil(StateType::ThrowStart)) << game.trouble;
}

TEST_F(MotionsInPlay, ARunnerShufflesOutToHisLead) {
  players.CreateRunner(ePP_RUNNER_2B, game.match().attackTeam->batters[8]->matchId());
  game.match().gameForce.Start();  // Prevents a pick-off.
  Ref<Object> hips = players.GetPlayer(ePP_RUNNER_2B)->playerObject->Find("Bip001 Pelvis");
  game.match().gameInterface.OnReset();
  // One frame lets the reset take effect before his place is read.
  game.Frame();
  Vec3 place = hips->position();
  // `exchange` returns the old place by value, so the result does not depend on which argument is
  // evaluated first.
  game.onFrame = [&] { EXPECT_LT(Distance(std::exchange(place, hips->position()), hips->position()), 0.6f); };
  ASSERT_TRUE(game.PlayUntil(StateType::Throw)) << game.trouble;
  // Proves that he did move out, as a runner who stays on the base passes the check above.
  EXPECT_GT(Distance(Flat(place), Utility::GetBasePos(2)), 2.5f);
}

TEST_F(MotionsInPlay, BatterAndCatcherSetOffWithoutAJerk) {
  // In metres: by how much a person's movement within one frame may differ from that within the frame before.
  constexpr float kJerk = 0.1f;
  struct Hips {
    Vec3 place{0}, way{0};
  };
  std::array<Hips, 2> seen;
  int hits = 0, pictures = 0, jerks = 0;
  auto look = [&] {
    bool isHit = game.match().GetGameState() == StateType::Hit;
    // Counts a hit once, in its first picture.
    hits += isHit && pictures == 0;
    pictures = isHit ? pictures + 1 : 0;
    for (int i = 0; i < Count(seen); ++i) {
      Vec3 place = players.GetPlayer(i == 0 ? ePP_BATTER : ePP_C)->playerObject->Find("Bip001 Pelvis")->position();
      Vec3 way = place - std::exchange(seen[i].place, place), before = std::exchange(seen[i].way, way);
      // Comparing two movements takes three places, and from the third picture on all of them
      // belong to this hit.
      jerks += pictures > 2 && Distance(way, before) > kJerk;
    }
  };
  game.onFrame = [&] { ShowInMotion(look); };
  ASSERT_TRUE(game.PlayUntil([&] { return hits >= 30; })) << game.trouble;
  EXPECT_LE(jerks, 5);
}

TEST_F(MotionsInPlay, TheBallLeavesAFieldersHandAndEndsInAGlove) {
  const BallManager& ball = game.match().ballMgr;
  BallType type = ball.ballType;
  Vec3 place = ball.GetBallPos();
  std::vector<float> jumps;
  game.onFrame = [&] {
    // True if the ball was held in one frame and not in the other, so it covers both a throw and a
    // catch.
    bool changesHands = (type == BallType::CatchBall) != (ball.ballType == BallType::CatchBall);
    // A ball without a type has no place worth comparing.
    bool isSeen = type != BallType::None && ball.ballType != BallType::None;
    if (changesHands && isSeen && game.match().GetGameState() == StateType::Control)
      jumps.push_back(Distance(place, ball.GetBallPos()));
    // Stored after the comparison, so that the next frame finds this one's values.
    type = ball.ballType;
    place = ball.GetBallPos();
  };
  ASSERT_TRUE(game.PlayUntil([&] { return jumps.size() >= 30; })) << game.trouble;
  // A thrown ball covers some 0.6 m in each frame.
  EXPECT_LT(std::accumulate(jumps.begin(), jumps.end(), 0.f) / jumps.size(), 0.8f);
  EXPECT_LT(std::ranges::max(jumps), 3);
}

TEST_F(MotionsInPlay, TheUmpireOfTheBaseMakesTheCall) {
  players.JudgeRunnerOut(true, 1, false);
  players.JudgeRunnerOut(false, 4, true);
  // There is no base 7, so this call must change nothing.
  players.JudgeRunnerOut(true, 7, false);
  // The third base umpire gets no call but is told to wait, and must show his set pose.
  players.SetJudgementWait(3);
  // After a strikeout the call at second must lead to no gesture: its umpire is expected to stay
  // in `JD_basic`.
  game.match().EditInfo().hitResult = HitResult::StrikeOut;
  players.JudgeRunnerOut(true, 2, false);
  Animate(0.1f);
  EXPECT_THAT(StateOf(players.GetJudge(ePP_JUDGE_1B)), EndsWith("JD_Out_Normal"));
  EXPECT_THAT(StateOf(players.GetJudge(ePP_JUDGE_2B)), EndsWith("JD_basic"));
  EXPECT_THAT(StateOf(players.GetJudge(ePP_JUDGE_3B)), EndsWith("JD_set"));
  EXPECT_THAT(StateOf(players.GetJudge(ePP_JUDGE_H)), EndsWith("CH_Safe_Dynamic"));
}

TEST_F(MotionsInPlay, AWalkOffHitIsCelebratedAtFirstBaseAndThenAtHome) {
  Team& team = *game.match().attackTeam;
  // Makes the ninth batter the hero.
  team.SetBattingOrder(8);
  players.CreateBatter();
  auto expectRing = [&](std::string_view clip, int base) {
    // The hero in slot 8 plays the clip without a suffix. The others get their slot plus one, so
    // slot 5 plays `_6p`.
    for (auto [slot, place] : {std::pair(0, "_1p"), {1, "_2p"}, {5, "_6p"}, {8, ""}}) {
      EXPECT_THAT(StateOf(team.batters[slot]), EndsWith(Format("{0}{1}", clip, place)));
      EXPECT_LT(Distance(team.batters[slot]->GetFootStepPos_YZero(), Utility::GetBasePos(base)), 2);
    }
  };
  players.Celebrate({.hero = team.curBatter(), .isHit = true});
  Animate(0.5f);
  expectRing("hit_ceremony", 1);
  EXPECT_FALSE(players.pitcher()->playerObject->activeSelf());
  // Not the whole order joins the ring: slot 7 has no model.
  EXPECT_FALSE(team.batters[7]->playerObject);
  // Two seconds after the start the same people must stand around home, which is base 4.
  Animate(1.5f);
  expectRing("homerun_ceremony", 4);
}
