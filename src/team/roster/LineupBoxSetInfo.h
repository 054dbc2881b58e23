#pragma once

namespace LineupView {
GAME_ENUM(ContentsType, int, None, Auction, Season, VersusSimul, VersusAction, TurnVersus, UserView, Friend, Ranker,
          Preview, Challenge)
}

/// The settings of a read-only lineup box, such as the roster that it shows, and the cards that are selected in it. The
/// preferences keep the settings for each kind of box.
class LineupBoxSetInfo {
 public:
  NESTED_ENUM(LineupType, int, Pitcher, Batter)
  NESTED_ENUM(SelectType, int, None, Only, OnlyToggle, Multy, MultyToggle)

  /// With `bInit`, the box starts with the pitchers, and with a designated hitter.
  LineupBoxSetInfo(LineupView::ContentsType contents, bool bInit, SelectType selType);
  LineupBoxSetInfo(int rosterNo, LineupType lineupType, bool bDHo, SelectType selType);

  int rosterNo() const;
  void SetRosterNo(int rosterNo);
  LineupType lineupType() const;
  bool isPitcherType() const { return lineupType() == LineupType::Pitcher; }
  void SetLineupType(LineupType type);
  /// Whether the batting order with a designated hitter is shown. For a roster of the user, all kinds of boxes share
  /// this choice; for other users' teams, each kind of box has its own.
  bool isDH() const;
  void SetDHType(bool bDHo);
  /// Turns the designated hitter on or off by the rule of the team's league. Without `force` this happens only once for
  /// each kind of box, so that the user's own choice stays.
  void SetDHTypeByTeamNo(int teamNo, bool force);

  /// Selects or deselects the card that was tapped, as `selType` allows.
  void SetPlayer(int id);
  void AddPlayer(int id) { selPlayers.push_back(id); }
  void SelPlayersClear() { selPlayers.clear(); }
  bool isSelPlayer() const { return !selPlayers.empty(); }

  LineupView::ContentsType contentsType = LineupView::ContentsType::None;
  SelectType selType;
  std::vector<int> selPlayers;
  int starterNo = 0;

 private:
  std::string Key(std::string_view what) const { return Format("{0}_LineupView_{1}", contentsType, what); }
  std::string DHKey() const;
};
