#pragma once

#include "team/recruit/pieces/PieceTables.h"
#include "team/recruit/pieces/trade/PlayerPieceExchangeItemUI.h"

class PlayerHavePieceUI;
class PlayerListMenu;
class PlayerPieceStatusUI;
class ScrollView;
class WrapContent;

/// Trades player pieces for rewards. Each target in the list takes pieces until it is full, and then gives the user its
/// reward. The page also shows how many pieces the chosen target holds.
class ItemTradeGroupUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Sets the menu to its first entry, the new targets. Lists these, and chooses the first of them.
  void Apply();
  /// Redraws the counts and the list; the chosen target stays chosen.
  void Refresh();

 protected:
  void OnUpdate() override;

 private:
  using State = PlayerPieceExchangeItemUI::State;

  static bool isEvent();
  static State GetItemState(const ManageDismantleExchangeData& data);
  PieceTargetType selectMenuType() const;
  ManageDismantleExchangeTBL::Targets Listed() const;
  const ManageDismantleExchangeData* selected() const { return ManageDismantleExchangeTBL::GetData(selectUniqueID); }

  void SetMenu();
  void SetAllTimeMenu();
  void SetExchangeItem();
  void FillTarget(Object& row, int place, int index);
  void OnSelectMenuItem(int index);
  void OnSelectAllTimeMenuItem(int index);
  void OnClickSelect(int uniqueID);
  void OnClickInsertPiece();
  void OnClickExchange();

  Ref<PlayerListMenu> menuList, menuAllTime;
  Ref<Object> go_Event, label_Empty;
  Ref<Label> label_EvnetTimer;
  Ref<ScrollView> scroll;
  Ref<WrapContent> targets;
  std::array<Ref<PlayerHavePieceUI>, kPieceGrades> playerPieceItem;
  std::array<Ref<PlayerPieceStatusUI>, kPieceGrades> playerPieceStatusUI;
  Ref<Button> btn_UsePiece, btn_Exchange;
  /// True if the menu has an entry for the targets of an event.
  bool offersEvent = false;
  /// The id of the chosen target; 0 for none.
  int selectUniqueID = 0;
};
