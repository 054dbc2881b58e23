#include "cards/equipment/EquipListTBL.h"
#include "cards/equipment/SetInfo.h"
#include "cards/records/TotalRecord.h"
#include "cards/tables/PlayerDefinePositionColorTBL.h"
#include "cards/widgets/AddStatUnitUI.h"
#include "cards/widgets/AddStatViewUI.h"
#include "cards/widgets/PlayerBuffStatUI.h"
#include "cards/widgets/PlayerPitchRankUI.h"
#include "cards/widgets/PlayerPositionRankUI.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"
#include "ui/look/ContentsColorTBL.h"
#include "user/items/ItemTBL.h"

namespace {

using namespace TestCards;
using namespace Unit;

class StatViews : public GameTest {
 protected:
  template <class T>
  Ref<T> New() {
    return Object::Create("Part")->Add<T>();
  }
};

TEST_F(StatViews, EveryRowOfTheBonusesShowsItsOwnStat) {
  auto bonuses = Show(R"(<Use template="Frame/AddStatViewUI"/>)")->Get<AddStatViewUI>();
  bonuses->ApplyStatValue(std::array{0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13});
  EXPECT_EQ(driver.TextOf("uiAddStats.0/label_Name") + driver.TextOf("uiAddStats.0/label_Value"), "Contact L+7");
  SavePictures("stat-views");
  bonuses->ClearStatValue();
  EXPECT_EQ(driver.TextOf("uiAddStats.13/label_Value"), "-");
}

TEST_F(StatViews, BonusRowsShowSignAndTotal) {
  auto card = TestCards::Card(kShortstop);
  auto total = [&](int bonus) { return std::to_string(card->GetStat(PlayerAddStat::B_Power) + bonus); };
  struct Case {
    std::string kind;
    int bonus;
    std::string value, sum;
    bool isTinted;
  };
  for (const Case& c : {Case{"previewpopup", 5, "+5", total(5), true}, Case{"previewpopup", -3, "-3", "old", true},
                        Case{"previewpopup", 0, "-", "-", true}, Case{"equipment", -3, "-3", total(-3), true},
                        Case{"equipment", 0, "0", "-", false}}) {
    auto root = Show(Format(R"(<PlayerBuffStatUI UItype="{0}" statItem="a a Power"><Row name="a"/><Row name="Power">
      <Sprite name="Sprite_stateColor"/><Label name="Label_item"/><Label name="Label_buff" text="old"/>
      </Row></PlayerBuffStatUI>)",
                            c.kind));
    StatUnit bonuses;
    bonuses.Set(PlayerAddStat::B_Power, c.bonus);
    root->GetInChildren<PlayerBuffStatUI>()->SetAddStat(card, &bonuses);
    EXPECT_EQ(root->Find<Label>("Label_item")->text(), c.value);
    EXPECT_EQ(root->Find<Label>("Label_buff")->text(), c.sum);
    EXPECT_EQ(root->Find("Sprite_stateColor")->activeSelf(), c.isTinted);
  }
  for (auto [type, row] : {std::pair{AddStatType::B_BattingEye, 3},
                           {AddStatType::C_Throw, 6},
                           {AddStatType::P_Movement, 1},
                           {AddStatType::P_Spirits, 5},
                           {AddStatType::AllStats, 0}}) {
    EXPECT_EQ(PlayerBuffStatUI::ConvertTypeToIndex(type), row);
  }
}

TEST_F(StatViews, AValueOutsideEveryBandHasNoGradeAndKeepsTheTint) {
  TableText bands(PlayerDefinePositionColorTBL::Inst(), "0,10,20,B,3005,0.5\n1,20,30,A,3004,1");
  PlayerPositionRank row{.label_Rank = New<Label>(), .sprite_RankBG = New<Sprite>()};
  for (auto [value, grade] : {std::pair{10, "B"}, {20, "B"}, {150, ""}}) {
    row.SetRank(value);
    row.SetRankBG(value);
    EXPECT_EQ(row.label_Rank->text(), grade);
    EXPECT_EQ(row.sprite_RankBG->color, ContentsColorTBL::GetColor(3005).WithAlpha(0.5f));
  }
}

TEST_F(StatViews, ThePitchViewShowsExactlyThePitchesOfTheCard) {
  auto view = Show(R"(<Use template="Frame/PitchRankFrameUI"/>)")->Get<PlayerPitchRankUI>();
  for (const auto& card : FillCardManager(120)) {
    if (!card->isPitcher()) continue;
    view->Apply(card);
    int shown = 0;
    for (int slot = 0; slot < kPitchSlotCount; ++slot) {
      shown += card->IsValidPitch(PitchType(slot));
      EXPECT_EQ(driver.IsShown(At(view->pitchRanks, slot).label_Rank), card->IsValidPitch(PitchType(slot)));
    }
    EXPECT_LE(shown, 6) << "the back of a card has room for six";
  }
}

TEST_F(StatViews, RecordsAreWrittenInTheirColumnsFormat) {
  auto batting = MakePtr<BatterRecord>(1, 1, 1);
  batting->SetRecord(BatterRecord::Type::Bat, 40);
  batting->SetRecord(BatterRecord::Type::Homerun, 13);
  auto pitching = MakePtr<PitcherRecord>(1, 1, 1);
  pitching->SetRecord(PitcherRecord::Type::Outs, 108);
  pitching->SetRecord(PitcherRecord::Type::PRuns, 13);
  pitching->SetRecord(PitcherRecord::Type::Hold, 4);
  auto total = MakePtr<TotalRecord>(1, 1, 1, false, false);
  total->SetRecord(pitching, pitching);
  auto real = MakePtr<RealRecord>(*TestCards::Card(kCatcher));
  real->SetRecord(PlayerBaseRecord::HOMERUN, 12);

  using enum UnitEnum::PlayerRecord;
  const std::tuple<Ptr<IRecord>, UnitEnum::PlayerRecord, const char*> cases[] = {
      {batting, B_AVG, ".325"}, {batting, B_SLG, "1.300"}, {batting, B_Homerun, "13"}, {batting, P_ERA, "0.00"},
      {batting, None, "0"},     {pitching, B_OPS, ".000"}, {pitching, P_Hold, "4"},    {total, P_ERA, "3.25"},
      {total, P_PRuns, "26"},   {real, B_Homerun, "12"},   {real, B_OPS, "-"},         {nullptr, P_OBA, "0.000"},
      {nullptr, P_Inning, "0"}};
  RecordUI row{.label_Value = New<Label>()};
  for (const auto& [record, type, text] : cases) {
    row.SetType(type);
    row.Apply(record);
    EXPECT_EQ(row.label_Value->text(), text) << NameOf(type);
  }
}

TEST_F(StatViews, EquipmentIsTriedOnACopyOfTheCard) {
  auto panel = Show(R"(<Use template="Equipment/Stats"/>)")->Get<AddStatUnitUI>();
  ASSERT_EQ(panel->uiStatAdd.size(), 7u);
  PlayerEquipManage::SetInfo info;
  auto card = info.selCardInfo.player = TestCards::Card(kCatcher);
  panel->Apply(info);
  EXPECT_FALSE(panel->uiStatAdd[0].label_AddStat->object().activeSelf());

  for (const ItemTBLData& item : ItemTBL::Rows()) {
    info.equipBase = MakePtr<EquipBase>(1, item.uID, 0, 0);
    if (info.equipBase->enum_EquipType() == EquipType::Bat) break;
  }
  auto worn = TestCards::Card(kCatcher);
  ASSERT_TRUE(worn->OnEquip(EquipType::Bat, info.eqItemID()));
  panel->Apply(info);
  EXPECT_EQ(card->equipCount(), 0);
  int raised = 0;
  for (const StatAddUI& row : panel->uiStatAdd) {
    int before = card->GetStat(ConvertTo(row.statType)), after = worn->GetStat(ConvertTo(row.statType));
    raised += after > before;
    EXPECT_EQ(row.label_AddStat->text(), std::to_string(after));
    EXPECT_EQ(row.label_AddStat->color, ContentsColorTBL::GetColor(after > before ? 17 : 7));
  }
  EXPECT_GT(raised, 0);
  SavePictures("stat-change");

  info.selCardInfo.player = worn;
  panel->Apply(info);
  auto isMarked = [](const StatUI& row) { return row.label_StatValue->color == ContentsColorTBL::GetColor(12); };
  EXPECT_EQ(std::ranges::count_if(panel->uiPlayerStat->stats, isMarked), raised);
}

}  // namespace
