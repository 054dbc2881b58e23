#include "economy/packs/capsule/CapsuleRankingUI.h"

#include "app/sound/AppSound.h"
#include "economy/packs/capsule/CapsuleManager.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "league/TeamUtility.h"
#include "ui/controls/UITweenNumber.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Capsule/CapsuleRankingItem", CapsuleRankingItem)
COMPONENT(CapsuleRankingUI)

using Capsule::CapsuleManager;

void CapsuleRankingItem::Describe(Fields& f) { FIELDS(sprite_Country, label_Name); }

void CapsuleRankingItem::Apply(const Capsule::CapsuleRanking* winner) {
  UIUtil::SetSprite(sprite_Country, "-");
  if (winner) Manage::Utility::SetNationIcon(sprite_Country, winner->country, true);
  UIUtil::SetLabel(label_Name, winner ? winner->teamName : "");
}

void CapsuleRankingUI::Describe(Fields& f) {
  FIELDS(scrollViewUI, wrapContentUI, label_NoRanking, label_Coin);
  METHOD(OnClickShop);
}

void CapsuleRankingUI::Init() {
  constexpr int kBlankRows = 3;
  wrapContentUI->onFill = {this, [](Object& row, int, int index) {
                             const auto& winners = CapsuleManager::Inst().lstRanking;
                             int place = index % (Count(winners) + kBlankRows);
                             row.Get<CapsuleRankingItem>()->Apply(HasIndex(winners, place) ? &winners[place] : nullptr);
                           }};
}

void CapsuleRankingUI::Apply() {
  // The list scrolls by itself and shows the winners over and over. With this many rows, it takes more than a day to
  // reach the end.
  constexpr int kEndless = 100'000;
  bool hasWinners = !CapsuleManager::Inst().lstRanking.empty();
  UIUtil::SetActive(label_NoRanking, !hasWinners);
  wrapContentUI->SetCount(hasWinners ? kEndless : 0);
  label_Coin->Set(CapsuleManager::Inst().remainCoin, false);
}

void CapsuleRankingUI::OnUpdate() {
  constexpr float kUnitsPerSecond = 16;
  if (scrollViewUI->isDragging() || scrollViewUI->isMoving()) return;
  scrollViewUI->SetOffset(scrollViewUI->offset() + Vec2(0, kUnitsPerSecond * Time::realDelta));
}

void CapsuleRankingUI::OnClickShop() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ShopPopUp::Open(GoodsCategory::Item);
}
