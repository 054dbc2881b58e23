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
  /// The members who are online.
  Users online;
  Buffs buffs;
};

}  // namespace Club

/// The signed-in user's club, with everything that its screens show; its key is 0 if the user has no club.
class ClubManager : public Singleton<ClubManager> {
 public:
  /// Call this after the tables are loaded.
  void Initialize();
  /// Forgets the club, because the user has left it or was expelled.
  bool OnLeaveClub();
  void OnExpelClub(bool bExile) { isExpel = bExile; }
  void OnStatus(ClubSceneState state) { sceneState = state; }
  void OnConnectStatus(ConnectState state) { connectState = state; }

  bool isJoin() const { return userClub.clubBase.isJoin(); }
  Club::ClubBase& clubBase() { return userClub.clubBase; }
  Club::Users& members() { return userClub.members; }
  Club::Users& online() { return userClub.online; }
  Club::Buffs& buffs() { return userClub.buffs; }

  /// The sub-scene that the club scene is to show; `ClubScene::AdjustScene` goes there.
  ClubSceneState sceneState = ClubSceneState::Main;
  ConnectState connectState = ConnectState::None;
  Club::ClubUnit userClub;
  Club::DailyCheck dailyCheck;
  Community community;
  Club::Mission mission;
  Club::SearchInfo searchInfo;
  /// The latest page of users who want to join.
  Club::Users waitingUsers;
  Club::MainInfo mainInfo;
  Club::ClubWar clubWarInfo;
  /// The user's own entry in the list of members; never null.
  Ptr<Club::User> myMemberInfo = MakePtr<Club::User>();
  bool isExpel = false;
  /// The number of all users who want to join.
  int joinRecvCount = 0;
};
