#include "cards/CardManager.h"
#include "cards/utility/ItemUtility.h"
#include "economy/carddetail/CardActions.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"
#include "tests/support/Wire.h"
#include "user/EVENT_INFO.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"
#include "user/items/ItemTBL.h"

namespace {

class CardActions : public GameTest {
 protected:
  static constexpr int kCard = 7;

  CardActions() {
    ItemManager::Inst().Initialize();
    CardManager::Inst().BuildCard(kCard, TestCards::kCatcher, 1, 0);
  }
  ~CardActions() override {
    CardManager::Inst().Destroy();
    ItemManager::Inst().Initialize();
    UserBase::Inst().Initialize();
    Net::EVENT_INFO::skillEvents.clear();
  }

  Wire wire;
};

TEST_F(CardActions, APlayStyleChangeSpendsTheOwnedItem) {
  auto* item = Manage::Utility::GetItemDataByCategory(ITEM_EFFECT_CATEGORY::PlayStyleChangeItem);
  ASSERT_TRUE(item);
  ItemManager::Inst().AddItem(55, item->uID, 2, false, 0, 0);
  Manage::App::PlayStyle::OnPlayStyleChange(kCard);
  driver.Wait(1);
  driver.Tap("MessageItemUseBox/Btn_Ok");
  EXPECT_EQ(wire.TakeBytes(PROTOCOL_TYPE::R_TEAMCARD_PLAYSTYLE_REGRANT), BodyBytes(kCard, 55, item->uID));
}

TEST_F(CardActions, ANewSkillCostsTheEventPriceWhileThereIsOne) {
  auto confirm = [&] {
    Manage::App::PlayerSkill::OnPlayerSkillChange(kCard);
    driver.Wait(1);
    driver.Tap("ADMessageBoxUI/TwoBtn/Btn_Ok");
    driver.Wait(3);
  };
  UserBase::Inst().SetMoney(E_GAME_MONEY::eGM_CASH, 1);
  confirm();
  EXPECT_THAT(wire.Sent(), testing::IsEmpty());
  Net::EVENT_INFO::Add_SkillEvent({Net::EVENT_INFO::SkillEventType::E_EVENT_SKILL_REGRANT_COST, 1});
  confirm();
  EXPECT_EQ(wire.TakeBytes(PROTOCOL_TYPE::R_TEAMCARD_SKILL_REGRANT), BodyBytes(kCard, uint8_t{0}));
}

}  // namespace
