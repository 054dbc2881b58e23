#include "economy/shop/special/SpecialOffersBoxUI.h"

#include "economy/shop/GoodsManager.h"
#include "economy/shop/special/SpecialOffersItemUI.h"
#include "economy/shop/withdrawal/WithdrawalButton.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

COMPONENT(SpecialOffersBoxUI)

namespace {

bool IsMeantForUser(const GoodsData& goods) {
  const NewDailyData& programme = UserBase::Inst().newDailyData;
  bool isWelcomed = programme.endDate() > TimeSpan();
  switch (SpecialOfferType(goods.subCategory)) {
    case SpecialOfferType::NewUser:
      return isWelcomed && programme.isNewUser() && goods.isBelowLimit();
    case SpecialOfferType::ComebackUser:
      return isWelcomed && programme.isReturningUser() && goods.isBelowLimit();
    case SpecialOfferType::Account_First:
      return !goods.isPurchase && goods.isBelowLimit();
    case SpecialOfferType::Monthly_First:
      return true;
    default:
      return false;
  }
}

}  // namespace

void SpecialOffersBoxUI::Describe(Fields& f) { FIELDS(uiScrollView, grid, label_EmptyDesc, withdrawalGroup); }

void SpecialOffersBoxUI::Init() {
  grid->onFill = {this,
                  [this](Object& tile, int, int index) { tile.Get<SpecialOffersItemUI>()->Apply(At(goods_, index)); }};
}

void SpecialOffersBoxUI::Apply() {
  goods_ = GoodsManager::Inst().GetGoodsList(GoodsCategory::Special);
  std::erase_if(goods_, [](const auto& goods) { return !IsMeantForUser(*goods); });
  UIUtil::SetActive(label_EmptyDesc, goods_.empty());
  grid->SetCount(Count(goods_));
  uiScrollView->ResetPosition();
  withdrawalGroup->Show();
}
