#pragma once

#include "team/synergy/SynergyUtility.h"
#include "ui/boxes/PopupUI.h"

class PlayerListMenu;
class ScrollView;
class SynergyDetailInfoUI;
class WrapContent;

/// Lists the synergies, and shows the members of the chosen one. A synergy is a group of players who gain a skill when
/// they play together; the list says how far one of the user's rosters completes each.
class PlayerSynergyUI : public PopupUI {
 public:
  static Ref<PlayerSynergyUI> Open(int rosterNo);

  void Describe(Fields& f) override;
  void Init() override;
  /// Lists the synergies of all years (`SynergyData::year`); the chosen one stays chosen.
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
  // `curfilter` is the year whose synergies are listed, 0 for all. `selSynergyID` is 0 if none is chosen.
  int curfilter = 0, selSynergyID = 0;
  std::vector<Synergy::Progress> filterDatas;
};
