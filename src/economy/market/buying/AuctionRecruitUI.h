#pragma once

#include "economy/market/buying/AuctionBuyPageUI.h"

class AuctionPlayerSearchListUI;
class Button;
class Label;
class TextInput;
namespace Auction {
struct SearchInfo;
}

/// The first page of the market: the players whom a search found, or whom the market shows by itself.
class AuctionRecruitUI : public AuctionBuyPageUI {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// With `isAddItem`, the next page has joined the list.
  void Refresh(const Auction::RecruitInfo& recruitInfo, bool isAddItem);
  /// What the list is the answer to; empty for no search.
  void SetSearchName(const Text& name);

  Callback<const std::string&> onClickSearchName;
  /// A full name that was suggested.
  Callback<const std::string&> onSelectSearchList;
  Callback<const Auction::SearchInfo&> onClickSearchDetail;
  Callback<> onClickSearchClear, onSearchNextPage, onClickRecruitRecord;

 private:
  static bool IsVaildName(const std::string& name);

  void OnInputName();
  void OnClickSearchName();
  void OnClickDetailSearch();
  void OnClickSearchClear();
  void OnClickRecruitRecord();
  void OnClickWebView();

  Ref<TextInput> Input_Name;
  Ref<Object> go_Found;
  Ref<Label> label_Found;
  Ref<Button> button_WebView;
  Ref<AuctionPlayerSearchListUI> uiPlayerSearchList;
};
