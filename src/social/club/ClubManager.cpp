/*
 * Puts the account's club state back to its starting values, either completely or just the part
 * that ends with a membership.
 */
#include "social/club/ClubManager.h"

#include "app/frame/AccountManagers.h"

ACCOUNT(ClubManager)

void ClubManager::Initialize() {
  OnLeaveClub();
  sceneState = ClubSceneState::Main;
  connectState = ConnectState::None;
  searchInfo = {};
  waitingUsers = {};
  mainInfo = {};
  clubWarInfo = {};
  myMemberInfo = MakePtr<Club::User>();
  isExpel = false;
  joinRecvCount = 0;
}

bool ClubManager::OnLeaveClub() {
  userClub = {};
  dailyCheck = {};
  community = {};
  mission = {};
  // Replaces just this part of clubWarInfo; Initialize resets all of it.
  clubWarInfo.warEnterInfo = {};
  return true;
}
