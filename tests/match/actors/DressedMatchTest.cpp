/*
 * Plays a league match until a pitch is about to be thrown, then checks what the players visibly
 * wear and how much there is to draw. The fixture holds the match's set-up before play, so a test
 * first edits cards, equipment or preferences and then hands the set-up to a `PlayedGame`. After
 * that it reads a player's visible child objects and equipment data, or builds a draw list for a
 * camera of its own.
 */
#include "cards/PlayerBase.h"
#include "cards/equipment/EquipType.h"
#include "engine/draw/MeshRenderer.h"
#include "engine/draw/SceneCamera.h"
#include "engine/draw/SceneList.h"
#include "engine/scene/World.h"
#include "engine/services/Preferences.h"
#include "match/actors/PlayerManager.h"
#include "match/actors/PlayerParts.h"
#include "match/camera/GameCamera.h"
#include "match/core/Team.h"
#include "match/core/TeamManager.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/PlayedGame.h"

namespace {

using Match::StateType;

class DressedMatch : public GameTest {
 protected:
  /// The player's visible meshes whose names begin with `kind`.
  static std::vector<std::string> Worn(const Match::Player& player, std::string_view kind) {
    std::vector<std::string> names;
    for (const Object* part : player.playerObject->children()) {
      if (part->activeSelf() && part->name.starts_with(kind)) names.push_back(part->name);
    }
    return names;
  }

  Ptr<Match::DataManager> setUp = LeagueGame::Scheduled(0);
  // Declared after `setUp` because members are initialized in this order and this one reads it.
  Ptr<PlayerBase> leadOff = setUp->teamMgr->awayTeam()->GetLineupBatter(0);
};

TEST_F(DressedMatch, ASwitchHitterHasTheHelmetAndBatForTheSideHeBatsFrom) {
  constexpr int kPlainBat = 1011, kItsLeftPart = 30100030;
  leadOff->EditPlayerData().hand = PlayerHand::RTBH;
  leadOff->OnEquip(EquipType::Bat, kPlainBat);
  // A switch hitter bats from the side opposite to the pitching hand, so against this left-hander
  // he bats right: the test expects the `_R` helmet, but the `_L` bat.
  setUp->teamMgr->homeTeam()->startPitcher()->EditPlayerData().handPitch = PlayerPitcherHand::L_Over;
  PlayedGame game(setUp, 1);
  ASSERT_TRUE(game.PlayUntil(StateType::ThrowStart)) << game.trouble;

  Match::Player& batter = *game.match().playerMgr.batter();
  EXPECT_EQ(Worn(batter, "IT_bat"), std::vector<std::string>{"IT_bat_L"});
  EXPECT_EQ(batter.parts->GetEquipPartsData(PartsType::Atk, PlayerEquipParts::batL)->nPartsUID, kItsLeftPart);
  // Stops the test here if the list is empty, because the next line reads its first element.
  ASSERT_EQ(Count(Worn(batter, "IT_helmet")), 1);
  EXPECT_TRUE(Worn(batter, "IT_helmet")[0].ends_with("_R"));

  // Now he has to bat left. One helmet must still be visible, so the old one has to vanish when
  // the other appears.
  game.match().defenseTeam->pitcher()->playerBase->EditPlayerData().handPitch = PlayerPitcherHand::R_Side;
  batter.parts->CheckSwitchParts();
  batter.parts->ActivePlayerRoleParts();
  ASSERT_EQ(Count(Worn(batter, "IT_helmet")), 1);
  EXPECT_TRUE(Worn(batter, "IT_helmet")[0].ends_with("_L"));
  EXPECT_FALSE(game.log.Has("missing"));
}

TEST_F(DressedMatch, ACatcherWhoIsHiddenLeavesNoGogglesInTheAir) {
  constexpr int kGoggles = 4015, kBatters = 9;
  Preferences::SetInt("InGame_Display_Goggle", 1);
  // The whole order gets goggles, so the catcher wears them wherever he bats.
  for (int i = 0; i < kBatters; ++i) {
    setUp->teamMgr->homeTeam()->GetLineupBatter(i)->OnEquip(EquipType::BatterGoggles, kGoggles);
  }
  PlayedGame game(setUp, 1);
  ASSERT_TRUE(game.PlayUntil(StateType::ThrowStart)) << game.trouble;
  Match::GameManager& match = game.match();
  Match::Player& catcher = *match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_C);
  const auto* goggles = catcher.parts->GetEquipPartsData(PartsType::Common, PlayerEquipParts::glass);
  ASSERT_TRUE(goggles);
  // Hidden first and shown second, so that the goggles must also come back.
  for (bool isSeen : {false, true}) {
    match.gameCamera.cameraSetter.isActiveCatcherArm = isSeen;
    match.playerMgr.ExceptActiveParts(E_PLAYER_POSITION::ePP_C);
    EXPECT_EQ(goggles->goParts->activeSelf(), isSeen);
  }
}

TEST_F(DressedMatch, AFullFieldStaysWithinItsDrawCallsAndTriangles) {
  PlayedGame game(setUp, 1);
  ASSERT_TRUE(game.PlayUntil(StateType::ThrowStart)) << game.trouble;
  for (int slot = 1; slot <= 3; ++slot) {
    auto base = static_cast<E_PLAYER_POSITION>(ToInt(E_PLAYER_POSITION::ePP_BATTER) + slot);
    game.match().playerMgr.CreateCharater_Force(*game.match().attackTeam->batters[slot], base);
  }
  // The stadium would otherwise count towards the limits, which are meant for the people.
  World::Inst().Find("[Stadium]")->SetActive(false);
  auto camera = Object::Create("HighBehindHome")->Add<SceneCamera>();
  camera->object().SetPosition({0, 14, -24});
  camera->object().LookAt({0, 0, 30});

  SceneList list;
  list.Build(*camera);
  // The lower limit keeps an empty picture from passing.
  EXPECT_GT(list.triangleCount(), 20'000);
  EXPECT_LT(list.triangleCount(), 80'000);
  EXPECT_LT(Count(list.batches()), 110);
}

}  // namespace
