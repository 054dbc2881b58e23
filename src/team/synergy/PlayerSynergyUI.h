#pragma once

#include "team/synergy/SynergyUtility.h"
#include "ui/boxes/PopupUI.h"

class PlayerListMenu;
class ScrollView;
class SynergyDetailInfoUI;
class WrapContent;

/// A synergy is a group of players who gain a skill when they play together. Lists each with how far one of the user's
/// rosters completes it, and shows the members of the chosen one.
class PlayerSynergyUI : public PopupUI {
 public:
  static Ref<PlayerSynergyUI> Open(int rosterNo);

  void Describe(Fields& f) override;
  void Init() override;
  /// Lists all years; the chosen synergy stays chosen.
  void Apply(int roster);

 private:
  void Relist();
  void ShowSelection();
  void FillRow(Object& row, int place, int index);
  void OnClickFilterType(int entry);
  void OnClick_SynergyItem(int uID);

  Ref<PlayerListMenu> uiFilterBox;
  Ref<ScrollView> uiScrollView;
  Ref<WrapContent> uiWrapContent;
  Ref<SynergyDetailInfoUI> uiSynergyDetail;

  int rosterNo = 1;
  // 0 for all years and for no synergy.
  int curfilter = 0, selSynergyID = 0;
  std::vector<Synergy::Progress> filterDatas;
};
