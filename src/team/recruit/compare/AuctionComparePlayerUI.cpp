#include "team/recruit/compare/AuctionComparePlayerUI.h"

#include "app/sound/AppSound.h"
#include "cards/PlayerFactory.h"
#include "cards/utility/PlayerUtility.h"
#include "economy/carddetail/CardFaces.h"
#include "economy/carddetail/PlayerDetailStateUI.h"
#include "economy/market/AuctionManager.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/TextInput.h"
#include "team/recruit/search/AuctionPlayerSearchListUI.h"
#include "team/recruit/widgets/AuctionListUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(AuctionComparePlayerUI)

void AuctionComparePlayerUI::Describe(Fields& f) {
  FIELDS(label_Select, uiVersions, go_Versions, go_CardGroup, go_Empty, RootFrontCard, RootBackCard, detailStateUI,
         btn_Favorite, uiFavorite, Input_Name, uiPlayerSearchList);
  METHOD(OnInputName);
  METHOD(OnClickSelect);
  METHOD(OnClickFavorite);
}

void AuctionComparePlayerUI::Init() {
  uiVersions->onClickItem = {this, [this](const Auction::DefaultInfo& version) {
                               ShowVersion(version.playerID);
                               onChange();
                             }};
  uiPlayerSearchList->onClickPlayer = {this, [this](const std::string& name) { onClickSearchName(name); }};
}

void AuctionComparePlayerUI::SetItemList(Offers versions) {
  versions_ = std::move(versions);
  constexpr int kNobody = -1;
  uiVersions->Apply(versions_, kNobody);
}

void AuctionComparePlayerUI::ShowVersion(int playerID) {
  playerID_ = playerID;
  auto* version = FindIf(versions_, [&](const Auction::DefaultInfo& it) { return it.playerID == playerID; });
  Ptr<PlayerBase> found = version ? PlayerFactory::BuildNewCardEnchant(playerID) : nullptr;
  if (found) found->price = version->price;
  Apply(found);
}

void AuctionComparePlayerUI::Apply(const Ptr<PlayerBase>& shown) {
  constexpr StringId kChoosePlayer{934019};
  card_ = shown;
  if (shown) playerID_ = shown->playerID();
  UIUtil::SetActive(go_Versions, false);
  Input_Name->SetQuietly("");
  uiPlayerSearchList->Apply("");
  UIUtil::SetActive(go_CardGroup, static_cast<bool>(shown));
  UIUtil::SetActive(go_Empty, !shown);
  UIUtil::SetLabel(label_Select, shown ? Text(Manage::Utility::GetPlayerYearNameText(playerID_)) : kChoosePlayer);
  ShowCardFaces(shown, RootFrontCard, RootBackCard);
  if (shown) detailStateUI->Apply(shown, /*isMine*/ false, {}, /*isCompare*/ true);
  UIUtil::SetButtonEnable(btn_Favorite, static_cast<bool>(shown));
  RefreshFavorite();
}

void AuctionComparePlayerUI::RefreshFavorite() {
  bool isFavorite = card_ && AuctionManager::Inst().IsFavorite(playerID_);
  UIUtil::SetColor(uiFavorite, isFavorite ? CustomColor::Color_13 : CustomColor::Color_07);
}

void AuctionComparePlayerUI::OnInputName() { uiPlayerSearchList->Apply(Input_Name->value()); }

void AuctionComparePlayerUI::OnClickSelect() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  UIUtil::SetActive(go_Versions, !go_Versions->activeSelf());
}

void AuctionComparePlayerUI::OnClickFavorite() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickFavorite();
}
