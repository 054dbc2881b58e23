/*
 * Checks how skills, team badges and missions answer to the state of a match. The fixture stages a
 * situation on a simulated match, and the tests edit the score, the outs or the lineup through the
 * game manager. A skill's condition is asked for directly, while bonuses are read from the player
 * after RefreshGamePlayers, which therefore follows each edit. Each test gets a fixture and a
 * match of its own, so edits do not carry over.
 */
#include "cards/PlayerBase.h"
#include "cards/tables/SkillListTBL.h"
#include "match/core/GameManager.h"
#include "match/core/GameMission.h"
#include "match/core/Instance.h"
#include "match/core/skills/SkillCasting.h"
#include "match/core/skills/TeamAbilityCasting.h"
#include "match/records/GameRecorder.h"
#include "tests/support/Tables.h"
#include "tests/support/match/SimulatedMatch.h"

using namespace Match;

namespace {

/// A skill changes players' stats while its condition holds, such as two outs.
class Skills : public testing::Test {
 protected:
  // There are runners on first and third and two outs, which the conditions below rely on.
  Skills() {
    match.Stage("1-3", 2);
    batter->playerRole = E_PLAYER_POSITION::ePP_BATTER;
    pitcher->playerRole = E_PLAYER_POSITION::ePP_P;
  }

  static float Power(const Ref<Player>& player) { return player->playerStatus->GetStatus(PlayerStatusType::B_Power); }

  // The match has to stay the first member: members are set up in order of declaration, and the
  // ones below reach into the game through Instance. The batter and the pitcher are fetched once,
  // before the constructor stages the situation, and do not follow later substitutions.
  SimulatedMatch match;
  GameManager& game = *Instance::gameMgr;
  Ref<Player> batter = game.attackTeam->curBatter(), pitcher = game.defenseTeam->pitcher();
};

// The batter's side leads by two runs, the count has two strikes, and a double by this batter off
// this pitcher is on record. Each condition is then asked from both sides, since the same
// situation can hold for one and not for the other.
TEST_F(Skills, ConditionsReadTheSituationFromThePlayersSide) {
  using enum SkillTermsType;
  game.EditInfo().AddScore(2);
  game.EditInfo().SetStrikeCount(2);
  GameRecorder::OnEnterAtBat(batter, pitcher);
  GameRecorder::OnDoubleHit(batter);
  struct Case {
    SkillTermsType terms;
    int value;
    bool forBatter, forPitcher;
  };
  // With a lead of 2, winning holds for the batter, but a winning margin of 1 does not, while a
  // losing margin of 2 holds for the pitcher. The bases are not full because second is empty. One
  // hit allowed meets a count of 1 but not of 0. The last row, eMax, must hold for nobody.
  for (auto [terms, value, forBatter, forPitcher] : {Case{eTerms_FirstStageInning, 0, true, true},
                                                     {eTerms_Win, 0, true, false},
                                                     {eTerms_WinRunCountCheck, 1, false, false},
                                                     {eTerms_LoseRunCountCheck, 2, false, true},
                                                     {eTerms_ScoringRunner, 0, true, true},
                                                     {eTerms_FullBaseRunner, 0, false, false},
                                                     {eTerms_2Strike, 0, true, true},
                                                     {eTerms_FullCount, 0, false, false},
                                                     {eTerms_PAIn2BaseHit, 0, true, false},
                                                     {eTerms_NoRecord, 0, false, true},
                                                     {eTerms_StartingPitcher, 0, false, true},
                                                     {eTerms_HitDownCountCheck, 0, false, false},
                                                     {eTerms_HitDownCountCheck, 1, false, true},
                                                     {eTerms_VsBattingOrderNumberCheck, 1, false, true},
                                                     {eSituation_RosterPos, 101, false, true},
                                                     {eTerms_VsTeamCheck, 2, true, false},
                                                     {eSituation_VsTeam, 2, false, true},
                                                     {eSituation_VsEnchant, 1, true, true},
                                                     {eTerms_InPennantRace, 0, false, false},
                                                     {eTerms_Closer, 0, false, false},
                                                     {eMax, 0, false, false}}) {
    // The other fields keep their defaults, so that the answer depends on this one condition.
    SkillData skill{.termsType = terms, .termsValue = value};
    EXPECT_EQ(SkillCasting::IsSatisfySituation(skill, *batter), forBatter) << NameOf(terms);
    EXPECT_EQ(SkillCasting::IsSatisfySituation(skill, *pitcher), forPitcher) << NameOf(terms);
  }
}

TEST_F(Skills, BonusesComeAndGoWithTheirCondition) {
  // These skills change the batter's power while there are two outs. His own adds 5, and the pitcher's takes away 3.
  // Two teammates have skills that add 1 and 2, of which only the better one counts.
  TableText rows(SkillListTBL::Inst(),
                 "1,0,1,1,24,0,0,0,0,12,5,0,0,0,0,0,x\n2,0,3,1,24,0,0,0,0,12,1,0,0,0,0,0,x\n"
                 "3,0,3,2,24,0,0,0,0,12,2,0,0,0,0,0,x\n4,0,4,1,24,0,0,0,1,30,3,0,0,0,0,0,x");
  SkillCasting::RefreshGamePlayers();
  // Taken before the skills are handed out, as the base that the later sums are compared with.
  float plain = Power(batter);
  batter->AddSkill(1, true);
  // One teammate is a batter and the other is on the pitching staff, so help must come from both
  // lists.
  game.attackTeam->batters[3]->AddSkill(2, true);
  game.attackTeam->pitchers[3]->AddSkill(3, true);
  pitcher->AddSkill(4, true);
  game.skillCache.Initalize();

  // A second refresh must not add the bonuses again. The sum is 5 + 2 - 3 = 4, and bonuses that
  // piled up would give 8.
  for (int pass = 0; pass < 2; ++pass) SkillCasting::RefreshGamePlayers();
  EXPECT_EQ(Power(batter), plain + 5 + 2 - 3);
  EXPECT_TRUE(batter->skillCaster.GetisSkillActive() && batter->skillCaster.isDebuffActive);

  game.EditInfo().SetOutCount(0);
  SkillCasting::RefreshGamePlayers();
  // With no outs the pitcher's penalty has to go as well as the bonuses, or the power would end up
  // below its plain value.
  EXPECT_EQ(Power(batter), plain);

  game.EditInfo().SetOutCount(2);
  SkillCasting::RefreshGamePlayers();
  // The penalty belongs to the pitcher who brought it. Once he is replaced, only 5 + 2 = 7
  // remains, although there are two outs again.
  game.defenseTeam->ChangePlayer(pitcher->matchId(), game.defenseTeam->GetChangeableSubPitchers()[0]->matchId());
  SkillCasting::RefreshGamePlayers();
  EXPECT_EQ(Power(batter), plain + 5 + 2);
}

TEST_F(Skills, ABadgeHelpsWhoeverBatsInItsPartOfTheOrder) {
  // This badge gives three more power to the players in the middle of the batting order.
  Team& team = *game.attackTeam;
  // The badge is worn twice and refreshed twice below, yet the bonus must be 3 and not 6 or more.
  team.teamInfo->teamAbilityIDs = {0, 1002, 0, 1002, 0};
  auto bonus = [](const Ref<Player>& player) { return player->playerBase->badgeStatus().Get(PlayerAddStat::B_Power); };
  Ref<Player> cleanup = *team.batters[3], substitute = team.GetChangeableSubBatters()[0];
  for (int pass = 0; pass < 2; ++pass) TeamAbilityCasting::RefreshGamePlayers();
  EXPECT_EQ(std::tuple(bonus(batter), bonus(cleanup), bonus(substitute)), std::tuple(0, 3, 0));
  // The bonus goes with the fourth place in the order and not with the man: the substitute takes
  // it over, and the player who left drops back to 0.
  team.ChangePlayer(cleanup->matchId(), substitute->matchId());
  TeamAbilityCasting::RefreshGamePlayers();
  EXPECT_EQ(std::tuple(bonus(cleanup), bonus(substitute)), std::tuple(0, 3));
}

TEST_F(Skills, OnlyAMissionInProgressCanBeCleared) {
  // Its condition is met at each check, so whatever keeps a mission from being cleared must be the
  // state of the mission itself.
  struct AlwaysMet : Mission::ITerms {
    std::string typeInfo() const override { return "always"; }
    std::string valueInfo() const override { return {}; }
    Mission::eState Checking(GameManager&) override { return Mission::eState::eClear; }
  };
  GameMission missions;
  for (int id : {1, 2, 3}) missions.Add(MakePtr<Mission>(id, MakePtr<AlwaysMet>()));
  missions.Find(1)->Doing();
  missions.Update(game);
  // Missions 2 and 3 have not been started, and they do not keep IsAllClear from being true.
  EXPECT_TRUE(missions.ClearCount() == 1 && missions.IsAllClear());
  missions.Find(2)->Doing();
  // Break comes before the update, so mission 2 is no longer in progress when its condition is
  // checked. It stays uncleared and makes IsAllClear false until it is removed. A second removal
  // finds nothing and returns false.
  missions.Break();
  missions.Update(game);
  EXPECT_TRUE(missions.ClearCount() == 1 && !missions.IsAllClear());
  EXPECT_TRUE(missions.Remove(2) && !missions.Remove(2) && missions.IsAllClear());
}

}  // namespace
