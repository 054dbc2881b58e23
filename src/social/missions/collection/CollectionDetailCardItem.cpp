#include "social/missions/collection/CollectionDetailCardItem.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/widgets/DualCardItem.h"
#include "economy/market/AuctionAppUtility.h"
#include "economy/market/prices/PlayerPriceManager.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/controls/BandButtonUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Mission/CollectionDetailCardItem", CollectionDetailCardItem)

void CollectionDetailCardItem::Describe(Fields& f) {
  FIELDS(item_DualCard, label_Price, button_BandButton);
  METHOD(OnMoveAuction);
}

void CollectionDetailCardItem::Apply(const Ptr<PlayerBase>& playerBase, bool bHaveCard) {
  constexpr StringId kToTheMarket{953010}, kOwned{953011};
  const Color kMissing(0.1764706f, 0.1764706f, 0.1764706f, 1);
  playerID = playerBase->playerID();
  item_DualCard->Apply(playerBase);
  item_DualCard->SetTextureColor(bHaveCard ? Color::White() : kMissing);
  int64_t price = PlayerPriceManager::Inst().Get(playerID, uint8_t(playerBase->playerEnchant), playerBase->rank);
  UIUtil::SetLabel(label_Price, Manage::Utility::GetMoneyText(price));
  button_BandButton->SetButtonText(kToTheMarket);
  button_BandButton->SetBandText(kOwned);
  button_BandButton->SetActiveBand(bHaveCard);
}

void CollectionDetailCardItem::OnMoveAuction() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  Auction::App::Utility::OnAuctonMove(playerID);
}
