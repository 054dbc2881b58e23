#pragma once

#include "social/club/ClubBase.h"
#include "social/club/User.h"
#include "social/club/buffs/Buffs.h"
#include "social/club/community/NewsFeeds.h"
#include "social/club/war/ClubWar.h"

namespace Club {

/// A club with its people and buffs.
struct ClubUnit {
  ClubBase clubBase;
  Users members;
  Buffs buffs;
};

}  // namespace Club

/// The signed-in user's club; its key is 0 while the user has none.
// Partial: only what the login, the main menu and the card screens need.
class ClubManager : public Singleton<ClubManager> {
 public:
  /// After the tables are loaded.
  void Initialize();
  bool OnLeaveClub();
  void OnExpelClub(bool bExile) { isExpel = bExile; }
  void OnConnectStatus(ConnectState state) { connectState = state; }

  bool isJoin() const { return userClub.clubBase.isJoin(); }
  Club::ClubBase& clubBase() { return userClub.clubBase; }
  Club::Users& members() { return userClub.members; }
  Club::Buffs& buffs() { return userClub.buffs; }

  ConnectState connectState = ConnectState::None;
  Club::ClubUnit userClub;
  Community community;
  Club::ClubWar clubWarInfo;
  /// Never empty.
  Ptr<Club::User> myMemberInfo = MakePtr<Club::User>();
  bool isExpel = false;
};
