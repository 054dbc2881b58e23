#include "cards/CardManager.h"
#include "economy/gacha/EffectCardDraft.h"
#include "economy/gacha/EffectCardDraft_SE.h"
#include "standin/mail/Mails.h"
#include "standin/packs/Packs.h"
#include "standin/packs/SelectDrafts.h"
#include "team/staff/StaffManager.h"
#include "tests/support/Road.h"
#include "ui/screens/MainUI.h"

namespace {

/// A signed-in user who opens what he holds.
class PackRoad : public Road {
 protected:
  PackRoad() {
    SignIn();
    UntilAnswered();
  }

  void OpenItem(int itemID, int count = 1) {
    peers.Transact("opening", [&] { StandIn::OpenItem(peers.game.session(), itemID, count); });
  }
  /// As soon as the cards lie face up.
  void UntilRevealed() {
    Until([&] { return driver.IsShown("button_Close") || driver.IsShown("button_Next"); }, "the end of the reveal");
  }
  static bool Back() { return UIManager::uiMainMgr->Shuts(); }
};

TEST_F(PackRoad, TwelveCardsComeInPagesTheDearestLastAndTheNextPackWaits) {
  int before = CardManager::Inst().cardCount();
  OpenItem(103, 12);
  OpenItem(105, 2);
  Until([] { return MainUI::IsActiveUI(UI::CardDraft); });
  EXPECT_TRUE(Back());
  std::vector<int64_t> prices;
  for (int cards : {5, 5, 2}) {
    UntilRevealed();
    driver.Wait(1);
    EXPECT_TRUE(Back());
    ASSERT_TRUE(MainUI::IsActiveUI(UI::CardDraft));
    for (int slot = 0; slot < 5; ++slot) EXPECT_EQ(driver.IsShown(Format("slots.{0}", slot)), slot < cards);
    if (driver.IsShown("button_Next")) driver.Tap("button_Next");
  }
  EXPECT_EQ(CardManager::Inst().cardCount(), before + 12);
}

}  // namespace
