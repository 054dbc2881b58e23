#pragma once

#include "cards/staff/widgets/StaffCardUI.h"

/// A large staff card that a touch turns over; `Apply` turns its front up.
class StaffDualCardUI : public StaffCardUI {
 public:
  void Describe(Fields& f) override;
  using StaffCardUI::Apply;
  void Apply(const Ptr<StaffBase>& staff) override;
  void SetSelected(bool isActive, Card::SelectType type) override;
  void OnCardClick();
  /// True shows the front.
  void SetCardActive(bool isActive);

  Ref<StaffCardUI> frontCard, backCard;
};
