#pragma once

#include "ui/boxes/PopupUI.h"

class MissionPackageBoxUI;
class MonthlyServiceBoxUI;
class SpecialOffersBoxUI;
class Toggle;

/// A box with three tabs: special offers, premium services, and mission packages, which give rewards as the user
/// completes missions.
class SpecialItemBoxUI : public PopupUI {
 public:
  NESTED_ENUM(Tab, int, SpecialOffers, PremiumService, MissionPackage)

  /// Redraws the box, or opens it with the special offers.
  static void Open();
  /// Opens the box on this tab, and asks the server for the tab's list unless the box shows it already.
  static void Open(Tab tab);
  // These do nothing if the box is closed.
  static void Refresh_SpecialOffersUI();
  static void Refresh_PremiumServiceUI(bool bEnable);
  static void Refresh_MissionPackageUI(int uid, int step);

  void Describe(Fields& f) override;
  void Init() override;
  /// Also stores today's date. For the rest of the day, the box no longer opens by itself.
  void OnClose() override;

 private:
  static Ref<SpecialItemBoxUI> Current();
  void OnClick_Tab(Tab tab);
  void Apply();

  std::vector<Ref<Toggle>> toggle_Items;
  Ref<SpecialOffersBoxUI> uiSpecialOffers;
  Ref<MonthlyServiceBoxUI> uiPremiumService;
  Ref<MissionPackageBoxUI> uiMissionPackage;
  Tab currTab = Tab::SpecialOffers;
};
