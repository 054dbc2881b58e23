#pragma once

#include "cards/PlayerBase.h"
#include "economy/market/AuctionRecords.h"
#include "ui/screens/UIBase.h"

class AuctionListUI;
class AuctionPlayerSearchListUI;
class Button;
class Label;
class PlayerDetailStateUI;
class Sprite;
class TextInput;

/// One side of a comparison: a card, the other cards of the same player, and a search for another player.
class AuctionComparePlayerUI : public UIBase {
 public:
  using Offers = std::vector<Auction::DefaultInfo>;

  void Describe(Fields& f) override;
  void Init() override;

  /// The cards to choose from, with their lowest prices.
  void SetItemList(Offers versions);
  /// Shows one of those cards, or no card if `SetItemList` has not listed it yet.
  void ShowVersion(int playerID);
  void Apply(const Ptr<PlayerBase>& shown);
  void RefreshFavorite();

  /// The chosen player, even if his card isn't shown yet.
  int playerID() const { return playerID_; }
  const Ptr<PlayerBase>& card() const { return card_; }

  /// Called when the user has chosen another card of that player.
  Callback<> onChange;
  Callback<const std::string&> onClickSearchName;
  Callback<> onClickFavorite;

 private:
  void OnInputName();
  void OnClickSelect();
  void OnClickFavorite();

  Ref<Label> label_Select;
  Ref<AuctionListUI> uiVersions;
  Ref<Object> go_Versions, go_CardGroup, go_Empty, RootFrontCard, RootBackCard;
  Ref<PlayerDetailStateUI> detailStateUI;
  Ref<Button> btn_Favorite;
  Ref<Sprite> uiFavorite;
  Ref<TextInput> Input_Name;
  Ref<AuctionPlayerSearchListUI> uiPlayerSearchList;

  Offers versions_;
  int playerID_ = 0;
  Ptr<PlayerBase> card_;
};
