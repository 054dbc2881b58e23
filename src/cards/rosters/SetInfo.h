#pragma once

#include "cards/rosters/Roster.h"

namespace TeamManage {

GAME_ENUM(ContentsType, int, TeamManageScene, HomeRunModeScene)
GAME_ENUM(LineupType, int, Pitcher, Batter, Manager, Coach_Pitcher, Coach_Batter, Manager_Coach)
GAME_ENUM(SelectCardType, int, None, Lineup, Inven)
GAME_ENUM(ChangeCardType, int, None, Dest, Src)
GAME_ENUM(StepType, int, Wait, Select, Change, Staff, Max)
GAME_ENUM(PlayerSortType, int, HighOverall, LowOverall, NewPlayer, OldPlayer, Power, RContact, LContact)
GAME_ENUM(PositionFilterType, int, PosDH, PosC, Pos1B, Pos2B, Pos3B, PosSS, PosLF, PosCF, PosRF, PosSP, PosRP, PosCP,
          Usable, PosPitcher, PosBatter)
GAME_ENUM(StaffSortType, int, HighGrade, LowGrade, NewStaff, OldStaff, None)
GAME_ENUM(StyleFilterType, int, All, RED, BLUE, GREEN, YELLOW)

/// The main position that a filter asks for; `None` for the three filters that let several positions through.
constexpr PlayerPosition PositionOf(PositionFilterType filter) {
  if (filter >= PositionFilterType::Usable) return PlayerPosition::None;
  return filter == PositionFilterType::PosDH ? PlayerPosition::DH : static_cast<PlayerPosition>(ToInt(filter) + 1);
}

/// The state of the roster editor: what it shows, and the two cards picked for an exchange. The destination is the
/// one to be replaced or moved, the source takes its place.
class SetInfo {
 public:
  struct CardInfo {
    int uID() const;
    bool isValid() const { return uID() > 0; }

    Ptr<PlayerBase> player;
    SelectCardType selType = SelectCardType::None;
  };

  SetInfo(ContentsType type, int rosterNo) : contentsType(type), rosterNo(rosterNo) {}

  // These choices are kept in the preferences, separately for each `contentsType` and roster.
  LineupType lineupType() const;
  void SetLineupType(LineupType type);
  bool isDH() const;
  void SetDHType(bool bDHo);

  bool isPitcherType() const { return lineupType() == LineupType::Pitcher; }
  /// Whether the editor shows players; false in its staff views.
  bool isPlayer() const { return isPitcherType() || lineupType() == LineupType::Batter; }
  /// The lineup that the field shows, even while the inventory lists staff.
  LineupKind lineupKind() const;
  Ptr<Roster> roster() const;
  Lineup lineup() const;
  /// The slots of the picked cards in the lineup shown; a card of the inventory has no position.
  LineupSlot destSlot() const { return SlotOf(destInfo); }
  LineupSlot srcSlot() const { return SlotOf(srcInfo); }

  const Ptr<PlayerBase>& destPlayer() const { return destInfo.player; }
  const Ptr<PlayerBase>& srcPlayer() const { return srcInfo.player; }
  bool isDestCard() const { return destInfo.isValid(); }
  bool isSrcCard() const { return srcInfo.isValid(); }
  bool isSrcInLineup() const { return srcInfo.selType == SelectCardType::Lineup; }
  /// Whether the destination, or the source, was picked second. The card picked second shows the button that makes the
  /// exchange.
  bool isDestChange() const { return changeType == ChangeCardType::Dest; }
  bool isSrcChange() const { return changeType == ChangeCardType::Src; }
  /// Whether the destination, or the source, was picked first. Cards that can't be exchanged with it are covered.
  bool isDestBlind() const { return firstType == ChangeCardType::Dest; }
  bool isSrcBlind() const { return firstType == ChangeCardType::Src; }
  void SetDestInfo(Ptr<PlayerBase> player, SelectCardType type);
  void SetSrcInfo(Ptr<PlayerBase> player, SelectCardType type);
  void ResetDestInfo() { SetDestInfo(nullptr, SelectCardType::None); }
  void ResetSrcInfo() { SetSrcInfo(nullptr, SelectCardType::None); }
  /// Drops both picks and the position filter.
  void ResetCardUID();

  /// Picks the staff member to be replaced. If the chosen replacement has another position, that choice is dropped.
  void SetDestStaffInfo(Ptr<StaffBase> staff);
  bool CheckDestSrcPosition() const;
  void ResetStaff() { destStaff = srcStaff = nullptr; }

  ContentsType contentsType;
  int rosterNo, starterPitcher = 0;
  /// The team that a tutorial shows in place of the user's roster; else null.
  Ptr<Roster> demoRoster;
  CardInfo destInfo, srcInfo;
  /// Which of the two cards was picked first; and which was picked second, if both are picked.
  ChangeCardType firstType = ChangeCardType::None, changeType = ChangeCardType::None;
  StepType stepType = StepType::Wait;
  PlayerSortType sortType = PlayerSortType::HighOverall;
  PositionFilterType filterType = PositionFilterType::PosDH;

  bool isPitcherCoach = true;
  /// True if the chosen staff slot is empty. Then `destStaff` is the one who gets it, and nobody is replaced.
  bool isEmptyLineup = false;
  Ptr<StaffBase> destStaff, srcStaff;
  StaffSortType staffSortType = StaffSortType::OldStaff;
  StyleFilterType staffFilterType = StyleFilterType::All;

 private:
  std::string Key(std::string_view what) const {
    return Format("{0}_TeamManageRoster{1}_{2}", contentsType, rosterNo, what);
  }
  LineupSlot SlotOf(const CardInfo& pick) const;
  void SetFirstType();
};

}  // namespace TeamManage
