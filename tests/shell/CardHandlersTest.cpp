/*
 * Checks the messages about player cards and staff in both directions. Requests go through the
 * global protocol object, in the case of releases only after the user confirms a box, and their
 * bytes are read back from the wire. Answers are either passed to a handler as a body or received
 * through the wire, and the tests then look at the cards, the money and the texts on the screen.
 * Many answers name card 99, which the user does not have.
 */
#include "cards/CardMessages.h"
#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"
#include "cards/resources/CardUtility.h"
#include "economy/ads/AdManager.h"
#include "economy/market/prices/PlayerPriceManager.h"
#include "team/inventory/ManagePlayerReleaseTBL.h"
#include "tests/shell/GlobalTest.h"
#include "ui/screens/RefreshUI.h"

namespace {

using enum PROTOCOL_TYPE;
using Net::Result;
using testing::ElementsAre;
using testing::IsEmpty;

class CardHandlers : public GlobalTest {
 protected:
  // Packs the fields into an answer and runs the release handler on it. The cards it removes are
  // left in the member released.
  template <class... Values>
  Result Released(const Values&... fields) {
    PacketRead in = Body(fields...);
    return global.OnRecv_A_TEAMCARD_RELEASE(in, released);
  }
  // Looks up the gold for a card by its overall rating. The card must still be owned, as the
  // result of FindCard is used unchecked.
  int Worth(int uID) { return ManagePlayerReleaseTBL::GetData(cards.FindCard(uID)->overall())->releaseReturn; }

  CardList released;
};

TEST_F(CardHandlers, RentalCardsAreReleasedButBringNoGold) {
  cards.FindCard(2)->SetRentalState(1);
  global.OnSend_R_TEAMCARD_RELEASE({1, 2, 3});
  driver.Frames();
  EXPECT_TRUE(driver.Sees(cards.FindCard(1)->name() + " and 2 more"));
  // Card 2 is rented, so the box offers the gold for 1 and 3 alone, although the request below
  // still names all three.
  EXPECT_TRUE(driver.Sees(Manage::Utility::GetMoneyText(Worth(1) + Worth(3))));
  SavePictures("release");
  EXPECT_THAT(wire.Sent(), IsEmpty());
  MessageBoxUI::main->OnOk();
  EXPECT_EQ(wire.TakeBytes(R_TEAMCARD_RELEASE), BodyBytes(u8{3}, 1, 2, 3));
}

// The second request replaces the first, and the third is refused because of card 99, so the box
// still stands for 1 and 2. Card 2 disappears before OK, which leaves only 1 to send.
TEST_F(CardHandlers, OkReleasesOnlyWhatTheBoxNamedAndTheUserStillHas) {
  global.OnSend_R_TEAMCARD_RELEASE({3});
  global.OnSend_R_TEAMCARD_RELEASE({1, 2});
  global.OnSend_R_TEAMCARD_RELEASE({3, 99});
  EXPECT_TRUE(Says(929226, 99));
  cards.RemoveCard(2);
  MessageBoxUI::main->OnOk();
  EXPECT_EQ(wire.TakeBytes(R_TEAMCARD_RELEASE), BodyBytes(u8{1}, 1));
  EXPECT_THAT(wire.Sent(), IsEmpty());
}

TEST_F(CardHandlers, ALongReleaseIsSentInPartsUntilOneIsRefused) {
  std::vector<int> all;
  for (const auto& card : TestCards::FillCardManager(600)) all.push_back(card->uniqueID);
  global.OnSend_R_TEAMCARD_RELEASE(all);
  MessageBoxUI::main->OnOk();
  // The count is one byte, so 600 cards are split into 255, 255 and 90. The answer to one part
  // triggers the next. The second part is refused, so the last 90 are not sent and 600 - 255 = 345
  // cards remain.
  std::vector<int> first(all.begin(), all.begin() + 255), second(all.begin() + 255, all.begin() + 510);
  EXPECT_EQ(wire.TakeBytes(R_TEAMCARD_RELEASE), BodyBytes(Counted<u8>(first)));
  EXPECT_EQ(Released(u8{0}, Counted<u8>(first), i64{5000}), Result::OK);
  EXPECT_EQ(wire.TakeBytes(R_TEAMCARD_RELEASE), BodyBytes(Counted<u8>(second)));
  EXPECT_EQ(Released(u8{2}).server(), 2);
  EXPECT_THAT(wire.Sent(), IsEmpty());
  EXPECT_EQ(cards.cardCount(), 345);
}

TEST_F(CardHandlers, AReleaseAnswerSkipsUnknownCards) {
  EXPECT_EQ(Released(u8{0}, u8{0}), Result::Missing);
  // The body ends before the gold. All three cards must remain, so the handler has to read the
  // whole answer before it removes anything.
  EXPECT_THROW(Released(u8{0}, u8{2}, 1, 2), GameError);
  EXPECT_EQ(cards.cardCount(), 3);

  EXPECT_EQ(Released(u8{0}, u8{2}, 99, 2, i64{1500}), Result::OK);
  ASSERT_EQ(released.size(), 1);
  EXPECT_TRUE(Says(929229, Card::Utility::GetYearText(released[0]->playerData.get()), released[0]->name()));
  EXPECT_FALSE(cards.FindCard(2));
  EXPECT_EQ(gold(), 1500);
}

TEST_F(CardHandlers, StaffIsReleasedAfterAsking) {
  // Kept now, because the card is gone by the time the message names it.
  std::string name = StaffManager::Inst().FindCard(11)->fullName();
  global.OnSend_R_TEAMSTAFF_RELEASE({11, 12});
  MessageBoxUI::main->OnOk();
  EXPECT_EQ(wire.TakeBytes(R_TEAMSTAFF_RELEASE), BodyBytes(u8{2}, 11, 12));

  PacketRead refusal = Body(u8{2}), answer = Body(u8{0}, u8{2}, 11, 12, i64{3000});
  EXPECT_EQ(global.OnRecv_A_TEAMSTAFF_RELEASE(refusal).server(), 2);
  EXPECT_TRUE(driver.Sees("Locked staff cannot be used"));
  EXPECT_EQ(global.OnRecv_A_TEAMSTAFF_RELEASE(answer), Result::OK);
  EXPECT_TRUE(Says(941116, name, 1));
  EXPECT_EQ(StaffManager::Inst().staffCount(), 0);
}

TEST_F(CardHandlers, LocksAreSentEncryptedAndSkipUnknownCards) {
  // 256 cards do not fit the one-byte count, so the request fails before sending.
  EXPECT_EQ(Net::GProtocol::OnSend_R_TEAMCARD_LOCK(std::vector<int>(256), true), Result::Failed);
  EXPECT_EQ(Net::GProtocol::OnSend_R_TEAMCARD_LOCK(2, true), Result::OK);
  NetworkSend sent = wire.TakeMessage(R_TEAMCARD_LOCK);
  EXPECT_EQ(sent.eENC, PACKET_ENCRYPT_TYPE::pET_AES);
  EXPECT_EQ(sent._buff, BodyBytes(u8{1}, 2, 1));

  bool isLock = false;
  // The list starts with card 1 to show that the handler replaces old contents rather than adding
  // to them.
  CardList changed{cards.FindCard(1)};
  PacketRead in = Body(u8{0}, true, u8{2}, 99, 2);
  EXPECT_EQ(Net::GProtocol::OnRecv_A_TEAMCARD_LOCK(in, isLock, changed), Result::OK);
  EXPECT_THAT(changed, ElementsAre(cards.FindCard(2)));
  EXPECT_TRUE(isLock && cards.FindCard(2)->isLock);
  // This asks about the message type, not about a card: after the answer the request must no
  // longer be held.
  EXPECT_FALSE(Packet::IsLock(R_TEAMCARD_LOCK));
}

TEST_F(CardHandlers, RecordsFitTheCardsRoleAndTheModeOfPlay) {
  // Writes 18 consecutive numbers, so a value read back tells its position. A pitcher's last is
  // 100 + 17 = 117, while a batter's record ends with the fifteenth, 300 + 14 = 314.
  auto from = [](int first) {
    return [first](PacketWriter& out) {
      for (int i = 0; i < 18; ++i) out.Write(i16(first + i));
    };
  };
  Net::PlayerRecordInfo info;
  // The byte before the second set of numbers selects the mode: 7 fills simulRecord and leaves
  // actionRecord at zero, and 0 fills actionRecord. Both answers use the same info, so the
  // batter's records must replace the pitcher's; a wrong type makes the casts throw.
  PacketRead pitcher = Body(1, from(100), u8{1}, u8{7}, from(200)),
             batter = Body(2, from(100), u8{1}, u8{0}, from(300));
  ASSERT_EQ(Net::GProtocol::OnRecv_A_TEAMCARD_RECORD(pitcher, info), Result::OK);
  EXPECT_EQ(dynamic_cast<PitcherRecord&>(*info.seasonRecord).record.back(), 117);
  EXPECT_EQ(dynamic_cast<PitcherRecord&>(*info.actionRecord).record[0], 0);
  EXPECT_EQ(dynamic_cast<PitcherRecord&>(*info.simulRecord).record[0], 200);
  ASSERT_EQ(Net::GProtocol::OnRecv_A_TEAMCARD_RECORD(batter, info), Result::OK);
  EXPECT_EQ(dynamic_cast<BatterRecord&>(*info.actionRecord).record.back(), 314);

  wire.Receive(A_TEAMCARD_RECORD, 99, from(0), u8{0});
  EXPECT_TRUE(Says(924051, "0/1001"));
}

TEST_F(CardHandlers, ASkillForACardThatIsGoneIsStillPaidFor) {
  // The new balance and the count of changes are applied even though card 99 is not found. The
  // error is shown as well.
  wire.Receive(A_TEAMCARD_SKILL_REGRANT, u8{0}, 99, 340011, i64{990}, u8{1}, 2, 5, 60);
  EXPECT_EQ(cash(), 990);
  EXPECT_EQ(AdManager::Inst().GetCountLimitData(ADCOUNTLIMIT::SkillChange)->curCount, 2);
  EXPECT_TRUE(Says(925252, "0/1001"));
}

TEST_F(CardHandlers, ANewPlayStyleSpendsTheItem) {
  ItemManager::Inst().AddItem(50, 201, 1, false, 0, 0);
  // Style 9 is not accepted and makes Receive return false. Style 3 is accepted and uses up the
  // item.
  EXPECT_FALSE(wire.Receive(A_TEAMCARD_PLAYSTYLE_REGRANT, u8{0}, 2, u8{9}, 50, 1, 0));
  EXPECT_TRUE(wire.Receive(A_TEAMCARD_PLAYSTYLE_REGRANT, u8{0}, 2, u8{3}, 50, 1, 0));
  EXPECT_EQ(cards.FindCard(2)->playStyle, PlayStyle::GREEN);
  EXPECT_FALSE(ItemManager::Inst().GetItemByUniqueID(50));
}

TEST_F(CardHandlers, ANewPriceChangesTheCostOfAwakeningOnlyBeforeItHasBegun) {
  Ptr<PlayerBase> card = cards.BuildCard(4, TestCards::kShortstop, 10, 3);
  Enter(SceneType::TeamManageScene, 5);
  wire.Receive(A_CARD_PRICE, TestCards::kShortstop, 4, u8{10}, i64{7000}, u8{3});
  // Until now the cost followed the price to 7000. With the first point of experience it is fixed,
  // so the next message changes the price alone.
  card->Add_AwakeningEXP(1);
  wire.Receive(A_CARD_PRICE, TestCards::kShortstop, 4, u8{10}, i64{9000}, u8{3});
  EXPECT_EQ(card->price, 9000);
  EXPECT_EQ(card->Get_AwakeningRequiredEXP(), 7000);
}

TEST_F(CardHandlers, KnownBasePricesAreNotAskedForAgain) {
  int refreshes = 0;
  PlayerPriceManager::Inst().Clear();
  RefreshUI::Register("test", RefreshType::Auction_Price, [&] { ++refreshes; });
  wire.Receive(A_AUCTION_BASEPRICE_EX, i16{1}, 1001, u8{2}, i64{500}, 60, u8{0});
  std::vector<PriceKey> known{{1001, 2, 0}}, mixed{{1001, 2, 0}, {1002, 3, 1}};
  global.OnSend_R_AUCTION_BASEPRICE_EX(known);
  // One refresh came from the received price and one from asking for a price already known. In the
  // mixed request, only 1002 is sent.
  EXPECT_EQ(refreshes, 2);
  global.OnSend_R_AUCTION_BASEPRICE_EX(mixed);
  EXPECT_EQ(wire.TakeBytes(R_AUCTION_BASEPRICE_EX), BodyBytes(i16{1}, 1002, u8{3}, u8{1}));
}

}  // namespace
