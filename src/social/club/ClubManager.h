#pragma once

#include "social/club/ClubBase.h"
#include "social/club/User.h"
#include "social/club/buffs/Buffs.h"
#include "social/club/community/NewsFeeds.h"
#include "social/club/join/SearchInfo.h"
#include "social/club/occupy/MainInfo.h"
#include "social/club/progress/DailyCheck.h"
#include "social/club/progress/Mission.h"
#include "social/club/war/ClubWar.h"

namespace Club {

/// A club with its people and buffs.
struct ClubUnit {
  ClubBase clubBase;
  Users members;
  /// Those of them who are signed in.
  Users online;
  Buffs buffs;
};

}  // namespace Club

/// The signed-in user's club, with all that its screens show; its key is 0 while the user has none.
class ClubManager : public Singleton<ClubManager> {
 public:
  /// After the tables are loaded.
  void Initialize();
  /// The user has quit or was expelled.
  bool OnLeaveClub();
  void OnExpelClub(bool bExile) { isExpel = bExile; }
  void OnStatus(ClubSceneState state) { sceneState = state; }
  void OnConnectStatus(ConnectState state) { connectState = state; }

  bool isJoin() const { return userClub.clubBase.isJoin(); }
  Club::ClubBase& clubBase() { return userClub.clubBase; }
  Club::Users& members() { return userClub.members; }
  Club::Users& online() { return userClub.online; }
  Club::Buffs& buffs() { return userClub.buffs; }

  /// Where the club scene goes at its next `AdjustScene`.
  ClubSceneState sceneState = ClubSceneState::Main;
  ConnectState connectState = ConnectState::None;
  Club::ClubUnit userClub;
  Club::DailyCheck dailyCheck;
  Community community;
  Club::Mission mission;
  Club::SearchInfo searchInfo;
  /// The page of applicants that came last.
  Club::Users waitingUsers;
  Club::MainInfo mainInfo;
  Club::ClubWar clubWarInfo;
  /// Never empty.
  Ptr<Club::User> myMemberInfo = MakePtr<Club::User>();
  bool isExpel = false;
  /// All applicants of the club.
  int joinRecvCount = 0;
};
