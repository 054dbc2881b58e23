/*
 * Plays the announcements in a loop: `OnUpdate` starts a text when none is running, and the end of
 * its fade lets the next update start another. `bPlayNotice` is the handshake between the two, and
 * stays true for as long as a text plays.
 */
#include "menu/home/MainShopNoticeUI.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/shop/GoodsManager.h"
#include "engine/ui/Tween.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MainShopNoticeUI)

void MainShopNoticeUI::Describe(Fields& f) {
  FIELD(label_Notice);
  METHOD(OnFinishNotice);
}

void MainShopNoticeUI::Clear() {
  lstNotice.clear();
  currGoodsIndex = 0;
}

void MainShopNoticeUI::ApplyNotice() {
  lstNotice = GoodsManager::Inst().GetGoodsList(GoodsCategory::Hot);
  std::erase_if(lstNotice, [](const Ptr<GoodsData>& goods) { return !goods->isNotice; });
}

std::string MainShopNoticeUI::NextText() {
  constexpr StringId kOnSaleNow{900947};
  using namespace Manage::Utility;
  if (lstNotice.empty()) return {};
  // `ApplyNotice` can shorten the list between two texts: with the index at 3 and only 2 goods
  // left, the round starts again at 0.
  if (currGoodsIndex >= Count(lstNotice)) currGoodsIndex = 0;
  return GetStringFormat(kOnSaleNow, SetNotUseNewLineText(GetItemName(lstNotice[currGoodsIndex++]->itemUID, 0)));
}

void MainShopNoticeUI::OnUpdate() {
  if (bPlayNotice || !label_Notice) return;
  bPlayNotice = true;
  // With nothing to announce, the empty text goes through a fade too, so newly announced goods
  // wait for its end.
  label_Notice->SetText(NextText());
  if (auto fade = label_Notice->object().Get<TweenAlpha>()) fade->Restart();
}

void MainShopNoticeUI::OnFinishNotice() {
  bPlayNotice = false;
  UIUtil::SetLabel(label_Notice, "");
}
