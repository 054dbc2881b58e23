/*
 * Fills a market row from an offer or from one of the user's own cards. Both ways meet in
 * SetPlayerInfo, while the count and the background color are set for offers only.
 */
#include "team/recruit/widgets/AuctionListItemUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerFactory.h"
#include "cards/lists/ListTypePlayerCardUI.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "engine/scene/FieldList.h"
#include "ui/controls/ToolTip.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(AuctionListItemUI)

void AuctionListItemUI::Describe(Fields& f) {
  FIELDS(playerBaseUI, label_Price, label_Count, sprite_Bg, sprite_Select, toolTip_RegisterBan);
  METHOD(OnClickItem);
  METHOD(OnClickDetail);
}

void AuctionListItemUI::Apply(const Auction::DefaultInfo& offer) {
  constexpr UIColor kSoldOut{150, 60, 60};
  // An enchant level of 0 is raised to 1 before the card is built.
  SetPlayerInfo(PlayerFactory::BuildNewCard(offer.playerID, std::max<uint8_t>(1, offer.enchant), offer.rank),
                offer.price);
  UIUtil::SetLabel(label_Count, std::to_string(offer.count));
  UIUtil::SetColor(sprite_Bg, offer.count < 1 ? kSoldOut : CustomColor::Color_10);
}

void AuctionListItemUI::ApplyRegistListItem(const Ptr<PlayerBase>& card) { SetPlayerInfo(card, card->price); }

void AuctionListItemUI::SetPlayerInfo(const Ptr<PlayerBase>& card, int64_t price) {
  // Without a card the row keeps its previous card and price. ApplyRegistListItem reads the price
  // before this check, so its card must not be null.
  if (!card) return;
  playerBaseUI->Apply(card);
  ShowRegisterBan(toolTip_RegisterBan, *card);
  // A price of 0 or less counts as unknown and shows a dash.
  UIUtil::SetLabel(label_Price, price > 0 ? Manage::Utility::GetMoneyText(price) : "-");
}

void AuctionListItemUI::SetSelected(bool value) { UIUtil::SetActive(sprite_Select, value); }

void AuctionListItemUI::OnClickDetail() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickDetail();
}
