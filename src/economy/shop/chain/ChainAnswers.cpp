#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/chain/ChainGoodsBoxUI.h"
#include "net/SceneAnswer.h"
#include "ui/boxes/MessageUI.h"

using namespace Net;

namespace {

void ChainGoodsListEmpty() {
  constexpr StringId kNoStepUpPackages{936359};
  if (!ChainGoodsBoxUI::isCheckTodayDisable) MessageUI::Active(kNoStepUpPackages);
}

void ChainGoodsAllPuchased() {
  if (ChainGoodsBoxUI::isCheckTodayDisable) return GoodsManager::Inst().RemoveGoods(GoodsCategory::Chain);
  ChainGoodsBoxUI::Open();
}

}  // namespace

ANSWER_ANYWHERE(E_SHOP_CHAIN_LIST) {
  Result result = GProtocol::OnRecv_E_SHOP_CHAIN_LIST(in);
  if (result.server() == 1 || result == Result::Missing) ChainGoodsListEmpty();
  if (result == GProtocol::kChainAllPurchased) ChainGoodsAllPuchased();
  if (result.isOK()) ChainGoodsBoxUI::Open();
}
