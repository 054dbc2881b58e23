/*
 * Works out up to two faces for the badge, one for the count and one for the time, and shows one
 * of them. Apply stores the product and notes whether a countdown is running. Show then runs on
 * every update, works out both faces afresh, and reports through onTimeOver when a running
 * countdown has gone.
 */
#include "economy/shop/tiles/GoodsStateUI.h"

#include "app/text/TextUtility.h"
#include "economy/shop/GoodsData.h"
#include "economy/shop/GoodsTexts.h"
#include "engine/scene/FieldList.h"
#include "engine/scene/Time.h"
#include "engine/ui/Tween.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GoodsStateUI)

using Manage::Utility::GetStringFormat;

namespace {

constexpr StringId kFreeLeft{936327}, kLeft{936362}, kLeftOf{936363}, kOfferWallLeft{936398};
constexpr double kSecondsOfAFace = 3;

bool IsGift(const GoodsData& goods) { return goods.IsFree() || goods.eventType == GoodsEventType::FreeForce; }

}  // namespace

void GoodsStateUI::Describe(Fields& f) { FIELDS(sprite_Label, label_Notice); }

void GoodsStateUI::Apply(const Ptr<GoodsData>& newGoods) {
  goods = newGoods;
  // Lets Show tell a countdown that has ended from a product that never had one.
  isCountingDown = TimeFace().has_value();
  object().SetActive(isCountingDown || CountFace());
  Show();
}

std::optional<GoodsStateUI::Face> GoodsStateUI::CountFace() const {
  if (!(goods->isCounted() || IsGift(*goods)) || !goods->isBelowLimit()) return std::nullopt;
  // With a limit of 5 and 2 already used, 3 are left.
  int left = goods->limitCount - goods->limitNowCount;
  if (goods->eventType == GoodsEventType::TotalCount)
    return Face{GetStringFormat(kLeftOf, left, goods->limitCount), CustomColor::Color_20};
  if (goods->eventType == GoodsEventType::FreeForce)
    return Face{GetStringFormat(kOfferWallLeft, left), CustomColor::Color_16};
  return Face{GetStringFormat(goods->IsFree() ? kFreeLeft : kLeft, left), CustomColor::Color_20};
}

std::optional<GoodsStateUI::Face> GoodsStateUI::TimeFace() const {
  TimeSpan left = goods->expireTimer.remainTime();
  if (left.ticks <= 0 || goods->isLimitReached()) return std::nullopt;
  if (IsGift(*goods)) return Face{Format("{0} {1}", Text(kFree).str(), GetSaleTimeText(left)), CustomColor::Color_16};
  bool isSale = goods->isCounted() || goods->eventType == GoodsEventType::Period;
  return isSale && goods->isShowDate ? std::optional(Face{GetSaleTimeText(left), CustomColor::Color_14}) : std::nullopt;
}

void GoodsStateUI::Show() {
  if (!goods) return;
  std::optional<Face> count = CountFace(), time = TimeFace();
  // The time face also goes when the limit is reached. The flag is cleared before the callback, so
  // that each countdown reports once and a new Apply from the callback keeps its own value.
  if (isCountingDown && !time) {
    isCountingDown = false;
    return onTimeOver();
  }
  // Real time is cut into spans of 3 seconds, and odd spans belong to the time: second 7 falls
  // into span 2 and shows the count, second 10 into span 3 and shows the time.
  bool isTimesTurn = time && (!count || int(Time::real / kSecondsOfAFace) % 2 == 1);
  if (const std::optional<Face>& face = isTimesTurn ? time : count) {
    UIUtil::SetLabel(label_Notice, face->text);
    UIUtil::SetColor(sprite_Label, face->color);
  }
  // Only a change of face restarts the animation, not each new text of the same face.
  if (std::exchange(showsTime, isTimesTurn) == isTimesTurn) return;
  if (auto turn = object().Get<TweenScale>()) turn->Restart();
}
