#pragma once

#include "cards/widgets/TouchCard.h"

class StaffBase;

namespace StaffCard {
using Card::SelectType;
}

/// Any widget that shows one staff card. A class that overrides one `Apply` or `Adjust` needs `using` for the others.
class StaffCardUI : public TouchCard {
 public:
  int uniqueID() const override;
  int staffID() const;

  /// Shows a card that nobody owns.
  virtual void Apply(int staffID) { Apply(GetStaffBase(staffID)); }
  virtual void Apply(const Ptr<StaffBase>& staff) { staffBase = staff; }
  /// Redraws the widget after its card has changed. Returns false if the widget shows another card.
  virtual bool Adjust(int staffID) { return Adjust(GetStaffBase(staffID)); }
  virtual bool Adjust(const Ptr<StaffBase>& staff);
  virtual void SetLockActive(bool /*isActive*/) {}

  static Ptr<StaffBase> GetStaffBase(int staffID);

  Ptr<StaffBase> staffBase;

 protected:
  int designID() const override { return staffID(); }
};
