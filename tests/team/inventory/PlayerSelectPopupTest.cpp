#include "cards/lists/ListTypePlayerCardUI.h"
#include "cards/lists/PlayerListGroupUI.h"
#include "cards/resources/CardUtility.h"
#include "cards/resources/QSLCardUtility.h"
#include "cards/rosters/RosterManager.h"
#include "engine/ui/Button.h"
#include "team/inventory/PlayerSelectPopupUI.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"
#include "ui/boxes/MessageUI.h"

TEST_F(GameTest, TheSelectPopupHandsBackOnlyACardThatMayBeChosen) {
  Card::Utility::SetAdjustClass(std::make_unique<QSLCardUtility>());
  RosterManager::Inst().Destroy();
  CardList cards = TestCards::FillCardManager(40);
  for (int index : {0, 5, 28}) cards[index]->OnActiveRoster(1);
  std::vector<int> chosen;
  MsgID offer = MsgID::None;
  auto popup = PlayerSelectPopupUI::Open(
      4, [&](const Ptr<PlayerBase>& card, uint8_t slot) { chosen = {card->uniqueID, slot}; },
      [&](MsgID id) { offer = id; });
  driver.Wait(0.5f);
  auto list = driver.Get<PlayerListGroupUI>("listGroupUI");
  auto confirm = driver.Get<Button>("btn_Select");
  for (auto [uid, toast] : {std::pair(6, "cannot be selected"), std::pair(29, "A player on loan")}) {
    driver.Tap(list->FindPlayerCard(uid));
    EXPECT_TRUE(driver.Sees(toast));
    EXPECT_FALSE(confirm->enabled());
    MessageUI::Break();
  }

  driver.Tap("btn_RosterB");
  driver.Wait(0.5f);
  driver.Tap("Btn_Cancel");
  EXPECT_EQ(offer, MsgID::Cancel);
  driver.Tap(list->FindPlayerCard(1));
  EXPECT_TRUE(confirm->enabled());
  driver.Tap("btn_NonRoster");
  EXPECT_FALSE(confirm->enabled());

  driver.Tap("uiSortList.4");
  driver.Tap("uiSortList.4");
  driver.Tap("CARD.(001)");
  SavePictures("select-popup");
  driver.Tap("frontCard");
  EXPECT_TRUE(driver.IsShown("backCard"));
  driver.Tap(confirm);
  EXPECT_THAT(chosen, testing::ElementsAre(At(list->playerList(), 1)->uniqueID, 4));
  EXPECT_FALSE(popup->isActive());
}
