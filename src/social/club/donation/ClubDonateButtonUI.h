#pragma once

#include "ui/screens/UIBase.h"

class Label;
struct ClubDonateData;
struct DonateCalc;

/// One currency of the donation box: three buttons that add an amount, the sum, and a button that clears it.
class ClubDonateButtonUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Labels the buttons with the amounts of this currency, from the smallest.
  void SetTiers(int currency);
  void Show(const DonateCalc& calc);

  Callback<const ClubDonateData&> onPress;
  Callback<> onReset;

 private:
  void Press(int slot);
  void OnSlot1() { Press(0); }
  void OnSlot2() { Press(1); }
  void OnSlot3() { Press(2); }
  void OnReset();

  Ref<Label> label_Donate;
  std::vector<Ref<Label>> slotNames;
  std::vector<const ClubDonateData*> tiers;
};
