#pragma once

class Sprite;
class StaffBase;
class StaffCardUI;

/// The slot for the manager or for the coach in an awakening.
class StaffSlot : public Component {
 public:
  void Describe(Fields& f) override;
  /// `isBought` means that the user hires this staff member for the awakening, in place of giving up a card.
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
