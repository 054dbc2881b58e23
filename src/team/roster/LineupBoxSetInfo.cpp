/*
 * Stores the settings of a lineup box in the preferences and its selection in the object. The keys
 * contain the kind of box, so two objects of one kind read and write the same settings. The key
 * for the designated hitter can contain the roster number instead, so it depends on what was
 * stored before.
 */
#include "team/roster/LineupBoxSetInfo.h"

#include "engine/services/Preferences.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamGroupTBL.h"

LineupBoxSetInfo::LineupBoxSetInfo(LineupView::ContentsType contents, bool bInit, SelectType selType)
    : contentsType(contents), selType(selType) {
  if (!bInit) return;
  SetLineupType(LineupType::Pitcher);
  SetDHType(true);
}

LineupBoxSetInfo::LineupBoxSetInfo(int rosterNo, LineupType lineupType, bool bDHo, SelectType selType)
    : selType(selType) {
  // The roster number must be stored before `SetDHType`, whose key is built from it here, because
  // `contentsType` stays None.
  SetRosterNo(rosterNo);
  SetLineupType(lineupType);
  SetDHType(bDHo);
}

int LineupBoxSetInfo::rosterNo() const { return Preferences::GetInt(Key("Roster"), 1); }
void LineupBoxSetInfo::SetRosterNo(int rosterNo) { Preferences::SetInt(Key("Roster"), rosterNo); }

LineupBoxSetInfo::LineupType LineupBoxSetInfo::lineupType() const {
  return static_cast<LineupType>(Preferences::GetInt(Key("LineupType"), 0));
}
void LineupBoxSetInfo::SetLineupType(LineupType type) { Preferences::SetInt(Key("LineupType"), ToInt(type)); }

// A choice made while looking at another user's team must not change the choice for the user's own.
std::string LineupBoxSetInfo::DHKey() const {
  using enum LineupView::ContentsType;
  bool isOtherUser = contentsType == UserView || contentsType == Friend || contentsType == Ranker;
  return isOtherUser ? Key("DH") : Format("{0}_LineupView_DH", rosterNo());
}

bool LineupBoxSetInfo::isDH() const { return Preferences::GetInt(DHKey(), 1) != 0; }
void LineupBoxSetInfo::SetDHType(bool bDHo) { Preferences::SetInt(DHKey(), bDHo); }

void LineupBoxSetInfo::SetDHTypeByTeamNo(int teamNo, bool force) {
  if (!force && Preferences::GetInt(Key("Init"), 0) > 0) return;
  // Marked before the lookup, so a team without data also uses up the one unforced call.
  Preferences::SetInt(Key("Init"), 1);
  if (auto* team = Manage::Utility::GetTeamGroupData(teamNo)) SetDHType(team->teamIsWithDH);
}

// With MultyToggle and 4 and 7 selected, a tap on 7 leaves 4, and a second tap adds 7 again. With
// None nothing changes.
void LineupBoxSetInfo::SetPlayer(int id) {
  bool isSelected = Contains(selPlayers, id);
  if (selType == SelectType::OnlyToggle || (selType == SelectType::Only && !isSelected)) {
    selPlayers = {id};
  } else if (selType == SelectType::MultyToggle && isSelected) {
    std::erase(selPlayers, id);
  } else if ((selType == SelectType::Multy || selType == SelectType::MultyToggle) && !isSelected) {
    AddPlayer(id);
  }
}
