#include "team/recruit/pieces/daily/PlayerPieceListItem.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerFactory.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/widgets/CardUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/recruit/pieces/PlayerPieceData.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerRecruit/PiecePlayer", PlayerPieceListItem)

void PlayerPieceListItem::Describe(Fields& f) {
  FIELDS(card, label_PieceName, Label_AuctionPriceValue, label_PieceCount, label_ExchangeTitle, button_Exchange);
  METHOD(OnClickExChange);
}

void PlayerPieceListItem::Apply(const PiecePlayerInfo& info) {
  constexpr StringId kExchange{928007}, kTooFewPieces{928009};
  slotNo = info.slotNo;
  Ptr<PlayerBase> player = PlayerFactory::BuildNewCard(info.playerUID, info.enchant, info.rank);
  card->SetActive(bool(player));
  if (player) {
    card->Apply(player);
    card->onPressEvent = {this, [this](int) { onPlayerDetail(slotNo); }};
  }
  UIUtil::SetLabel(label_PieceName,
                   player ? Manage::Utility::GetKindNameKor(player->cardKind()) + "\n" + player->name() : "");
  UIUtil::SetLabel(Label_AuctionPriceValue, Manage::Utility::GetMoneyText(info.auctionPrice));
  const PieceExchangeInfo& price = info.pExcInfo;
  UIUtil::SetLabel(label_PieceCount, Format("{0} / {1}", price.havePiece, price.needPiece));
  bool isEnough = player && price.IsExchangeActive();
  UIUtil::SetLabel(label_ExchangeTitle, isEnough ? kExchange : kTooFewPieces);
  button_Exchange->SetEnabled(isEnough);
}

void PlayerPieceListItem::OnClickExChange() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickExchange(slotNo);
}
