#pragma once

#include "ui/screens/UIBase.h"

class StaffBase;
class StaffDetailUI;

/// The popup that shows one staff card in full.
// Partial: only what the login, the main menu and the card screens need.
class StaffDetailBoxUI : public UIBase {
 public:
  static Ref<StaffDetailBoxUI> OpenDetail(const Ptr<StaffBase>& staff);

  void Describe(Fields& f) override;
  bool Shuts() override;
  void ApplyDetail(const Ptr<StaffBase>& staff);
  void OnClose();

 private:
  Ref<StaffDetailUI> detailUI;
};
