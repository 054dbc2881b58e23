#pragma once

#include "cards/widgets/PlayerPositionPadKeyUI.h"
#include "ui/screens/UIBase.h"

/// The positions to look for: any number of them, or one of the three groups.
class AuctionDetailSearchPadUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Every position.
  void Reset();
  /// Empty for all.
  std::vector<PlayerPosition> positions() const;

 private:
  using KeyType = PlayerPositionPadKeyUI::KeyType;

  void OnClickKey(KeyType key, bool value);
  void SetOnly(KeyType key);
  bool IsOn(KeyType key) const { return At(padKeyUIs, key)->isSelected(); }

  std::array<Ref<PlayerPositionPadKeyUI>, ToInt(KeyType::Max)> padKeyUIs;
};
