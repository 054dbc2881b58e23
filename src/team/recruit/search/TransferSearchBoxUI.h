#pragma once

#include "cards/SearchInfo.h"
#include "ui/boxes/PopupUI.h"

class AuctionDetailSearchPadUI;
class AuctionPlayerSearchListUI;
class Label;
class TextChoiceListUI;
class TextInput;
class Toggle;

/// The detailed search of the market. It opens with the user's last choices.
class TransferSearchBoxUI : public PopupUI {
 public:
  NESTED_ENUM(Type, int, Team, KindType, MinYear, MaxYear, StatusType, MinStatus, MaxStatus, Max)

  static Ref<TransferSearchBoxUI> Open(Callback<const Auction::SearchInfo&> onSearch);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  /// One criterion: the choices, and the chosen one.
  struct Select {
    int value() const { return AtOrEmpty(values, chosen); }

    std::vector<int> values;
    std::vector<Text> texts;
    int chosen = 0;
  };

  static Select MakeSelect(Type type);
  Select& SelectOf(Type type) { return At(selects_, type); }
  void Choose(Type type, int index);
  void ShowChoices(Type type);
  /// Closes the list of choices that is open, if any.
  void CloseLists();
  Auction::SearchInfo SearchInfo() const;

  void OnInputName();
  void OnClickReset();
  void OnClickSearch();

  std::array<Ref<Label>, ToInt(Type::Max)> label_Select;
  Ref<TextInput> uiSearchInput;
  Ref<Toggle> toggle_OldPlayer;
  Ref<TextChoiceListUI> uiChoices;
  Ref<AuctionPlayerSearchListUI> uiPlayerSearchList;
  Ref<AuctionDetailSearchPadUI> uiPad;

  std::array<Select, ToInt(Type::Max)> selects_;
  /// The criterion whose choices are shown; `Max` for none.
  Type open_ = Type::Max;
  Callback<const Auction::SearchInfo&> onClickSearch;
};
