#pragma once

#include "ui/screens/UIBase.h"

class TextChoiceListUI;

/// Suggests players' names while the user types one.
class AuctionPlayerSearchListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Hides itself until enough has been typed.
  void Apply(const std::string& inputName);
  void Close() { SetActive(false); }

  Callback<const std::string&> onClickPlayer;

 private:
  Ref<TextChoiceListUI> uiNames;
  Ref<Object> go_Empty;
  std::vector<std::string> names_;
};
