#include "cards/equipment/EquipManager.h"
#include "engine/ui/Button.h"
#include "engine/ui/WrapContent.h"
#include "standin/equipment/EquipExchange.h"
#include "standin/growth/GrowthEvents.h"
#include "team/equipment/exchange/EquipExchangeMaterialListUI.h"
#include "tests/team/equipment/EquipPagesRoad.h"

namespace {

using enum EquipExchangeType;

/// In the exchange, users put spare equipment into a slot and get points for it. A slot with enough points gives them a
/// new piece.
class EquipExchangeRoad : public EquipPagesRoad {
 protected:
  /// Opens the exchange with just these spare pieces.
  void Open(const std::vector<int>& itemIDs) {
    std::erase_if(peers.user.equipment, [](const auto& entry) { return entry.second.wearer == 0; });
    for (int itemID : itemIDs) peers.user.AddPiece(itemID);
    EquipPagesRoad::Open(kExchange);
  }
  const EquipManager::Pieces& shown() {
    return driver.Get<EquipExchangeMaterialListUI>("uiExchangeMaterialList")->shown();
  }
  void TapPiece(int index) {
    Ref<WrapContent> cells = driver.Get<WrapContent>("uiExchangeMaterialList/uiWrapContent");
    cells->JumpTo(index);
    Frames(2);
    Tap(cells->RowOf(index));
  }
  Ref<Object> Slot(int index) { return driver.Get<WrapContent>("uiExchangeMainList/uiWrapContent")->RowOf(index); }
  bool IsEnabled(const char* button) { return driver.Get<Button>(button)->enabled(); }
  int PointsOf(EquipExchangeType kind, int slot) {
    return peers.user.Of<StandIn::EquipExchange>().points[{ToInt(kind), slot}];
  }
};

TEST_F(EquipExchangeRoad, SparePiecesAreExchangedForANewPiece) {
  Open({2011, 2012, 2013, 1014, 1021});
  ASSERT_EQ(Count(shown()), 5);
  SavePictures("Exchange");
  EXPECT_FALSE(IsEnabled("buttonEx_OnExchange"));
  for (int index : {0, 1, 2}) TapPiece(index);
  TapPiece(3);
  EXPECT_TRUE(Toasted(929326)) << "three pieces of grade 2 fill the slot of 5 points";
  TapPiece(0);
  EXPECT_TRUE(driver.Sees("4 / 5 points")) << "a chosen piece can be given up at any time";
  TapPiece(0);
  EXPECT_TRUE(driver.Sees("6 / 5 points"));
  // Pieces can only be deleted while no slot is chosen.
  EXPECT_FALSE(IsEnabled("buttonEx_OnDelete"));
  SavePictures("Chosen");
  driver.Press("uiToolTip");
  SavePictures("Points");
  driver.Release();

  Tap("buttonEx_OnExchange");
  SavePictures("Ask");
  Tap("MessageItemBoxEx/TwoBtn/Btn_Ok");
  EXPECT_TRUE(Toasted(929328));
  EXPECT_EQ(Count(shown()), 2);
  EXPECT_EQ(PointsOf(Exchange_Normal, 1), 6);

  Tap(Slot(0)->Find("button_Exchange"));
  AnswerBox();
  UntilAnswered();
  Frames(16);
  SavePictures("Reward");
  Tap("MessageItemBoxEx/OneBtn/Btn_Ok");
  EXPECT_EQ(Count(shown()), 3) << "the reward is a piece itself";
  EXPECT_EQ(PointsOf(Exchange_Normal, 1), 1) << "what was too much stays";

  Tap("uiExchangeMaterialList/Btn_Filter");
  SavePictures("Filter");
  Tap("uiEquipFilterBox/PitcherSpikes");
  EXPECT_TRUE(shown().empty());
  SavePictures("NoneOfThisKind");
  ExpectSameAfterRestart();
}

TEST_F(EquipExchangeRoad, AnEventRaisesThePointsAndOpensASlotUntilItEnds) {
  peers.growthEvents[StandIn::GrowthEvent::EquipPoints] = 50;
  peers.growthEvents[StandIn::GrowthEvent::EquipSlot] = 1;
  Open(std::vector<int>(12, 1011));
  Tap(Slot(2));
  for (int index = 0; index < 10; ++index) TapPiece(index);
  EXPECT_TRUE(driver.Sees("15 / 20 points")) << "10 points and half as many again";
  TapPiece(10);
  EXPECT_TRUE(Toasted(929325)) << "ten pieces at once";

  Tap("uiEventItem");
  SavePictures("Event");
  EXPECT_FALSE(IsEnabled("buttonEx_OnExchange")) << "another slot, no piece chosen";
  for (int index : {0, 1, 2}) TapPiece(index);
  Tap("buttonEx_OnExchange");
  Tap("MessageItemBoxEx/TwoBtn/Btn_Ok");
  EXPECT_TRUE(Toasted(929328));
  EXPECT_EQ(PointsOf(Exchange_Event, 1), 4) << "4.5 points, cut down";

  EquipManager::Inst().equipEventZoneInfo = {};
  TapPiece(0);
  EXPECT_TRUE(Toasted(990004));
  EXPECT_FALSE(driver.IsShown("uiEventItem"));
  TapPiece(0);
  EXPECT_TRUE(IsEnabled("buttonEx_OnExchange")) << "now for the first slot";
}

}  // namespace
