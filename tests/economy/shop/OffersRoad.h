#pragma once

#include "standin/mail/Mails.h"
#include "tests/economy/shop/ShopRoad.h"
#include "ui/screens/MainUI.h"

/// A user who takes up the offers that open in boxes, and pays for them in the fake store.
class OffersRoad : public ShopRoad {
 protected:
  void UntilOpen(UI box) {
    Until([=] { return MainUI::IsActiveUI(box); }, NameOf(box));
    UntilAnswered();
    driver.Wait(0.4f);
  }
  void Answer(const char* choice) {
    AnswerStore(choice);
    driver.Wait(0.3f);
  }
  void UntilGranted() {
    ASSERT_TRUE(driver.WaitUntil([&] { return HasMessageBox(); }, 20, std::chrono::milliseconds(2)));
    AnswerBox();
    UntilAnswered();
  }
  bool HasMail(int itemID) {
    return std::ranges::any_of(peers.user.Of<StandIn::Mails>().held,
                               [&](const StandIn::Mail& mail) { return mail.itemID == itemID; });
  }
};
