#pragma once

#include "cards/widgets/PlayerPositionPadKeyUI.h"
#include "ui/screens/UIBase.h"

/// Lets the user choose the positions that a search looks for: single ones, all, all pitchers or all batters.
class AuctionDetailSearchPadUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Chooses all positions.
  void Reset();
  /// The chosen positions; empty for all.
  std::vector<PlayerPosition> positions() const;

 private:
  using KeyType = PlayerPositionPadKeyUI::KeyType;

  void OnClickKey(KeyType key, bool value);
  void SetOnly(KeyType key);
  bool IsOn(KeyType key) const { return At(padKeyUIs, key)->isSelected(); }

  std::array<Ref<PlayerPositionPadKeyUI>, ToInt(KeyType::Max)> padKeyUIs;
};
