#pragma once

#include "cards/PlayerBase.h"
#include "ui/screens/UIBase.h"

class BackCardItem;
class BoxBaseFrameUI;
class FrontCardItem;
class Label;
class SelectTeamListUI;
struct RuleTeamItemData;
namespace Unit {
class ScrollViewUI;
}

/// Lists the players that a pack can give. If the pack has a different list for each team, the user can step through
/// the teams.
class PackagePlayerListBoxUI : public UIBase {
 public:
  /// `teamNO` 0 stands for the user's own team. `onOK` gets the team whose list was shown last, or null if the pack has
  /// no teams.
  static Ref<PackagePlayerListBoxUI> Open(int itemID, int teamNO = 0, Callback<const RuleTeamItemData*> onOK = {});
  static void Close();
  /// Whether there is a list to open for that item.
  static bool HasList(int itemID);

  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;
  bool Shuts() override;

 private:
  void Apply(int itemID, int userTeamNO);
  void ShowPlayersOf(int itemID);
  void SetPlayerList(CardList players);
  void SetTitle(int itemID);
  void FillRow(Object& row, int wrapIndex, int realIndex);
  void Refresh();
  void OnChange_SelectSubItem(const RuleTeamItemData* team);
  void OnClick_SelectPlayer(const Ptr<PlayerBase>& card);
  void OnOK();
  void OnCancel() { Shuts(); }

  Ref<BoxBaseFrameUI> uiBoxFrame;
  Ref<SelectTeamListUI> uiTeamList;
  Ref<Unit::ScrollViewUI> uiScrollView;
  Ref<FrontCardItem> item_FrontCard;
  Ref<BackCardItem> item_BackCard;
  Ref<Label> label_PlayerCount, label_ItemDesc;

  CardList playerList;
  Ptr<PlayerBase> selectPlayerBase;
  const RuleTeamItemData* selectData = nullptr;
  Callback<const RuleTeamItemData*> onSelectOK;
};
