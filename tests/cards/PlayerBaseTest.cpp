/*
 * Checks the stats of a single card against numbers worked out by hand, along with its training,
 * awakening, equipment, stamina and cloning. The fixture loads small tables first and then builds
 * one pitcher and one batter from them, anew for each test. Growth is kept in layers that are
 * summed on request, and two lists of steps fill these layers one by one with the totals expected
 * after each. The tables feed many of these totals, so changing one cell usually shifts the
 * expected numbers of several tests.
 */
#include "app/tables/constants/GameCommonTBL.h"
#include "cards/CardEquipment.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/equipment/EquipSetTBL.h"
#include "cards/equipment/ManageUniformSpecTBL.h"
#include "cards/growth/ManageAwakeStatTBL.h"
#include "cards/growth/ManageEnchantStatUpTBL.h"
#include "cards/growth/ManagePotentialStatTBL.h"
#include "cards/growth/ManageRankUpStatUpTBL.h"
#include "cards/growth/ManageTrainingFunctionTBL.h"
#include "cards/tables/PlayerPositionTBL.h"
#include "league/tables/GameConfigTBL.h"
#include "tests/cards/CardTest.h"
#include "user/items/ItemTBL.h"

namespace {

using enum PlayerAddStat;
using Layer = StatusCategory;

constexpr int kPitcher = 1, kBatter = 2;
// Items; the first three are one set.
constexpr int kGoggles = 11, kGlove = 12, kSpikes = 13, kPlainGlove = 14, kNoEquipment = 15;

// The item row points to the equipment row with the id 100 higher: item 11 leads to equipment 111.
// EquipLine uses the same offset, so the two have to change together.
std::string ItemLine(int itemID) { return Format("{0},0,0,0,0,{1}{2}\n", itemID, itemID + 100, Cells(10, 0)); }

// A set id of 0 means that the piece belongs to no set.
std::string EquipLine(int itemID, EquipType type, AddStatType bonus, int value, int setID) {
  return Format("{0},0,{1}{2},{3},{4}{5},{6}\n", itemID + 100, ToInt(type), Cells(9, 0), ToInt(bonus), value,
                Cells(5, 0), setID);
}

// Config rows are found by their position, so filler rows must come before the condition effects.
// These run from best to worst, and the fractions in 3.9 and -3.9 show that effects are cut
// towards zero.
std::string ConfigText() {
  std::string text;
  for (int key = 0; key < ToInt(GameConfigType::ConditionEffectBest); ++key) text += "0,0,0\n";
  return text + "9,9,3.9\n9,9,1\n9,9,0\n9,9,-1\n9,9,-3.9\n";
}

// Members are built in the order of their declaration. The tables must stay above the two cards,
// which look up their rows while being built.
class PlayerBaseTest : public testing::Test {
 protected:
  // The lowest and the highest value that a single stat can have.
  TableText limits{GameCommonTBL::Inst(), "1,150"};
  // Each pitch takes five cells, its id and four stats. The pitcher fills the slots at columns 25
  // and 35 and leaves the one at 30 empty, so he has a first and a third pitch but no second.
  TableText players{PlayerTBL::Inst(),
                    PlayerLine(kPitcher, {{2, "1"},
                                          {12, "10,2,1"},
                                          {18, "41,42,43,44,45,46,47"},
                                          {25, "1,50,60,70,80"},
                                          {35, "6,51,71,61,55"},
                                          {65, "80,60,70"},
                                          {95, "1"}}) +
                        PlayerLine(kBatter, {{2, "1"}, {12, "6,2,1"}, {18, "59,60,60,60,60,60,60"}, {95, "2"}})};
  TableText positions{PlayerPositionTBL::Inst(),
                      "1,0,0,0,0,0,0,0,0,0,0,0,100,60,35\n2,0,0,0,20,0,49,48,120,0,0,0,0,0,0"};
  // Level 3 is left out on purpose, and the 50s of level 4 would stand out in any total that went
  // past the gap. Level 2 gives the first pitch 4 for each stat and the other pitches 1.
  TableText enchants{ManageEnchantStatUpTBL::Inst(), "1,1" + Cells(42, 1) + "\n1,2" + Cells(7, 2) + Cells(4, 4) +
                                                         Cells(28, 1) + Cells(3, 2) + "\n1,4" + Cells(42, 50)};
  TableText ranks{ManageRankUpStatUpTBL::Inst(), "1" + Cells(42, 2) + ",0,0,0"};
  // Two perfect grades bring 1 for each stat and five bring 4. The last line, with its 9, belongs
  // to another group and must not reach either card.
  TableText trainingBonuses{ManageTrainingFunctionTBL::Inst(), "1,4,2,1\n1,4,5,4\n2,4,1,9"};
  TableText awakenings{ManageAwakeStatTBL::Inst(), "1" + Cells(7, 3) + Cells(7, 0) + "\n2" + Cells(7, 0) + Cells(7, 5)};
  // The last cell is what one level adds, and the levels are summed: three levels give 1 + 1 + 2 =
  // 4, and four give 9.
  TableText potentials{ManagePotentialStatTBL::Inst(), "1,0,0,0,1\n2,0,0,0,1\n3,0,0,0,2\n4,0,0,0,5"};
  TableText uniforms{ManageUniformSpecTBL::Inst(), "1,0,0,0,2,1\n2,0,0,0,1,9"};
  TableText config{GameConfigTBL::Inst(), ConfigText()};
  // Item 15 has a row here but none in the equipment table, so it exists and yet cannot be worn.
  TableText items{ItemTBL::Inst(), ItemLine(11) + ItemLine(12) + ItemLine(13) + ItemLine(14) + ItemLine(15)};
  TableText equipment{EquipListTBL::Inst(),
                      EquipLine(kGoggles, EquipType::PitcherGoggles, AddStatType::P_Control, 3, 7) +
                          EquipLine(kGlove, EquipType::PitcherGlove, AddStatType::P_Speed, 2, 7) +
                          EquipLine(kSpikes, EquipType::PitcherSpikes, AddStatType::P_Speed, 1, 7) +
                          EquipLine(kPlainGlove, EquipType::PitcherGlove, AddStatType::P_Speed, 6, 0)};
  // Two pieces of set 7 add 1 to six stats, and three add 10 to the stamina as well.
  TableText sets{EquipSetTBL::Inst(), "7,0,0,0,2,201,1,0,3,25,10,1,0,-"};

  Ptr<PlayerBase> pitcher = PlayerFactory::BuildNewCard(kPitcher), batter = PlayerFactory::BuildNewCard(kBatter);

  // The grade is recorded in the card's training first, and the refresh then brings the card's
  // stats up to date with it. With the default gain of 0, only the bonus for perfect grades can
  // change a stat.
  static void Train(PlayerBase& card, int phase, TrainingGrade grade, PlayerAddStat stat = B_Power, int gain = 0) {
    StatValues gains{};
    At(gains, stat) = gain;
    card.training.SetGrade(TrainingPhase{phase}, grade, gains);
    card.RefreshTrainingStatus();
  }

  // The numbers are the pitcher's totals after this step and all the steps before it, so the order
  // of the steps matters. Overall is a seventh of the power, cut to a whole number: 478 gives 68.
  struct Step {
    Layer layer;
    std::function<void(PlayerBase&)> fill;
    int power, overall, control;
  };

  // A card's stats are the sum of layers, one for each way in which they rise. The pitcher's first power, 457, is the
  // sum of 80 + 70 + 60 and his pitches' average stats, 50 + 67 + 65 + 65.
  const std::vector<Step> outsideMatch = {
      {Layer::Base, [](auto&) {}, 457, 65, 50},
      // The control of his two pitches rises by 5 and by 2, which is 3 on average.
      {Layer::Enchant, [](auto& c) { c.SetEnchant(2); }, 478, 68, 53},
      {Layer::Training, [](auto& c) { Train(c, 1, TrainingGrade::Perfect, P_Control, 2); }, 480, 68, 55},
      {Layer::SpecialBonus, [](auto& c) { Train(c, 2, TrainingGrade::Perfect, P_Stamina, 3); }, 490, 70, 56},
      // The two pieces of equipment add 3 + 2, and their set adds 1 to six stats.
      {Layer::Equip, [](auto& c) { c.OnEquip(0, kGoggles), c.OnEquip(3, kGlove); }, 501, 71, 60},
      {Layer::Rank, [](auto& c) { c.SetPlayerRank(1); }, 515, 73, 62},
      {Layer::Uniform, [](auto& c) { c.SetUniformState(1); }, 522, 74, 63},
      {Layer::BadgeEx, [](auto& c) { c.badgeExStatus().Add(P_Stamina, 4); }, 526, 75, 63},
      {Layer::Grow, [](auto& c) { c.growStatus().Set(P_Recovery, 2); }, 528, 75, 63},
      {Layer::Awakening, [](auto& c) { c.Set_Awakening(true); }, 549, 78, 66},
      {Layer::Potential, [](auto& c) { c.Set_PotentialOpen(P_Speed, 4), c.Set_PotentialGrown(P_Speed, 3); }, 553, 79,
       66},
      {Layer::StatsTransfer, [](auto& c) { c.SetTransferStats(P_Spirits, 3), c.SetTransferStats(P_Spirits, 3); }, 559,
       79, 66},
  };
  // Filling one of these layers changes no total until the layer is switched on. The condition
  // adds 3 and the debuff takes 2 from six stats only, hence +18 and -12, because both leave the
  // stamina alone.
  const std::vector<Step> insideMatch = {
      {Layer::Badge, [](auto& c) { c.badgeStatus().Add(1); }, 566, 80, 67},
      {Layer::Skill, [](auto& c) { AddStatData{AddStatType::P_Power, 5}.Apply(c.skillStatus()); }, 571, 81, 67},
      {Layer::Buff, [](auto& c) { c.buffStatus().Add(P_Movement, 2); }, 573, 81, 67},
      {Layer::Dynamic, [](auto& c) { c.dyncStatus().Set(P_Control, 1); }, 574, 82, 68},
      {Layer::Condition, [](auto& c) { c.SetConditionStatus(); }, 592, 84, 71},
      {Layer::Staff, [](auto& c) { c.staffStatus().Add(P_Spirits, 4); }, 596, 85, 71},
      {Layer::Debuff, [](auto& c) { AddStatData{AddStatType::AllStats, 2}.MinusApply(c.debuffStatus(), true); }, 584,
       83, 69},
      {Layer::MyPlayerSkill, [](auto& c) { c.myplayerSkillStatus().Add(P_Stamina, 1); }, 585, 83, 69},
  };
};

TEST_F(PlayerBaseTest, EveryLayerCountsAsComputedByHand) {
  auto expectAfter = [&](const Step& step) {
    SCOPED_TRACE(NameOf(step.layer));
    EXPECT_EQ(pitcher->GetPower(true), step.power);
    EXPECT_EQ(pitcher->overall(), step.overall);
    EXPECT_EQ(pitcher->GetStat(P_Control), step.control);
  };
  for (const Step& step : outsideMatch) {
    step.fill(*pitcher);
    expectAfter(step);
  }
  // A single pitch keeps its own gains: 50 + 5 + 2 + 1 + 4 + 2 + 1 + 3 = 68. The card's control
  // counts the enchant as 3, the average for both pitches, and so ends at 66.
  EXPECT_EQ(pitcher->GetPitchStat(PitchType::Pitch1, P_Control), 68);
  EXPECT_EQ(pitcher->GetPitchStat(6, P_Control), 66);
  // These are the batting stats: 41 to 47 make 308, and enchant, training bonus, rank and uniform
  // follow. Equipment and awakening add nothing on this side.
  EXPECT_EQ(pitcher->GetPower(false), 308 + 21 + 7 + 14 + 7);
  // The flag leaves out the growth layer, so the difference is just the 2 points put there.
  EXPECT_EQ(pitcher->GetStat(P_Recovery) - pitcher->GetStat(P_Recovery, pitcher->playerStatus.unGrowFlag()), 2);

  for (const Step& step : insideMatch) step.fill(*pitcher);
  // All the match layers are filled by now, yet the totals must still be those of the last step
  // outside the match.
  expectAfter(outsideMatch.back());
  for (const Step& step : insideMatch) {
    pitcher->playerStatus.Add(step.layer, true, true);
    expectAfter(step);
  }
  // A mask passed in applies to this one call. The card's own choice of layers stays as it was, as
  // the 83 shows, and an empty mask counts nothing.
  EXPECT_EQ(pitcher->GetOverall(CardStatus::MaskOf({Layer::Base})), 65);
  EXPECT_EQ(pitcher->overall(), 83);
  EXPECT_EQ(pitcher->GetOverall({}), 0);

  // Called like this, Remove takes the condition out of the power, 3 for each of six stats, but a
  // single stat still includes it: the control stays 69. Totals and single stats therefore don't
  // share one choice of layers.
  pitcher->playerStatus.Remove(Layer::Condition);
  EXPECT_EQ(pitcher->GetPower(true), 585 - 18);
  EXPECT_EQ(pitcher->GetStat(P_Control), 69);
}

TEST_F(PlayerBaseTest, TableColumnsReachTheirStats) {
  std::vector<int> stats;
  for (int stat = 0; stat < kStatCount; ++stat) stats.push_back(pitcher->GetStat(PlayerAddStat{stat}));
  // The stats are not in the order of the columns: 60 and 70 change places, and so do 44 and 47.
  // The averages of the two pitches are cut to whole numbers, so 50 and 51 give 50, and 80 and 55
  // give 67.
  EXPECT_THAT(stats, testing::ElementsAre(80, 70, 60, 50, 67, 65, 65, 41, 42, 43, 47, 45, 46, 44));
  EXPECT_EQ(pitcher->playerData->playerStatus, 457);
  EXPECT_EQ(batter->playerData->playerStatus, 419);
  EXPECT_EQ(batter->overall(), 59);
}

TEST_F(PlayerBaseTest, EachStatHasTwoLimitsButTheOverallOnlyAnUpperOne) {
  // Here 200 is added to all stats, and each one as well as the overall stops at 150.
  batter->growStatus().Set(200);
  EXPECT_EQ(batter->GetStat(B_Power), 150);
  EXPECT_EQ(batter->GetContactStat(), 150);
  EXPECT_EQ(batter->overall(), 150);
  batter->growStatus().Set(-60);
  EXPECT_EQ(batter->GetStat(B_Power), 1);
  // The sum is 419 - 7 * 60 = -1. A seventh of it is rounded down to -1 and not raised to the
  // limit of 1 that holds for single stats.
  EXPECT_EQ(batter->overall(), -1);
}

TEST_F(PlayerBaseTest, APitchThatTheCardLacksHasNoAverage) {
  // This gives the second pitch stats in the growth layer only. The card has no such pitch of its
  // own, so the average has to stay 0.
  pitcher->growStatus().PitchStatsSet(1, {4, {9, 9, 9, 9}});
  EXPECT_EQ(pitcher->GetPitchAverage(PitchType::Pitch2), 0);
  EXPECT_EQ(pitcher->GetPitchType(99), PitchType::Max);
  EXPECT_EQ(pitcher->GetPitchAverage(99), 0);
  // The number 6 is the id of his other pitch: 51 + 71 + 61 + 55 = 238, and a quarter of that is
  // cut to 59.
  EXPECT_EQ(pitcher->GetPitchAverage(6), 59);
  EXPECT_EQ(pitcher->GetPitchID(PitchType::Max), 0);
}

TEST_F(PlayerBaseTest, FillingALayerAgainReplacesItsOldStats) {
  batter->SetEnchant(5);
  // The levels are summed up to the gap, so enchant 5 gives 1 + 2 = 3 and never reaches level 4.
  EXPECT_EQ(batter->enchantStatus().Get(B_Eye), 3) << "the table has no level 3";
  batter->SetEnchant(1);
  EXPECT_EQ(batter->enchantStatus().Get(B_Eye), 1);
  batter->SetUniformState(1);
  batter->SetUniformState(2);
  // The second uniform has nothing for this batter, so the layer must be empty and keep nothing of
  // the first.
  EXPECT_FALSE(batter->uniformStatus().IsExistBuffStat());
  // State 5 comes right after a state with an effect, so its 0 shows that the layer is cleared and
  // not merely left alone. States 0 to 4 run from worst to best, the reverse of the config rows.
  for (auto [condition, effect] : {std::pair{0, -3}, {5, 0}, {1, -1}, {2, 0}, {3, 1}, {4, 3}, {-1, 0}}) {
    batter->condition = ConditionState{condition};
    batter->SetConditionStatus();
    EXPECT_EQ(batter->conditionStatus().Get(B_Eye), effect) << condition;
    EXPECT_EQ(batter->conditionStatus().Get(P_Stamina), 0);
  }
}

TEST_F(PlayerBaseTest, ACloneHasTheGrowthButNoPlaceInARoster) {
  for (const Step& step : outsideMatch) step.fill(*pitcher);
  pitcher->Set_PotentialGrade(PotentialGrade::A);
  pitcher->Set_PotentialGrown(P_Speed, 3);
  pitcher->uniqueID = 77;
  pitcher->price = 1200;
  pitcher->SetRemainRecharter(4);
  pitcher->OnActiveRoster(1);
  auto copy = pitcher->Clone();
  EXPECT_EQ(copy->uniqueID, 77);
  EXPECT_EQ(copy->GetPower(true), 559 - 7 - 4 - 2) << "uniform, abilities and growth belong to the roster";
  EXPECT_EQ(copy->potentialGrade(), PotentialGrade::A);
  // No required experience was set, so the card's price of 1200 is used, which shows that the
  // clone has the price too.
  EXPECT_EQ(copy->Get_AwakeningRequiredEXP(), 1200);
  // The clone starts with 30 contracts instead of taking over the 4 that were set.
  EXPECT_EQ(copy->remainRecharter(), 30);
  EXPECT_FALSE(copy->IsIncludeToRoster());

  // Changing the clone's equipment and training must leave the source as it was, so neither may be
  // shared between them.
  copy->OnUnEquip(0);
  copy->training.ResetAll();
  EXPECT_EQ(pitcher->GetCount_Training(), 2);
  EXPECT_EQ(pitcher->GetPower(true), 559);
}

TEST_F(PlayerBaseTest, ACopyOfTheLayersOutlivesItsSource) {
  // The overall is asked for before copying, so the layers have been in use by then. The copy must
  // not depend on anything in the card, which is released next.
  batter->overall();
  CardStatus copy = batter->playerStatus;
  batter = nullptr;
  EXPECT_EQ(copy.GetBatterPower(copy.overallFlag()), 419);
  copy[Layer::Base].Add(B_Eye, 1);
  // One more point makes 420, a seventh of which is 60, so the copy works out its result afresh
  // after the change.
  EXPECT_EQ(copy.GetBatterOverall(copy.overallFlag()), 60);
}

TEST_F(PlayerBaseTest, AUserCreatedPlayerAndHisCloneShareNothing) {
  auto created = PlayerFactory::BuildNewCard_MyPlayer(9, 5, 3);
  PlayerBase& card = *created->playerBase;
  // The 5 and 3 passed above do not become enchant or rank: a user-created card starts with both
  // at 0.
  EXPECT_EQ(card.playerEnchant + card.rank, 0);
  created->SetPlayerName("Ace");
  created->playerData().mainPosition = PlayerPosition::SP;
  created->playerData().pitchStat[1] = {4, {60, 60, 60, 60}};
  // The base layer is filled from the player's data, so this has to follow the changes to his
  // position and pitch.
  card.SetBaseStatus_MyPlayer();
  card.growStatus().Add(P_Control, 5);
  card.OnEquip(0, kGoggles);
  card.SetPositionStat(10, 80);
  EXPECT_EQ(card.GetStat(P_Control), 68);

  auto copy = card.Clone();
  EXPECT_TRUE(copy->isMyPlayer);
  // The 68 is 60 + 5 from growth + 3 from the goggles. The clone of a user-created card keeps its
  // growth layer, which the clone of an ordinary card loses.
  EXPECT_EQ(copy->GetStat(P_Control), 68);
  EXPECT_EQ(copy->name(), "Ace");
  copy->SetPositionStat(10, 5);
  copy->EditPlayerData().backNO = 7;
  EXPECT_EQ(card.GetPositionStat(PlayerPosition::SP), 80);
  // The clone's new back number must not reach the source, so each has its own player data.
  EXPECT_EQ(card.playerData->backNO, -1);
}

TEST_F(PlayerBaseTest, ACardNeverChangesItsTableRowAndOutlivesTheTable) {
  // Editing gives the card its own copy of the row, so other cards of this player don't see the
  // change.
  batter->EditPlayerData().year = 1999;
  EXPECT_EQ(PlayerTBL::GetData(kBatter)->year, 0);
  PlayerTBL::Inst().Destroy();
  EXPECT_TRUE(pitcher->isPitcher());
  // Cloning needs the table row and returns null without it, while constructing a card directly
  // throws.
  EXPECT_FALSE(pitcher->Clone());
  EXPECT_THROW(PlayerBase(1, kPitcher), GameError);

  // A card built from position values alone has no player data, so each of these getters must give
  // a default.
  PlayerBase bare(1, PositionValues{});
  EXPECT_EQ(bare.mainPosition(), PlayerPosition::Max);
  EXPECT_FALSE(bare.isPitcher() || bare.isRetiredCard() || bare.isLeftThrowHand());
  EXPECT_EQ(bare.name(), "");
}

TEST_F(PlayerBaseTest, APositionForWhichAPlayerIsUnfitBringsAPenalty) {
  using enum PlayerPosition;
  // The table has 120 for this position and 30 are added, but the fitness comes out as 130 and not
  // 150.
  batter->AddPositionStat(ToInt(SS), 30);
  struct Case {
    PlayerPosition position;
    int fitness;
    bool isPenalty, isPenaltyEx;
  };
  // The stricter check starts below 49: at 49 only the ordinary penalty applies, at 48 both do. DH
  // brings none even at fitness 0, and the last two rows fix the answers for values that are no
  // real position.
  for (Case c : {Case{SS, 130, false, false},
                 {SB, 49, true, false},
                 {TB, 48, true, true},
                 {DH, 0, false, false},
                 {PlayerPosition::Max, 0, true, false},
                 {None, 0, true, true}}) {
    SCOPED_TRACE(NameOf(c.position));
    EXPECT_EQ(batter->GetPositionStat(c.position), c.fitness);
    EXPECT_EQ(batter->IsPanaltyPosition(c.position), c.isPenalty);
    EXPECT_EQ(batter->IsPanaltyPositionEx(c.position), c.isPenaltyEx);
  }
  EXPECT_EQ(pitcher->GetPositionStat(CP), 35);
  EXPECT_TRUE(batter->isLeftThrowHand());
  EXPECT_FALSE(pitcher->isLeftThrowHand());
}

TEST_F(PlayerBaseTest, StaminaValueAndRateFollowEachOther) {
  // The rate is held at 1, so the value is the full stamina of 80.
  pitcher->SetStaminaRate(1.5f);
  EXPECT_EQ(pitcher->staminaValue(), 80);
  // Scaling is in thousandths: 750 of 1000 leaves 60 of 80.
  pitcher->SetStaminaScaling(750);
  EXPECT_EQ(pitcher->staminaValue(), 60);
  pitcher->SetStaminaValue(20);
  EXPECT_EQ(pitcher->staminaRate(), 0.25f);
  // With the usual lower limit the batter's stamina would be 1. Here it is 0, so his value can't
  // rise above 0 and the rate has to be 1 instead of a division by zero.
  TableText noLowerLimit(GameCommonTBL::Inst(), "0,150");
  batter->SetStaminaValue(20);
  EXPECT_EQ(batter->staminaValue(), 0);
  EXPECT_EQ(batter->staminaRate(), 1);
}

TEST_F(PlayerBaseTest, EnchantLevelsOpenPhasesAndMorePerfectGradesBringALargerBonus) {
  // Max means that no phase is open, as for a card without enchant and, further down, for one
  // whose open phases are all trained.
  EXPECT_EQ(batter->GetPhase_TrainingPossible(), TrainingPhase::Max);
  batter->SetEnchant(5);
  // The numbers 0 and 11 are outside the phases and must be ignored, so four grades count, for the
  // phases 2 to 5.
  for (int phase : {0, 2, 3, 4, 5, 11}) Train(*batter, phase, TrainingGrade::Perfect);
  EXPECT_EQ(batter->GetCount_Training(), 4);
  EXPECT_EQ(batter->GetPhase_LowComplete(), TrainingPhase::Phase_2);
  EXPECT_EQ(batter->GetPhase_TrainingBest(), TrainingPhase::Phase_5);
  EXPECT_EQ(batter->GetPhase_TrainingPossible(), TrainingPhase::Phase_1);
  EXPECT_TRUE(batter->IsTrainingPossible(TrainingPhase::Phase_1));
  // Phase 2 is already trained, and phase 6 needs a higher enchant than 5.
  EXPECT_FALSE(batter->IsTrainingPossible(TrainingPhase::Phase_2) ||
               batter->IsTrainingPossible(TrainingPhase::Phase_6));
  EXPECT_EQ(batter->specialBonusStatus().Get(B_Eye), 1);
  Train(*batter, 1, TrainingGrade::Perfect);
  // Only the largest bonus reached applies: five perfect grades give 4, and not 1 + 4.
  EXPECT_EQ(batter->specialBonusStatus().Get(B_Eye), 4);
  EXPECT_EQ(batter->GetPhase_TrainingPossible(), TrainingPhase::Max);
}

TEST_F(PlayerBaseTest, AwakeningProgressIsCutToFourPlaces) {
  struct Case {
    int64_t required, price, exp;
    float rate;
  };
  // With nothing required and no price the rate is 0. Otherwise 2 of 3 is cut to 0.6666, and a
  // price of 100 is used when no requirement is set. The last case is held at 100, and multiplying
  // its experience before dividing would overflow 64 bits.
  for (Case c : {Case{0, 0, 5, 0}, {3, 0, 2, 0.6666f}, {0, 100, 29, 0.29f}, {1, 0, INT64_MAX, 100}}) {
    batter->awakening = {false, c.required, c.exp};
    batter->price = c.price;
    EXPECT_EQ(batter->Get_AwakeningExpRate(), c.rate);
  }
}

TEST_F(PlayerBaseTest, PotentialAndTransfersNeedAnAwakenedCard) {
  batter->Set_PotentialGrade(PotentialGrade::S);
  batter->Set_PotentialGrown(B_Power, 2);
  batter->SetTransferStats(B_Power, 3);
  // All three calls above had no effect, because the card is not awakened yet.
  EXPECT_EQ(batter->potentialGrade(), PotentialGrade::None);
  EXPECT_EQ(batter->GetPower(false), 419);

  batter->Set_Awakening(true);
  EXPECT_FALSE(batter->Get_PotentialAddStat(PlayerAddStat::Max) || batter->Get_StatsTransfer(PlayerAddStat{-1}));
  batter->Set_PotentialOpen(B_Power, 3);
  // The extra slot opens two more levels and grows one, so 3 + 2 are open and 3 + 1 have grown.
  // Four grown levels are worth 1 + 1 + 2 + 5 = 9.
  batter->Get_PotentialAddStat(B_Power)->SetExSlot(2, 1);
  batter->Set_PotentialGrown(B_Power, 3);
  EXPECT_EQ(batter->potentialStatus().Get(B_Power), 9);
  EXPECT_EQ(batter->Get_PotentialGrowUpOpenCount(), 5);
  EXPECT_EQ(batter->Get_PotentialGrownUpCountAll(), 4);

  batter->SetTransferStats(B_Eye, 250);
  // Transfers add up, but 250 + 10 stops at 255.
  batter->SetTransferStats(B_Eye, 10);
  EXPECT_EQ(batter->statTransferStatus().Get(B_Eye), 255);
}

TEST_F(PlayerBaseTest, SetEffectsFollowTheWornPieces) {
  auto bonuses = [&] { return std::pair(pitcher->equipStatus().Get(P_Speed), pitcher->equipStatus().Get(P_Stamina)); };
  pitcher->OnEquip(EquipType::PitcherGoggles, kGoggles);
  pitcher->OnEquip(EquipType::PitcherGlove, kGlove);
  pitcher->OnEquip(EquipType::PitcherSpikes, kSpikes);
  // Putting on the same spikes again must not count them twice, neither in the stats nor towards
  // the set.
  pitcher->OnEquip(EquipType::PitcherSpikes, kSpikes);
  EXPECT_EQ(bonuses(), std::pair(2 + 1 + 1, 10));
  // The equipment's own value is 2 + 1 from glove and spikes. The point from the set is only in
  // the card's layer.
  EXPECT_EQ(pitcher->equipment->GetStatValue(P_Speed), 3);

  // Refused are an item without equipment data, an unknown item, a slot past the last one and a
  // piece of the wrong type. The count below shows that the old glove stays on after a refusal.
  EXPECT_FALSE(pitcher->OnEquip(3, kNoEquipment) || pitcher->OnEquip(3, 999) || pitcher->OnEquip(6, kGlove) ||
               pitcher->OnEquip(EquipType::BatterNecklace, kGlove));
  EXPECT_EQ(pitcher->equipment->GetSetCount(7), 3);

  // The plain glove takes the place of the one from the set, which leaves two pieces: the bonus
  // for two stays and the one for three goes.
  pitcher->OnEquip(EquipType::PitcherGlove, kPlainGlove);
  EXPECT_EQ(bonuses(), std::pair(6 + 1 + 1, 0));
  // The result is the id of the equipment row, not of the item, and 0 when the slot is already
  // empty.
  EXPECT_EQ(pitcher->OnUnEquip(EquipType::PitcherSpikes), kSpikes + 100);
  EXPECT_EQ(pitcher->OnUnEquip(EquipType::PitcherSpikes), 0);
  EXPECT_EQ(bonuses(), std::pair(6, 0));
  // Only the goggles of the set are left, and one piece makes no set, though two pieces are still
  // worn.
  EXPECT_EQ(pitcher->equipment->GetSetCount(), 0);
  EXPECT_EQ(pitcher->equipCount(), 2);
}

}  // namespace
