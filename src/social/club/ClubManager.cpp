#include "social/club/ClubManager.h"

void ClubManager::Initialize() {
  OnLeaveClub();
  connectState = ConnectState::None;
  clubWarInfo = {};
  myMemberInfo = MakePtr<Club::User>();
  isExpel = false;
}

bool ClubManager::OnLeaveClub() {
  userClub = Club::ClubUnit();
  community = Community();
  return true;
}
