/*
 * Checks that people on the field are drawn apart from each other, and out of the way of throws
 * and of the viewer's sight. A `ScriptedField` plays chosen or random hits, and a callback in
 * `onFrame` measures the people while the play runs. A person's `Elbowroom` knows his own place,
 * while its body stands where he is drawn for as long as a `ShowInMotion` callback runs, so drawn
 * places are measured inside one. The callbacks write to locals of the test, which are judged once
 * `Hit` has returned.
 */
#include "engine/Frame.h"
#include "engine/draw/Elbowroom.h"
#include "match/actors/Judge.h"
#include "match/actors/PlayerManager.h"
#include "match/camera/GameCamera.h"
#include "match/core/Utility.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/ScriptedField.h"

using namespace Match;
using enum E_PLAYER_POSITION;

namespace {

struct Figure {
  std::string name;
  Ref<Elbowroom> room;

  /// Where the person is drawn: beside his place if he makes way for somebody. Only valid within `ShowInMotion`.
  Vec3 drawnAt() const { return Flat(room->body->position()); }
  // Leads from where he is drawn back to his own place, and is zero while he makes way for nobody.
  Vec3 aside() const { return room->place() - drawnAt(); }
};

std::vector<Figure> PeopleOnField(const PlayerManager& players) {
  std::vector<Figure> people;
  // Takes players and umpires alike, and leaves out whoever is missing or hidden.
  auto add = [&](E_PLAYER_POSITION role, const auto& person) {
    if (person && person->playerObject && person->playerObject->activeInHierarchy())
      people.push_back({NameOf(role), person->playerObject->template Get<Elbowroom>()});
  };
  for (auto role : kFielderRoles) add(role, players.GetPlayer(role));
  for (auto role : kAttackerRoles) add(role, players.GetPlayer(role));
  for (auto role : kUmpireRoles) add(role, players.GetJudge(role));
  return people;
}

/// Where the person is drawn. Only valid within `ShowInMotion`.
Vec3 DrawnAt(const auto& person) { return Flat(person->playerObject->template Get<Elbowroom>()->body->position()); }

TEST_F(GameTest, NobodyOnTheFieldRunsThroughAnotherOrIsPushedAsideWithAJolt) {
  // The hips of two people may come no closer than `kShoulders` metres. Nobody may be pushed aside faster than `kJolt`
  // metres a second, or jump back and forth by more than `kTremble` metres between pictures.
  constexpr float kShoulders = 0.5f, kJolt = 16, kTremble = 0.06f;
  constexpr std::array<std::string_view, 5> kBases{"---", "1--", "-2-", "1-3", "12-"};
  ScriptedField field;
  std::set<std::string> faults;
  struct Step {
    Vec3 aside, way{0};
  };
  // Keyed by name, because the figures are collected anew for each picture.
  std::map<std::string, Step> before;
  int pictures = 0;
  auto fault = [&](std::string what) { faults.insert(Format("{0} in {1}", what, field.game.match().GetGameState())); };
  field.onFrame = [&] {
    ShowInMotion([&] {
      const std::vector<Figure> people = PeopleOnField(field.game.match().playerMgr);
      for (const Figure& one : people) {
        for (const Figure& other : people) {
          // Comparing the names takes each pair once and never a person with himself.
          if (other.name < one.name && Distance(one.drawnAt(), other.drawnAt()) < kShoulders)
            fault(one.name + " is in " + other.name);
        }
        // A person seen for the first time starts with his present offset, so his appearance is no
        // jolt.
        Step& last = before.try_emplace(one.name, Step{one.aside()}).first->second;
        // `way` is the change of his offset since the last picture, and `wayBefore` the change
        // before that.
        const Vec3 way = one.aside() - std::exchange(last.aside, one.aside()), wayBefore = std::exchange(last.way, way);
        // The limit is a speed, so it grows with the length of the frame: at 1/60 s a person may
        // be shifted by about 0.27 m.
        if (Magnitude(way) > kJolt * Time::delta) fault(one.name + " is jolted");
        // The product is negative if he is pushed back against his last movement. 0.1 m one way
        // and 0.05 m back give -0.005, which is beyond the limit of -0.0036.
        if (glm::dot(way, wayBefore) < -kTremble * kTremble) fault(one.name + " trembles");
      }
      ++pictures;
    });
  };
  for (int i = 0; i < 25; ++i) {
    // People stand elsewhere when the next hit begins, and that change must not count as a jolt.
    before.clear();
    const ScriptedField::Swing swing{Random::Float(20, 42), Random::Float(-8, 45), Random::Float(-40, 40)};
    field.Hit({kBases[i % kBases.size()]}, swing);
    EXPECT_THAT(faults, testing::IsEmpty())
        << Format("{0}: {1} m/s, up {2}, right {3}", kBases[i % kBases.size()], swing.speed, swing.up, swing.right);
    // A failed expectation does not end the loop, so the faults are dropped here to be reported
    // for their own hit alone.
    faults.clear();
  }
  // Without any pictures there would be no faults either.
  EXPECT_GT(pictures, 1000);
}

TEST_F(GameTest, UmpiresMakeWayForFielders) {
  struct Case {
    const char* name;
    ScriptedField::Swing swing;
    E_PLAYER_POSITION umpire, fielder;
  };
  constexpr float kOutOfTheWay = 1.5f;
  ScriptedField field;
  const PlayerManager& players = field.game.match().playerMgr;
  // A swing is speed, angle upwards and angle to the right. The 100 degrees of the pop-up are 10
  // past the vertical, which sends the ball backwards.
  for (const Case& play : {Case{"he only walks to second", {42, 1, -13}, ePP_JUDGE_2B, ePP_2B},
                           Case{"he runs after the ball", {38, 1, 5}, ePP_JUDGE_2B, ePP_2B},
                           Case{"a pop-up behind the plate", {19, 100, 10}, ePP_JUDGE_H, ePP_C}}) {
    float nearest = 100, wouldBe = 100;
    field.onFrame = [&] {
      Ref<Object> umpire = players.GetJudge(play.umpire)->playerObject;
      Ref<Object> fielder = players.GetPlayer(play.fielder)->playerObject;
      auto apart = [&] {
        return Distance(Flat(umpire->Get<Elbowroom>()->body->position()),
                        Flat(fielder->Get<Elbowroom>()->body->position()));
      };
      const bool isInPlay = field.game.match().GetGameState() == StateType::Control;
      // Measured outside `ShowInMotion`, where nobody has been moved aside yet. It proves that the
      // play does bring the two together, without which the second expectation would mean little.
      if (isInPlay) wouldBe = std::min(wouldBe, apart());
      ShowInMotion([&] { nearest = isInPlay ? std::min(nearest, apart()) : nearest; });
    };
    field.Hit({}, play.swing);
    EXPECT_LT(wouldBe, 1) << play.name << ": the umpire is not in his way";
    EXPECT_GT(nearest, kOutOfTheWay) << play.name;
  }
}

TEST_F(GameTest, AFirstBasemanOnHisWayBackToTheBagPassesThePitcher) {
  constexpr float kElbows = 0.9f;
  ScriptedField field;
  const GameManager& match = field.game.match();
  for (auto [speed, right] : {std::pair{20, 30}, {34, 34}, {34, 38}}) {
    float nearest = 100;
    field.onFrame = [&] {
      if (match.GetGameState() != StateType::Control) return;
      ShowInMotion([&] {
        nearest = std::min(
            nearest, Distance(DrawnAt(match.playerMgr.GetPlayer(ePP_P)), DrawnAt(match.playerMgr.GetPlayer(ePP_1B))));
      });
    };
    // The factor `1.f` turns the integers into floats, as braces allow no narrowing.
    field.Hit({}, {1.f * speed, 1, 1.f * right, ScriptedField::Hands::Fumble});
    EXPECT_GT(nearest, kElbows) << speed << " m/s, right " << right;
  }
}

TEST_F(GameTest, AFirstBasemanWhoHasThrownLeavesTheLineOfTheReturnThrow) {
  constexpr float kClear = 0.6f, kNearlyThere = 8;
  ScriptedField field;
  const GameManager& match = field.game.match();
  for (int right : {36, 40, 42}) {
    std::optional<float> off;
    field.onFrame = [&] {
      const Vec3 ball = Flat(match.ballMgr.GetBallPos());
      // The holder is already the man the ball is thrown to: here the second baseman, who covers
      // first.
      const bool isThrownToFirst = match.ballMgr.ballType == BallType::ThrowBall &&
                                   match.defenseAIMgr.holder() == match.defenseAIMgr.GetDefensePlayer(ePP_2B);
      ShowInMotion([&] {
        // Measures once, in the first picture with the ball within 8 m of the base.
        if (off || !isThrownToFirst || Distance(ball, Utility::GetBasePos(1)) > kNearlyThere) return;
        const Vec3 receiver = DrawnAt(match.playerMgr.GetPlayer(ePP_2B));
        // The cross product with a vector of length 1 gives the distance from the line of the
        // throw: a man 3 m along it and 0.7 m beside it yields 0.7.
        off = Magnitude(glm::cross(DrawnAt(match.playerMgr.GetPlayer(ePP_1B)) - receiver, Normalized(ball - receiver)));
      });
    };
    // The first baseman throws to the shortstop, who throws back to the second baseman at first.
    EXPECT_EQ(field.Hit({"1--"}, {32, 1, 1.f * right}).fielders, "3-6-4");
    // If the throw was never seen, the 0 makes the test fail.
    EXPECT_GT(off.value_or(0), kClear) << "right " << right;
  }
}

TEST_F(GameTest, TheUmpireHidesNoCatchBehindThePlate) {
  constexpr float kBeside = 1.3f;
  ScriptedField field;
  const GameManager& match = field.game.match();
  for (const ScriptedField::Swing& popUp :
       {ScriptedField::Swing{19, 92, -30}, {19, 92.5f, 20}, {19, 93, 0}, {19, 93, 30}}) {
    float beside = 0;
    field.onFrame = [&] {
      if (match.GetGameState() != StateType::Control || match.ballMgr.ballType != BallType::HitBall) return;
      ShowInMotion([&] {
        const Vec3 catcher = DrawnAt(match.playerMgr.GetPlayer(ePP_C));
        const Vec3 sight = Normalized(catcher - Flat(match.gameCamera.GetCameraObj()->position()));
        // The umpire's distance from the line of sight through the catcher, whether he stands
        // before or behind him. Each picture overwrites the last, so the one shortly before the
        // catch decides.
        beside = Magnitude(glm::cross(DrawnAt(match.playerMgr.GetJudge(ePP_JUDGE_H)) - catcher, sight));
      });
    };
    EXPECT_EQ(field.Hit({}, popUp).fielders, "2");
    EXPECT_GT(beside, kBeside) << popUp.up << " " << popUp.right;
  }
}

}  // namespace
