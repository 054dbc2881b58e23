#include "economy/events/dynamic/DynamicEventManager.h"
#include "social/mail/MailData.h"
#include "social/mail/MailMessages.h"
#include "social/mail/list/MailListItem.h"
#include "social/mail/scene/MailBoxSceneUI.h"
#include "tests/support/GameTest.h"
#include "tests/support/Wire.h"
#include "user/items/ItemManager.h"

namespace {

using namespace Net;

class MailMessages : public GameTest {
 protected:
  Wire wire;
};

TEST_F(MailMessages, ATimedItemLastsForAsManyDaysAsItsAmount) {
  constexpr int kUniform = 302, kDays = 7;
  ItemManager::Inst().Initialize();
  auto none = [](PacketWriter& out) { out.WriteBytes(std::vector<uint8_t>(5)); };
  auto answer = Body(uint8_t{0}, 0, 0, 0, 0, int64_t{5}, int64_t{6}, int64_t{7}, 8, /*mails*/ uint8_t{0}, uint8_t{1},
                     71, kUniform, kDays, true, none);
  MailOpenInfo info;
  ASSERT_TRUE(GProtocol::OnRecv_A_MAIL_RECV(answer, info).isOK());
  Ptr<ItemData> uniform = ItemManager::Inst().GetItemByUniqueID(71);
  EXPECT_EQ(std::tuple(uniform->nStackCount, uniform->nExpireTime), std::tuple(1, 604'800));
  EXPECT_EQ(std::tuple(info.invenItemCount, info.obtainItems.items.at(0).itemCount), std::tuple(0, kDays));
}

TEST_F(MailMessages, AMailPageThatNamesNoEventChangesNone) {
  DynamicEventManager& events = DynamicEventManager::Inst();
  events.Initialize();
  for (int named : {5, 0}) {
    auto page = Body(uint8_t{0}, 0, uint8_t{0}, named);
    MailRecvInfo info;
    GProtocol::OnRecv_A_MAIL_LIST(page, info);
    EXPECT_EQ(events.GetEventData<SpecialEvent>(DynamicEvent::Type::PlayerPiece)->eventNum, 5);
  }
  EXPECT_FALSE(events.GetEventData<RouletteEvent>(DynamicEvent::Type::PlayerPiece));
}

TEST_F(MailMessages, TheListSaysHowLongAMailStays) {
  for (auto [hours, text] :
       {std::pair{-1, "No time limit"}, {12, "12h left"}, {13, "Less than a day left"}, {24, "1d 0h"}, {49, "2d 1h"}})
    EXPECT_EQ(MailListItem::TimeLeft(hours), text);
  for (auto [count, text] : {std::pair{0, ""}, {9999, "(9999)"}, {10000, "(9999+)"}})
    EXPECT_EQ(MailBoxSceneUI::GetCountString(count), text);
}

}  // namespace
