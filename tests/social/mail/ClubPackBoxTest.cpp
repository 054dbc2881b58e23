#include "social/mail/inventory/CardPackSelectTeamBoxUI.h"
#include "tests/support/GameTest.h"
#include "user/UserBase.h"

namespace {

using ClubPackBox = GameTest;

TEST_F(ClubPackBox, GivesTheChosenClub) {
  constexpr int kClubPack = 114;
  int chosen = 0;
  CardPackSelectTeamBoxUI::Open(kClubPack, 3, [&](int teamNo) { chosen = teamNo; });
  driver.Wait(0.5f);
  SavePictures("ClubPackBox");
  driver.Tap("CardPackSelectTeamBoxUI(Clone)/Btn_Ok");
  EXPECT_EQ(chosen, 3);
}

}  // namespace
