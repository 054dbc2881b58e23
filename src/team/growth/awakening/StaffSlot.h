#pragma once

class Sprite;
class StaffBase;
class StaffCardUI;

/// To awaken a card, the user gives up a manager and a coach. This is the slot for one of the two.
class StaffSlot : public Component {
 public:
  void Describe(Fields& f) override;
  /// `isBought` means that the user pays for this staff member instead of giving up a card of their own.
  void RegisterStaff(const Ptr<StaffBase>& staff, bool isBought);
  void Unregister();
  bool isValid() const { return uniqueID > 0 || isCash; }
  void SetBlinking(bool value);

  Ref<Sprite> sprite_Slot;
  Ref<StaffCardUI> staffCard;
  int uniqueID = 0;
  bool isCash = false;

 private:
  Ref<Object> go_Bought;
};
