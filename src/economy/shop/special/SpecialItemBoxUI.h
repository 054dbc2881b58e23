#pragma once

#include "ui/boxes/PopupUI.h"

class MissionPackageBoxUI;
class MonthlyServiceBoxUI;
class SpecialOffersBoxUI;
class Toggle;

/// The box of special offers, premium services and mission packages, each under a tab of its own.
class SpecialItemBoxUI : public PopupUI {
 public:
  NESTED_ENUM(Tab, int, SpecialOffers, PremiumService, MissionPackage)

  /// Shows what is there now; a closed box opens with the special offers.
  static void Open();
  /// On a tab whose list it then asks for.
  static void Open(Tab tab);
  // These act on a box that is open.
  static void CloseBox();
  static void Refresh_SpecialOffersUI();
  static void Refresh_PremiumServiceUI(bool bEnable);
  static void Refresh_MissionPackageUI(int uid, int step);

  void Describe(Fields& f) override;
  void Init() override;
  /// It doesn't come up by itself again today.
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
